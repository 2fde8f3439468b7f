export { hostOf } from './hostOf';
export { isObject, isRecord } from './isRecord';
export { ownValue } from './ownValue';
export { textOf } from './textOf';
