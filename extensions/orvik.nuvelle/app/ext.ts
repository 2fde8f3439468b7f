import { createExt } from '@mavlin/core';

export const ext = createExt('orvik.nuvelle');
