/*
 * Plays a transparent illustration once, in a square with space above and below. The second
 * component fixes the source and a smaller size.
 */
import { Foundation } from '@frontend/design-system-core';
import { FundAccount, type IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { TransparentVideo } from '@frontend/design-system-ui-kit-mobile';

const margins = { marginVertical: Foundation.spacing[3] };

/** The picture above an explanation. */
export const InfoContentVideo = ({
  source,
  size = 250,
}: {
  source: IllustrationSource;
  /**
   * In points, for both width and height.
   */
  size?: number;
}) => <TransparentVideo height={size} loop={false} source={source} style={margins} width={size} />;

export const FundAccountIllustrationAnimated = () => (
  <InfoContentVideo size={200} source={FundAccount} />
);
