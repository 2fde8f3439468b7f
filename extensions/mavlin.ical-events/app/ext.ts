import { createExt } from '@mavlin/core';

export const ext = createExt('mavlin.ical-events');

export const EVENTS_PROXY_SCHEMA = 'mavlin.proxy.ical.events';
