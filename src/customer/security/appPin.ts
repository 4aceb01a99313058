/** In digits. */
export const APP_PIN_LENGTH = 6;
