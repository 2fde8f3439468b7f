import { connectStyle } from '@mavlin/theme';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { CreateStatusScreen } from './CreateStatusScreen';
import * as wall from './SocialWallScreen';
import { StatusDetailsScreen } from './StatusDetailsScreen';

const SocialWallScreen = connect(wall.mapStateToProps, wall.mapDispatchToProps)(connectStyle(ext('SocialWallScreen'))(wall.SocialWallScreen));

export const screens = { SocialWallScreen, StatusDetailsScreen, CreateStatusScreen };
