import type { ComponentType } from 'react';
import { connectStyle } from '@mavlin/theme';
import { withChildrenRequired, withIsFocused } from 'mavlin.navigation';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { mapDispatchToProps, mapStateToProps, type PageScreenProps } from './PageScreen';

/** Connects a page screen to the store, its style, its visible children and the focus. */
export const connectPageScreen = (Screen: ComponentType<PageScreenProps>) =>
  withIsFocused(
    withChildrenRequired(
      connect(mapStateToProps, mapDispatchToProps)(connectStyle(ext('PageScreen'))(Screen)),
    ),
  );
