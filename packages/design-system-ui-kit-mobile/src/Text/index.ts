export {
  type FoundationType,
  useFoundationTypeStyle,
  useTextColor,
  useTextStyle,
  useTypeStyle,
} from '@frontend/design-system-core';
export { type FoundationTextProps, Text, type TextProps } from './Text';
