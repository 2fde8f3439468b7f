import { Button, Icon } from '@mavlin/ui';
import { Favorite } from 'mavlin.favorites';
import { openShop, renderBuyTitle } from '../services/book';
import type { Book } from '../state';

/** What a row offers to do with its book. */
export const BookActions = ({ book }: { book: Book }) => (
  <>
    <Favorite item={book} schema={book.type} />
    {!!book.buyUrl && (
      <Button
        styleName="tight clear"
        onPress={() => openShop(book)}
        aria-label={renderBuyTitle(book)}
      >
        <Icon name="cart" />
      </Button>
    )}
  </>
);
