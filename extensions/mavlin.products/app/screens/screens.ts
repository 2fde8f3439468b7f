import { CmsListScreen } from 'mavlin.cms';
import { connect } from 'react-redux';
import { getLatestProducts, type Product } from '../state';
import { ProductDetails } from './ProductDetails';
import { ProductsList } from './ProductsList';

const connectList = connect(CmsListScreen.createMapStateToProps<Product>(getLatestProducts), CmsListScreen.createMapDispatchToProps());

export const screens = { ProductsList: connectList(ProductsList), ProductDetails };
