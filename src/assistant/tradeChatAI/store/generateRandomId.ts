const RADIX = 36;
const LENGTH = 13;

const randomText = () =>
  Math.random()
    .toString(RADIX)
    .slice(2, 2 + LENGTH);

/** Tells messages apart; it guards nothing. */
export const generateRandomId = (): string => randomText() + randomText();
