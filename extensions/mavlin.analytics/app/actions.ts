import type { UnknownAction } from '@mavlin/core';
import { ext } from './ext';

export type Payload = Readonly<Record<string, unknown>>;

/** A screen has received the focus. */
export interface ScreenViewAction {
  type: typeof SCREEN_VIEW;
  title?: string;
  payload: Payload;
}

/** The user has done something, such as the action "Add to calendar" with the resource "Event". */
export interface EventAction {
  type: typeof EVENT;
  resource: string;
  action: string;
  payload: Payload;
}

export type AnalyticsAction = ScreenViewAction | EventAction;

const SCREEN_VIEW = ext('SCREEN_VIEW');
const EVENT = ext('EVENT');

const isPlainObject = (value: unknown): boolean => {
  const prototype: unknown =
    typeof value === 'object' && value !== null && Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

function validate<A extends AnalyticsAction>(action: A): A {
  if (isPlainObject(action.payload)) return action;
  throw new Error(
    `Analytics action payload must be object, ${typeof action.payload} provided. Action: ${JSON.stringify(action)}`,
  );
}

export const triggerScreenView = (title?: string, payload: Payload = {}): ScreenViewAction =>
  validate({ type: SCREEN_VIEW, title, payload });

export const triggerEvent = (
  resource: string,
  action: string,
  payload: Payload = {},
): EventAction => validate({ type: EVENT, resource, action, payload });

export const isScreenViewAction = (action: unknown): action is ScreenViewAction =>
  (action as UnknownAction).type === SCREEN_VIEW;

export const isEventAction = (action: unknown): action is EventAction =>
  (action as UnknownAction).type === EVENT;

export const isAnalyticsAction = (action: unknown): action is AnalyticsAction =>
  isScreenViewAction(action) || isEventAction(action);
