import { isBusy, isError } from '@mavlin/vorsa-io';
import { RemoteDataListScreen, type RemoteDataListScreenProps } from 'mavlin.application';

/** A list of messages that is reloaded whenever the user opens it or returns to the app. */
export class MessagesScreen<
  T extends object,
  P extends RemoteDataListScreenProps<T>,
> extends RemoteDataListScreen<T, P> {
  override refreshData(isVisit = false): void {
    if (isVisit && !isBusy(this.props.data)) this.fetchData();
    else super.refreshData();
  }

  /** An empty list has a text of its own, so the placeholder is for errors only. */
  override shouldRenderPlaceholderView(data: readonly T[]): boolean {
    return isError(data) && super.shouldRenderPlaceholderView(data);
  }
}
