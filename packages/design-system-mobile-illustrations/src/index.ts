export type { IllustrationImage, IllustrationSource } from './createIllustration';
export { getIllustration } from './getIllustration';
export * from './illustrations';
