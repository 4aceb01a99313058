import { Foundation } from '@frontend/design-system-core';
import { FundAccount, type IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import { Illustration } from '@frontend/design-system-ui-kit-mobile';
import Animated, { FadeIn } from 'react-native-reanimated';

const margins = { marginVertical: Foundation.spacing[3] };

/** The picture above an explanation. It is drawn, not filmed, so that it follows the theme. */
export const InfoContentVideo = ({
  source,
  size = 250,
}: {
  source: IllustrationSource;
  size?: number;
}) => (
  <Animated.View entering={FadeIn} style={margins}>
    <Illustration height={size} source={source} width={size} />
  </Animated.View>
);

export const FundAccountIllustrationAnimated = () => (
  <InfoContentVideo size={200} source={FundAccount} />
);
