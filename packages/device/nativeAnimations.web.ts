export const canAnimateNatively = false;
