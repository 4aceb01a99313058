/** No push notification reaches a browser. */
export const getInitialNotificationURL = (): string | undefined => undefined;
