import type { ComponentType } from 'react';
import { connectStyle } from '@mavlin/theme';
import { withChildrenRequired, withIsFocused } from 'mavlin.navigation';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { mapDispatchToProps, mapStateToProps, type PageScreenProps } from './PageScreen';

/**
 * Gives a page screen all that it renders: its content, its style, its visible children, and
 * whether it is in front.
 */
export const connectPageScreen = (Screen: ComponentType<PageScreenProps>) =>
  withIsFocused(
    withChildrenRequired(
      connect(mapStateToProps, mapDispatchToProps)(connectStyle(ext('PageScreen'))(Screen)),
    ),
  );
