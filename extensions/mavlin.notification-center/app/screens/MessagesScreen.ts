import { isBusy, isError } from '@mavlin/vorsa-io';
import { RemoteDataListScreen, type RemoteDataListScreenProps } from 'mavlin.application';

/** A list of messages: there may be others whenever she comes to it. */
export class MessagesScreen<
  T extends object,
  P extends RemoteDataListScreenProps<T>,
> extends RemoteDataListScreen<T, P> {
  override refreshData(hasCome = false): void {
    if (hasCome && !isBusy(this.props.data)) this.fetchData();
    else super.refreshData();
  }

  /** An empty list says by itself what will stand there. */
  override shouldRenderPlaceholderView(data: readonly T[]): boolean {
    return isError(data) && super.shouldRenderPlaceholderView(data);
  }
}
