/** Whether the maker's other apps can find the session. Nothing may promise it where they can't. */
export const reachesOtherApps: boolean = false;
