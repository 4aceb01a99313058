/*
 * Presents the offer with an illustration, a title, a subtitle and two buttons, which lead to the
 * plans and to the rules. The parts fade in one after another, each through its own useEntrance
 * style on an animated view. No account is given to the bar, so it shows the way to the rules in
 * place of trades and accounts.
 */
import { withOpacity } from '@frontend/design-system-core';
import {
  Actions,
  GradientView,
  Layout,
  MainAction,
  OtherAction,
  Screen,
  Text,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRootNavigation } from '../../../base/navigation';
import { introTexts } from './introTexts';
import { LandingTerminal } from './LandingTerminal';
import { type BackNavigation, PropsNavBar } from './PropsNavBar';
import { useEntrance } from './useEntrance';

const { useTranslation } = introTexts;

/** Presents the challenge to those who have none yet. */
export function PropsLandingScreen({ navigation }: { navigation: BackNavigation }) {
  const { t } = useTranslation();
  const root = useRootNavigation();
  // The gradient over the illustration runs from this colour at zero opacity to the full colour,
  // so the lower edge melts into the screen. It has to be the screen's own background, or a
  // visible band would remain.
  const ground = useScreenBackgroundColor({ tone: 'primary' });
  // The delays are 100 ms apart and a move takes 480 ms, so the last element, started at 1700 ms,
  // settles at about 2180 ms. The overlay has no rise because it must stay aligned with the edge
  // that it covers. With reduced motion the elements start in their final place.
  const overlay = useEntrance({ delay: 1300 });
  const title = useEntrance({ delay: 1400, rise: 16 });
  const subtitle = useEntrance({ delay: 1500, rise: 16 });
  const callToAction = useEntrance({ delay: 1600, rise: 16 });
  const learnMore = useEntrance({ delay: 1700, rise: 16 });
  return (
    <Screen
      footer={
        <Actions>
          <Animated.View style={callToAction}>
            <MainAction
              onPress={() => root.navigate('PropsPlansSheet')}
              text={t('PROPS.LANDING.CTA')}
            />
          </Animated.View>
          <Animated.View style={learnMore}>
            <OtherAction
              onPress={() => root.navigate('PropsIntroSheet')}
              text={t('COMMON.LEARN_MORE')}
            />
          </Animated.View>
        </Actions>
      }
      header={<PropsNavBar navigation={navigation} title={t('PROPS.LANDING.LABEL')} />}
      scrollable
      testID="PropsLandingScreen"
    >
      <Screen.ScrollView contentContainerStyle={styles.content}>
        <Layout gap={4} spacingHorizontal={5} spacingTop={4}>
          <View>
            <LandingTerminal />
            <Animated.View style={[styles.overlay, overlay]}>
              <GradientView
                colors={[withOpacity(ground, 0), ground]}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
          </View>
          <Animated.View style={title}>
            <Text accessibilityRole="header" textAlign="center" type="editorial4">
              {t('PROPS.LANDING.TITLE')}
            </Text>
          </Animated.View>
          <Animated.View style={subtitle}>
            <Text textAlign="center" tone="neutral" type="body1">
              {t('PROPS.LANDING.SUBTITLE')}
            </Text>
          </Animated.View>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

/**
 * With flexGrow the content fills the screen and is centred when short, yet can still grow and
 * scroll when tall. The overlay covers the lowest 96 points of the illustration and lets touches
 * through.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 96,
    pointerEvents: 'none',
  },
});
