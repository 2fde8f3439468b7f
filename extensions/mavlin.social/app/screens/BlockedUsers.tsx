import type { ReactNode } from 'react';
import { bindActions, type AppState } from '@mavlin/core';
import { EmptyStateView } from '@mavlin/ui';
import { inBackground, next } from '@mavlin/vorsa-io';
import { RemoteDataListScreen, type RemoteDataListScreenProps } from 'mavlin.application';
import type { User } from 'mavlin.auth';
import { MemberView } from '../components/members/MemberView';
import { loadBlockedUsers } from '../services/users';
import { getBlockedUsersData, getBlockedUsersIds } from '../state';
import { text } from '../texts';

export interface BlockedUsersProps extends RemoteDataListScreenProps<User> {
  ids: readonly string[];
  loadBlockedUsers: () => unknown;
}

/** The members whom the user has blocked. She can unblock them here. */
export class BlockedUsers extends RemoteDataListScreen<User, BlockedUsersProps> {
  /** Always reloads on a visit, since the loaded list may be that of another user. */
  override refreshData(isVisit = false): void {
    if (isVisit) this.fetchData();
  }

  override componentDidUpdate({ ids }: BlockedUsersProps): void {
    if (ids !== this.props.ids) this.fetchData();
  }

  override fetchData(): void {
    inBackground(this.props.loadBlockedUsers());
  }

  override renderRow(user: User): ReactNode {
    return <MemberView user={user} />;
  }

  override renderData(data: readonly User[]): ReactNode {
    return this.props.ids.length ? (
      super.renderData(data)
    ) : (
      <EmptyStateView
        styleName="wide-subtitle"
        icon="comments"
        message={text('emptyBlockedUsersListMessage')}
      />
    );
  }
}

export const mapStateToProps = (state: AppState) => ({
  data: getBlockedUsersData(state),
  ids: getBlockedUsersIds(state),
});

export const mapDispatchToProps = bindActions({ loadBlockedUsers, next });
