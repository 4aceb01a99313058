/** Only a browser has a page around the app. */
export const PageStyle = () => null;
