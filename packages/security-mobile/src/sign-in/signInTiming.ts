const START = 'SignIn';

/** From the press of the button; a later attempt starts anew. */
export const markSignInStart = () => {
  performance.clearMarks?.(START);
  performance.mark?.(START);
};

export const measureSignIn = () => {
  // Measuring from a mark that is missing throws.
  if (performance.getEntriesByName?.(START).length) performance.measure('signIn', START);
};
