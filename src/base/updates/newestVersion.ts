import { openStore } from '@frontend/linking';

/** How the app becomes the newest one: a phone gets it from its store. */
export const newestVersion = {
  open: () => openStore('vorlan-consumer'),
  /** Only the store could tell. */
  isRunning: () => false,
  /** Of the texts that name the way. */
  context: undefined,
};
