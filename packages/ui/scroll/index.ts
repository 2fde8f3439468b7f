export * from './KeyboardAvoidingView';
export * from './keyboardOffset';
export { ScrollDriverProvider, useScrollDriver, type ScrollDriver } from './ScrollDriver';
