export const paytagNormalRegex = /^[A-Za-z0-9_-]{3,}$/;
export const paytagEmailRegex = /.+@.+\.[A-Za-z]{2,}$/;

export const identifyPaytagType = (input: string): 'email' | 'paytag' =>
  paytagEmailRegex.test(input) ? 'email' : 'paytag';

export const isValidPaytagToSearch = (input: string): boolean =>
  input.length > 2 && (paytagNormalRegex.test(input) || paytagEmailRegex.test(input));

export const stripPaytag = (input: string): string => input.replace(/^@/, '');
