import type { ReactNode } from 'react';
import { getRouteParams } from '@mavlin/core';
import { Caption, Subtitle, View } from '@mavlin/ui';
import { CmsListScreen, type CmsListScreenProps, type ListRouteParams } from 'mavlin.cms';
import { CompactListItem, imageSource } from 'mavlin.layouts';
import { openProduct } from '../services/openProduct';
import { PRODUCTS_SCHEMA, type Product } from '../state';

/** The products of a shortcut's categories. */
export class ProductsList extends CmsListScreen<Product> {
  constructor(props: CmsListScreenProps<Product>) {
    super(props);
    this.state = { ...this.state, schema: PRODUCTS_SCHEMA };
  }

  openDetailsScreen(product: Product): void {
    openProduct(product, getRouteParams<ListRouteParams>(this.props).shortcut?.id);
  }

  override renderRow(product: Product): ReactNode {
    const { name = '', currentPrice, oldPrice, image } = product;
    const prices = (
      <View styleName="horizontal v-center">
        <Subtitle>{currentPrice}</Subtitle>
        {!!oldPrice && <Caption styleName="line-through sm-gutter-left">{oldPrice}</Caption>}
      </View>
    );

    return (
      <CompactListItem
        item={product}
        title={name}
        subtitle={prices}
        imageSource={imageSource(image?.url)}
        onPress={this.openDetailsScreen}
      />
    );
  }
}
