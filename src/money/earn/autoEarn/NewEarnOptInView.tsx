/*
 * Presents auto-earn on a full screen and turns on the programmes that are off, except those the
 * customer has taken out in the details panel. The panel gets the present choice and the state
 * setter through the route's params, so what is picked there comes back into this view's state.
 * What follows success or skipping is left to onDone and onSkip.
 */
import { Check } from '@frontend/design-system-icons';
import { Staking } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  ErrorNotice,
  Illustration,
  Layout,
  MainAction,
  OtherAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import type { RewardsChoice } from './params';
import { useTranslation } from './texts';
import { useAutoEarnToggleWithNudge } from './useAutoEarnToggleWithNudge';
import { usePrograms } from './usePrograms';

/**
 * Endings of text keys, in the order shown. `as const` keeps them as literals, so that the key
 * built from each can be checked by type.
 */
const POINTS = ['WEEKLY', 'FREE', 'PAUSE'] as const;

interface Props {
  accessedFrom: string;
  /**
   * Only changes the body text; the programmes offered are the same with or without it.
   */
  asset?: string;
  onDone: () => void;
  onSkip: () => void;
}

/** Explains auto-earn, and turns on all that the customer has not taken out. */
export function NewEarnOptInView({ accessedFrom, asset, onDone, onSkip }: Props) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { programs } = usePrograms();
  const { turnOnSources, isToggling } = useAutoEarnToggleWithNudge({ accessedFrom });
  // Starts empty, which means that everything is in. Only an explicit false takes a programme out,
  // so one that the choice does not mention counts as chosen.
  const [choice, setChoice] = useState<RewardsChoice>({});
  const [hasFailed, setHasFailed] = useState(false);
  const offered = programs.filter(({ isOn }) => !isOn);
  // With Staking and Defi offered and a choice of { Defi: false }, only Staking is left. If all
  // are taken out, or none is offered, the list is empty and the main button is disabled.
  const chosen = offered.map(({ type }) => type).filter((type) => choice[type] !== false);

  async function enable() {
    // True finishes, and false shows the error above the buttons. Any other result leaves the view
    // as it is.
    const isOn = await turnOnSources(chosen);
    if (isOn) onDone();
    else if (isOn === false) setHasFailed(true);
  }
  // The button to choose appears only from two offered programmes on. Its defaults spell out true
  // or false for each of them, so the panel does not have to know that a missing entry means
  // chosen.
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={hasFailed ? t('AUTOEARN.PROGRAMS_ACTIVATION.FAILED') : undefined} />
          <MainAction
            disabled={chosen.length === 0}
            loading={isToggling}
            onPress={() => void enable()}
            text={t('AUTOEARN.OPT_IN.ENABLE')}
          />
          {offered.length > 1 && (
            <OtherAction
              onPress={() =>
                navigation.navigate('AutoEarnProgramDetailsPanel', {
                  rewardChoiceDefaults: Object.fromEntries(
                    offered.map(({ type }) => [type, choice[type] !== false]),
                  ),
                  setUserRewardsChoice: setChoice,
                })
              }
              text={t('AUTOEARN.OPT_IN.CHOOSE')}
            />
          )}
          <OtherAction onPress={() => onSkip()} text={t('AUTOEARN.OPT_IN.LATER')} />
        </Actions>
      }
      hasSafeArea
      scrollable
      spacingHorizontal={5}
      testID="EarnOptIn"
    >
      <Screen.ScrollView>
        <Layout align="center" gap={6} spacingVertical={6}>
          <Illustration source={Staking} width={200} />
          <Layout gap={2}>
            <Text accessibilityRole="header" textAlign="center" type="editorial3">
              {t('AUTOEARN.OPT_IN.TITLE')}
            </Text>
            <Text textAlign="center" tone="neutral">
              {asset ? t('AUTOEARN.OPT_IN.ASSET_BODY', { asset }) : t('AUTOEARN.OPT_IN.BODY')}
            </Text>
          </Layout>
          <Layout gap={3}>
            {POINTS.map((point) => (
              <Layout key={point} align="center" gap={3} horizontal>
                <Check size="sm" tone="positive" />
                <Text type="label1">{t(`AUTOEARN.OPT_IN.POINT.${point}`)}</Text>
              </Layout>
            ))}
          </Layout>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
