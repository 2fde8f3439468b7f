import type { Screen } from '@mavlin/core';

export const screens: Readonly<Record<string, Screen>> = {};
