import { MasterKey } from '@frontend/design-system-mobile-illustrations';
import { Illustration, Layout } from '@frontend/design-system-ui-kit-mobile';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { useTranslation } from '../../texts';

const breathing: CSSStyle = {
  animationName: { from: { transform: [{ scale: 0.64 }] }, to: { transform: [{ scale: 0.72 }] } },
  animationDirection: 'alternate',
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

export function MasterKeyAnimation() {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityLabel={t('kycFlows.Loading')}
      accessible
      role="progressbar"
      spacingVertical={3}
    >
      <Animated.View style={useReducedMotion() ? undefined : breathing}>
        <Illustration height={250} source={MasterKey} width={250} />
      </Animated.View>
    </Layout>
  );
}
