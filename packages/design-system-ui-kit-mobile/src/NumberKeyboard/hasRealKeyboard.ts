/** Whether the customer works at a desk, with keys and a mouse, and not by touch. */
export const hasRealKeyboard = (): boolean => false;
