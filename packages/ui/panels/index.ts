export { Toast } from '@mavlin/device';
export * from './ActionSheet';
export { Layer } from './Layer';
export * from './Panels';
export * from './Sheet';
