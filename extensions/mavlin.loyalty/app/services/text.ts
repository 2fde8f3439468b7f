import { textsOf } from '@mavlin/core';

export const text = textsOf('mavlin.loyalty');
