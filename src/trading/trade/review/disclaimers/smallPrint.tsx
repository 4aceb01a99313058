/*
 * Gives the disclaimers their common text style and links; props passed to SmallPrint win over its
 * defaults, being spread last.
 */
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';

export const SmallPrint = (props: TextProps) => (
  <Text textAlign="center" tone="neutral" type="body4" {...props} />
);

/** For a stretch of a translated text. */
export const linkTo = (open: () => unknown) => (
  <Text
    accessibilityRole="link"
    onPress={() => void open()}
    textDecorationLine="underline"
    tone="brand"
  />
);
