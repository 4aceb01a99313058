/** The page gets a store of its own, which goes with it. */
export const privatePage = { incognito: true };
