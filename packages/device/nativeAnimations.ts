/** Whether animations can run outside the JavaScript thread (`useNativeDriver`). */
export const canAnimateNatively = true;
