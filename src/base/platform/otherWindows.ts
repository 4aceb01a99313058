/** A phone runs the app only once. */
export const restartOnCustomerChangeElsewhere = (): void => undefined;
