/*
 * Lists the auto-earn programmes with a switch each, along with links to articles and related
 * screens. Switching on happens in the row itself; switching off passes through
 * onRewardDisableAttempt, which opens the pause panel. Until the customer is back, `attempted`
 * holds the programme in question and overrides what the query says about it. The nudge above the
 * list works from stored flags, one of which the pause panel sets.
 */
import {
  Card,
  Container,
  Layout,
  ListItem,
  Notification,
  QueryState,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { RewardTypes, useAutoEarnMetadata } from '@frontend/earn-sdk';
import { openSupportService } from '@frontend/linking';
import { useStoredValue } from '@frontend/storage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { isCanadianAccountSelector } from '../../../markets/markets';

import { AutoEarnRewardToggleSection } from './AutoEarnRewardToggleSection';
import { getLearnMoreArticle, type LearnMoreTopic } from './learnMore';
import { ProgramText } from './ProgramText';
import type { ProgramType } from './programs';
import { hasPausedOptInRewards, hasSeenOptInNudge } from './storage';
import { useTranslation } from './texts';
import { useAutoEarnToggleWithNudge } from './useAutoEarnToggleWithNudge';
import { usePrograms } from './usePrograms';

/** Reminds those who have paused opt-in rewards of them, until they have closed it. */
function OptInNudge() {
  const { t } = useTranslation();
  // The flag is written by AutoEarnPausePanel after a pause of opt-in rewards that went through.
  const [isPaused] = useStoredValue(hasPausedOptInRewards);
  const [isSeen, setIsSeen] = useStoredValue(hasSeenOptInNudge);
  const { isOptInRewardsAutoEarnActive } = useAutoEarnMetadata();
  const { toggleAutoEarnSource } = useAutoEarnToggleWithNudge({ accessedFrom: 'Nudge' });
  // All three must hold for the nudge to show: paused at some time, never closed, and the rewards
  // still off. Turning them on by the switch in the list hides it as well.
  if (!isPaused || isSeen || isOptInRewardsAutoEarnActive) return null;
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('AUTOEARN.NUDGE.RESUME'),
          // Resuming does not mark the nudge as seen; it goes away because the rewards become
          // active. Only closing it sets the seen flag.
          onPress: () => void toggleAutoEarnSource(RewardTypes.OptInRewards),
        },
      ]}
      direction="stacked"
      onClose={() => setIsSeen(true)}
      text={t('AUTOEARN.NUDGE.BODY')}
      title={t('AUTOEARN.NUDGE.TITLE')}
      tone="info"
    />
  );
}

/**
 * Holds no state, and leaves it to the caller where the row leads.
 */
const MoreRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <ListItem onPress={onPress} showNavigationHint>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{text}</ListItem.LeftPrimaryLabel>
    </ListItem.Left>
  </ListItem>
);

export function AutoEarnSettingsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isCanadian = useSelector(isCanadianAccountSelector);
  // Decides only whether the row leading to the opt-in explanation is shown.
  const { areAllAvailableRewardsInactive: isAllOff } = useAutoEarnMetadata();
  const { query } = usePrograms();
  // A switch goes off as its panel opens. Whoever comes back without pausing still earns.
  const [attempted, setAttempted] = useState<ProgramType>();
  // Runs each time the screen gains focus, so it also clears the mark on the way back from the
  // panel. The useCallback is needed: a new function on each render would run the effect again as
  // soon as `attempted` is set, and the switch would jump back before the panel is open.
  useFocusEffect(useCallback(() => setAttempted(undefined), []));

  // The mark is set before navigating, so the switch is already off under the panel. With Staking
  // on, `isOn && type !== attempted` becomes true && false. After "keep", focus clears the mark
  // and it is true again; after a pause, isOn itself has to say false.
  function onRewardDisableAttempt(source: ProgramType): void {
    setAttempted(source);
    navigation.navigate('AutoEarnPausePanel', { source });
  }
  function onLearnMore(topic: LearnMoreTopic): void {
    // The article depends on the topic and on whether the account is Canadian. Some topics have
    // none, and then nothing is opened.
    const article = getLearnMoreArticle(topic, isCanadian);
    if (article) void openSupportService.openArticle(article);
  }
  // The rows are drawn from the query's data, so the loading, failed and empty states are
  // QueryState's to show, while the nudge and the links below do not wait for it.
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('AUTOEARN.SETTINGS.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="AutoEarnSettings"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingBottom={5} spacingTop={3}>
          <Text tone="neutral">{t('AUTOEARN.SETTINGS.BODY')}</Text>
          <OptInNudge />
          <QueryState
            empty={{
              title: t('AUTOEARN.SETTINGS.UNAVAILABLE_TITLE'),
              body: t('AUTOEARN.SETTINGS.UNAVAILABLE_BODY'),
            }}
            name="auto-earn-programs"
            query={query}
          >
            {(programs) => (
              <Card paddingSize="none">
                {programs.map((program) => (
                  <AutoEarnRewardToggleSection
                    key={program.type}
                    icon={program.icon}
                    isToggled={program.isOn && program.type !== attempted}
                    onDisableAttempt={onRewardDisableAttempt}
                    rewardType={program.type}
                    title={t(`AUTOEARN.PROGRAM.${program.key}.TITLE`)}
                  >
                    <ProgramText program={program} />
                    <TextLink
                      onPress={() => onLearnMore(program.type)}
                      text={t('AUTOEARN.SETTINGS.LEARN_MORE')}
                    />
                  </AutoEarnRewardToggleSection>
                ))}
              </Card>
            )}
          </QueryState>
          <Container horizontalPaddingSize="md" verticalPaddingSize="none">
            {isAllOff && (
              <MoreRow
                onPress={() => navigation.navigate('EarnOptIn')}
                text={t('AUTOEARN.SETTINGS.HOW_IT_WORKS')}
              />
            )}
            <MoreRow
              onPress={() => navigation.navigate('HybridWallets')}
              text={t('AUTOEARN.SETTINGS.WALLETS')}
            />
          </Container>
          <Layout>
            <Text tone="neutral" type="body3">
              {t('AUTOEARN.SETTINGS.DISCLAIMER')}
            </Text>
            <TextLink
              onPress={() => onLearnMore('disclaimer')}
              text={t('AUTOEARN.SETTINGS.LEARN_MORE')}
            />
          </Layout>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
