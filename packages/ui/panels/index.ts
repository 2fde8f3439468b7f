export { Toast } from '@mavlin/device';
export * from './ActionSheet';
export * from './Panels';
export * from './Sheet';
