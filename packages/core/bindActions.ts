import { bindActionCreators, type ActionCreatorsMapObject } from 'redux';
import type { AppDispatch, BoundAction } from './state';

/**
 * For `connect`: the creators as a component calls them, each dispatching and giving what its
 * dispatch gives.
 */
export const bindActions =
  <Creators extends object>(creators: Creators) =>
  (dispatch: AppDispatch) =>
    bindActionCreators(creators as ActionCreatorsMapObject, dispatch) as unknown as {
      [Name in keyof Creators]: BoundAction<Creators[Name]>;
    };
