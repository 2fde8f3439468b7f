import { bindActionCreators, type ActionCreatorsMapObject } from 'redux';
import type { AppDispatch, BoundAction } from './state';

/**
 * Makes a `mapDispatchToProps` for `connect`. Each bound creator dispatches its action and returns
 * the result of the dispatch.
 */
export const bindActions =
  <Creators extends object>(creators: Creators) =>
  (dispatch: AppDispatch) =>
    bindActionCreators(creators as ActionCreatorsMapObject, dispatch) as unknown as {
      [Name in keyof Creators]: BoundAction<Creators[Name]>;
    };
