/** No browser tells. Where the main pointer is a mouse or a touchpad, there are keys beside it. */
export const hasRealKeyboard = (): boolean =>
  window.matchMedia('(hover: hover) and (pointer: fine)').matches;
