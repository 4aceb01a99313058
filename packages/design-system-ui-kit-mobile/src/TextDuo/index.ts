export { TextDuo, type TextDuoProps } from './TextDuo';
export { useTextDuoTextStyle } from './useTextDuoTextStyle';
