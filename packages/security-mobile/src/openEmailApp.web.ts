/** A page cannot tell where the customer reads e-mail. */
export const openEmailApp: (() => void) | undefined = undefined;
