export { hostOf } from './hostOf';
export { isObject, isRecord } from './isRecord';
export { mediaUrl } from './mediaUrl';
export { ownValue } from './ownValue';
export { textOf } from './textOf';
