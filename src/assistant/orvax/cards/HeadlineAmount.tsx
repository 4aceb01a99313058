import { useAppDimensions } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';

/** From the largest, with about how wide a character of each is, in points. */
const TYPES = [
  ['heroNumber', 32],
  ['heading2', 20],
  ['heading3', 16],
  ['heading4', 14],
] as const;
/** Of the conversation and of a card in it. */
const MARGINS = 80;

/** The one figure that a card is about, as large as its length lets it be. */
export function HeadlineAmount({ children }: { children: string }) {
  const room = useAppDimensions().width - MARGINS;
  const type = TYPES.find(([, width]) => children.length * width <= room)?.[0] ?? 'heading5';
  return <Text type={type}>{children}</Text>;
}
