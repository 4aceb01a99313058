import { createEventChannel } from '@frontend/hooks';

/** The app's own links that are followed within it, where the system doesn't hand them back. */
export const followedLinks = createEventChannel<string>();
