import { connectStyle } from '@mavlin/theme';
import { connect } from 'react-redux';
import { ext } from '../ext';
import * as blocked from './BlockedUsers';
import { CreateStatusScreen } from './CreateStatusScreen';
import * as members from './MembersScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { SearchScreen } from './SearchScreen';
import * as wall from './SocialWallScreen';
import { StatusDetailsScreen } from './StatusDetailsScreen';

const SocialWallScreen = connect(
  wall.mapStateToProps,
  wall.mapDispatchToProps,
)(connectStyle(ext('SocialWallScreen'))(wall.SocialWallScreen));

const MembersScreen = connect(
  members.mapStateToProps,
  members.mapDispatchToProps,
)(connectStyle(ext('MembersScreen'))(members.MembersScreen));

const BlockedUsers = connect(
  blocked.mapStateToProps,
  blocked.mapDispatchToProps,
)(connectStyle(ext('BlockedUsers'))(blocked.BlockedUsers));

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.social.CreateStatusScreen': {};
    'mavlin.social.SearchScreen': {};
    'mavlin.social.NotificationSettingsScreen': {};
  }
}

export const screens = {
  SocialWallScreen,
  StatusDetailsScreen,
  CreateStatusScreen,
  MembersScreen,
  LikesScreen: MembersScreen,
  SearchScreen,
  BlockedUsers,
  NotificationSettingsScreen,
};
