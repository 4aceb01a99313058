/**
 * Takes the place of the plain file's false in iOS builds.
 */
export const reachesOtherApps: boolean = true;
