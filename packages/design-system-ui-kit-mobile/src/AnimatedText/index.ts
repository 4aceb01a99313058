export {
  AnimatedText,
  type AnimatedTextProps,
  FoundationAnimatedText,
  MAX_FONT_SIZE_MULTIPLIER,
} from './AnimatedText';
export {
  createFoundationTextComponent,
  type FoundationAnimatedTextProps,
} from './createFoundationTextComponent';
