/*
 * Lets the customer add, replace or remove a referral code in a modal form. Typed text is first
 * translated through the campaign list, then checked by asking for its plan, and is stored only if
 * that request succeeds. From then on the store decides what is shown: the button turns from apply
 * to done and the plan's notice appears. Once the time for adding a code is over, the field is
 * read-only and submitting just closes the panel.
 */
import { CheckCircle } from '@frontend/design-system-icons';
import {
  FieldError,
  FormScreen,
  Notification,
  OtherAction,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { mapReferrerPlan, paysAmount, useRewardAmountFormatted } from '@frontend/rewards-core';
import { getReferralPlan, type ReferralPlan } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { OnboardingTextInput } from '../components/slots';
import { useSignUpNavigation } from '../navigation';
import { readSignUpFailure, type SignUpTextKey } from '../session/failures';
import { setRewardCode, setRewardCodeInvalidated } from '../store/persistedOnboarding';
import { accountCreatedDateSelector, rewardCodeSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { getPlanTexts } from './getPlanTexts';
import { useCMSDataset } from './useCMSDataset';
import { useCodeExpiration } from './useCodeExpiration';
import { toPlanRequest, useStoredReferralPlan } from './useIsEligibleForReferral';

/** A campaign's code, and the referral code that it stands for. */
type CampaignCode = Partial<Record<'key' | 'value', { value?: string }>>;

/** The referral code that a text stands for. */
function findCode(campaigns: readonly CampaignCode[] | undefined, text: string): string {
  // Case and outer spaces don't count: " Spring " finds the key "SPRING" and gives that campaign's
  // value. Without a match, or with a match that has no value, the result is "spring".
  const typed = text.trim().toLowerCase();
  return campaigns?.find(({ key }) => key?.value?.toLowerCase() === typed)?.value?.value || typed;
}

function PlanNotice({ plan }: { plan: ReferralPlan }) {
  const { t } = useTranslation();
  const mapped = mapReferrerPlan(plan);
  // The hook must run on every render, so the amount is formatted first and replaced by '0'
  // afterwards if the plan pays none. `getPlanTexts` reads '0' as having no amount to name.
  const amount = useRewardAmountFormatted(mapped.rewardPerUser);
  const { title, body } = getPlanTexts(t, mapped, {
    rewardAmount: paysAmount(mapped.rewardPerUser) ? amount : '0',
  });
  return <Notification icon={CheckCircle} text={body} title={title} tone="positive" />;
}

export function OnboardingReferralCodePanel() {
  const { t } = useTranslation();
  const navigation = useSignUpNavigation();
  const dispatch = useDispatch();
  const stored = useSelector(rewardCodeSelector) ?? '';
  const accountCreationDate = useSelector(accountCreatedDateSelector);
  const isExpired = useCodeExpiration({ accountCreationDate });
  // After expiry nothing can be typed, so the list is then needed only to show a stored code by
  // its campaign key.
  const campaigns = useCMSDataset<CampaignCode>('referral_incentive_codes', {
    enabled: !isExpired || stored !== '',
  });
  const { plan } = useStoredReferralPlan();
  // Undefined means not edited yet, which shows the stored code. An emptied field is '' and stays
  // empty, because the fallback below uses `??`.
  const [typed, setTyped] = useState<string>();
  const [problem, setProblem] = useState<SignUpTextKey>();
  const { withMutex, isExecuting } = useAsyncMutex();
  // A campaign's code is stored as the referral code it stands for, and shown as it was typed.
  const campaign = campaigns.data?.find(({ value }) => stored && value?.value === stored);
  const applied = campaign?.key?.value ?? stored;
  const text = typed ?? applied;
  // Codes are compared, not texts, so a campaign's key counts as applied when the code it stands
  // for is stored. Editing the text to something else brings the apply button back.
  const isApplied = stored !== '' && findCode(campaigns.data, text) === stored;
  const close = () => navigation.goBack();

  async function apply() {
    setProblem(undefined);
    // The button can be pressed before the list has arrived, so the code waits for it here. If the
    // list can't be loaded, the typed text itself is taken as the code.
    const code = findCode(campaigns.data ?? (await campaigns.refetch()).data, text);
    try {
      // Only success or failure matters here; the plan in the notice comes from
      // `useStoredReferralPlan` once the code is stored.
      await getReferralPlan(toPlanRequest(code));
    } catch (error) {
      // Some texts can't be asked for, and others lead nowhere: they belong to nobody.
      const isKnown = isZwebRequestError(error) && error.response?.status !== 404;
      // A 404, or an error that is no request error, reads as an unknown code. A 503 without a
      // known error type reads as unavailable, so the customer isn't told that the code is wrong.
      setProblem(
        isKnown ? readSignUpFailure(error) : 'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_UNKNOWN',
      );
      return;
    }
    // An earlier code stays stored until this point, so a failed attempt doesn't lose it.
    dispatch(setRewardCode(code));
    dispatch(setRewardCodeInvalidated(false));
  }

  function submit() {
    // The button and the keyboard both end up here. The keyboard isn't held back by the disabled
    // button, so blank text has to be ignored here too.
    if (isApplied || isExpired) close();
    else if (text.trim()) void withMutex(apply);
  }

  function edit(next: string) {
    setTyped(next);
    setProblem(undefined);
  }

  function remove() {
    dispatch(setRewardCode());
    close();
  }

  const isFinished = isApplied || isExpired;
  return (
    <FormScreen
      buttonText={t(`ONBOARDING.REFERRAL_CODE_PANEL.${isFinished ? 'DONE' : 'APPLY'}`)}
      isModal
      isSubmitDisabled={!isFinished && !text.trim()}
      isSubmitting={isExecuting}
      onClose={close}
      onSubmit={submit}
      otherActions={
        stored !== '' && (
          <OtherAction onPress={remove} text={t('ONBOARDING.REFERRAL_CODE_PANEL.REMOVE')} />
        )
      }
      testID="OnboardingReferralCodePanel"
      text={t(`ONBOARDING.REFERRAL_CODE_PANEL.${isExpired ? 'EXPIRED' : 'TEXT'}`)}
      title={t('ONBOARDING.REFERRAL_CODE_PANEL.TITLE')}
    >
      <FieldError text={problem ? t(problem) : undefined}>
        <OnboardingTextInput
          autoCapitalize="none"
          autoCorrect={false}
          error={Boolean(problem)}
          label={t('ONBOARDING.REFERRAL_CODE_PANEL.LABEL')}
          onChange={edit}
          onSubmitEditing={submit}
          readOnly={isExpired || isExecuting}
          value={text}
        />
      </FieldError>
      {isApplied && plan && <PlanNotice plan={plan} />}
    </FormScreen>
  );
}
