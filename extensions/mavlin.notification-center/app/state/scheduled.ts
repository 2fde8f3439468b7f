import type { AppState } from '@mavlin/core';
import { ext } from '../ext';
import { pagedList } from './pagedList';
import { readScheduled } from './read';

export const SCHEDULED_NOTIFICATIONS_SCHEMA = ext('scheduledNotifications');

export const scheduledNotifications = pagedList(SCHEDULED_NOTIFICATIONS_SCHEMA, readScheduled);
export const getScheduledNotifications = (state: AppState) => state[ext()].scheduledNotifications;
