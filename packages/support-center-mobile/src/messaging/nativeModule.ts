import { requireOptionalNativeModule } from 'expo';

/** The app's native part over the support desk's own library. */
interface ZendeskMessagingModule {
  getInitialUrl(): Promise<string | null>;
}

/** Absent in a browser, and in a build without the support desk. */
const nativeModule = requireOptionalNativeModule<ZendeskMessagingModule>('ZendeskMessagingModule');

/** The link with which a message of the support desk opened the app. */
export const getInitialUrl = async (): Promise<string | undefined> =>
  (await nativeModule?.getInitialUrl()) ?? undefined;
