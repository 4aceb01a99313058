import type { FoundationTextProps } from '@frontend/design-system-ui-kit-mobile';
import { GoldenText } from './gold';

const PLUS = '+';

/** The mark of the membership, which follows the product's name. */
export const GoldPlusText = ({
  textType = 'label1',
  ...props
}: FoundationTextProps & { textType?: FoundationTextProps['type'] }) => (
  <GoldenText type={textType} {...props}>
    {PLUS}
  </GoldenText>
);
