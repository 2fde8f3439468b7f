import { connectStyle } from '@mavlin/theme';
import { CmsListScreen } from 'mavlin.cms';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { getLatestProducts, type Product } from '../state';
import { ProductDetails } from './ProductDetails';
import { ProductsList } from './ProductsList';

const connectList = connect(
  CmsListScreen.createMapStateToProps<Product>(getLatestProducts),
  CmsListScreen.createMapDispatchToProps(),
);

export const screens = {
  ProductsList: connectList(connectStyle(ext('ProductsList'))(ProductsList)),
  ProductDetails,
};
