/** For a way out that isn't the step before, to which a browser's back leads. */
export { useBackPress as useAndroidBackButton } from './useBackPress';
