/** Every browser has it. */
export const installWebCrypto = () => undefined;
