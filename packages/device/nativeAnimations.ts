/** Whether animations can run beside the app's own thread (`useNativeDriver`). */
export const canAnimateNatively = true;
