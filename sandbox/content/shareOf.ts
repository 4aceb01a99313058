/** A number that a text always gives, to choose among a few things by. */
export const shareOf = (text: string): number =>
  [...text].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) % 9973, 7);
