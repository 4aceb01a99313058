export interface Listener {
  remove(): void;
}

/** What the app asks of the support desk: its own library behind a native module, or the local one. */
export interface ZendeskMessagingModule {
  getInitialUrl(): Promise<string | null>;
  isInitialized(): Promise<boolean>;
  initZendesk(channelKey: string): Promise<boolean>;
  resetInstance(): Promise<boolean>;
  /** Its failure may carry a `code`. */
  loginUser(jwt: string): Promise<void>;
  logoutUser(): Promise<void>;
  /** These three show the desk's own screen. */
  openLastActiveConversation(): void;
  openConversation(conversationId: string): void;
  openNewConversation(): void;
  getUnreadMessageCount(): Promise<number>;
  /** No event is sent before this. */
  subscribeToUnreadMessageCountChanged(): void;
  addListener(event: 'UnreadMessageCountChanged', handler: (count: number) => void): Listener;
  updateDeviceToken?(token: string): void;
  removeDeviceToken(): void;
}
