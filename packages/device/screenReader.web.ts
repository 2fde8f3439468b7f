/** No browser tells it. */
export const isScreenReaderOn = (): boolean => false;
