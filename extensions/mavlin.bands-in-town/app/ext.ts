import { createExt } from '@mavlin/core';

export const ext = createExt('mavlin.bands-in-town');
