import { I18n } from '@mavlin/core';
import { navigateTo } from 'mavlin.navigation';
import { openURL } from 'mavlin.web-view';
import { ext } from '../ext';
import type { Book } from '../state';

/** Who wrote it, and what it costs. */
export const formatBookCaption = ({ author, price }: Book): string =>
  [author, price].filter(Boolean).join('    •   ');

export const renderBuyTitle = ({ buyLinkTitle }: Book): string =>
  buyLinkTitle?.toUpperCase() || I18n.t(ext('buyButtonText'));

export const openShop = ({ buyUrl = '', title }: Book): void => {
  openURL(buyUrl, title);
};

export const openBook = ({ id, title }: Book): void => {
  navigateTo(ext('BooksDetailsScreen'), { id, analyticsPayload: { itemId: id, itemName: title } });
};
