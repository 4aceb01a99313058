export { Radio, type RadioProps } from './Radio';
export { useRadioStyle } from './useRadioStyle';
