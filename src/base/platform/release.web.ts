/** Tells one release from any other: the scripts that the page names are called by what is in them. */
export const release = Array.from(
  document.querySelectorAll<HTMLScriptElement>('script[defer]'),
  ({ src }) => src,
).join(' ');
