/** Draws whether one event of a sampled kind is kept. */
export const isEventAllowed = (rate: number): boolean => Math.random() < rate;
