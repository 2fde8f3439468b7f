/** No browser tells it. What was announced there stays in the page, where it can be read again. */
export const isScreenReaderOn = (): boolean => false;
