/*
 * Offers the programmes that are still off, all of them ticked at first, and turns on those left
 * ticked. The list comes from usePrograms, ProgramChoice changes the choice, and
 * AutoEarnProgramButtons offers to enable or to skip. Both ways out end in the onSuccessEnrollment
 * callback from the route's params, which is told which of the two it was.
 */
import {
  Actions,
  ErrorNotice,
  Layout,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { AutoEarnProgramButtons } from './AutoEarnProgramButtons';
import { ProgramChoice } from './ProgramChoice';
import type { ProgramType } from './programs';
import { useTranslation } from './texts';
import { useAutoEarnToggleWithNudge } from './useAutoEarnToggleWithNudge';
import { usePrograms } from './usePrograms';

/** Lets the customer choose among the programmes that are off. */
export function AutoEarnProgramsActivation() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { accessedFrom, allowContinueWithoutSelections, onSuccessEnrollment } =
    useRouteParams<'AutoEarnProgramsActivation'>();
  const { query } = usePrograms();
  // The callback for success lives in the route, so this screen does not navigate by itself after
  // enrolling.
  const { turnOnSources, isToggling } = useAutoEarnToggleWithNudge({ accessedFrom });
  // Undefined until the first tick or untick. An empty array is a choice too: `??` lets it stand,
  // so unticking everything does not bring the defaults back.
  const [choice, setChoice] = useState<ProgramType[]>();
  const [hasFailed, setHasFailed] = useState(false);
  // Stays undefined while there is no data, so that QueryState is not handed an empty list before
  // the answer is in.
  const offered = query.data?.filter(({ isOn }) => !isOn);
  // With Staking and Defi offered and nothing touched, both are chosen. Once Defi is unticked,
  // only Staking is sent.
  const chosen = choice ?? offered?.map(({ type }) => type) ?? [];

  async function agree() {
    // The result is compared with `false` on purpose: any other result that is not true neither
    // leaves the screen nor shows the error.
    const isOn = await turnOnSources(chosen);
    if (isOn) onSuccessEnrollment('enroll');
    else if (isOn === false) setHasFailed(true);
  }
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={hasFailed ? t('AUTOEARN.PROGRAMS_ACTIVATION.FAILED') : undefined} />
          <AutoEarnProgramButtons
            allowContinueWithoutSelections={allowContinueWithoutSelections}
            isLoading={isToggling}
            onAgree={() => void agree()}
            onSkip={() => onSuccessEnrollment('skip')}
            requiredToContinue={[]}
            rewardsToActivate={chosen}
          />
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="AutoEarnProgramsActivation"
    >
      <Screen.ScrollView>
        <Layout gap={4} spacingBottom={5} spacingTop={4}>
          <Layout gap={2}>
            <Text accessibilityRole="header" type="editorial4">
              {t('AUTOEARN.PROGRAMS_ACTIVATION.TITLE')}
            </Text>
            <Text tone="neutral">{t('AUTOEARN.PROGRAMS_ACTIVATION.BODY')}</Text>
          </Layout>
          <QueryState
            empty={{ body: t('AUTOEARN.PROGRAMS_ACTIVATION.ALL_ON') }}
            name="auto-earn-activation"
            query={{ ...query, data: offered }}
          >
            {(programs) => (
              <ProgramChoice chosen={chosen} onChange={setChoice} programs={programs} />
            )}
          </QueryState>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
