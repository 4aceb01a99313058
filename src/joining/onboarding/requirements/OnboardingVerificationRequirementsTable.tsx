/*
 * Shows which details and documents the verification asks for and which of them are already given.
 * The hook loads the tier table, combines it with the verification state and the uploaded
 * documents, and returns entries, readiness and error as a tuple. The outer component translates
 * the entries into rows, and the content component chooses between error, spinner and list.
 */
import { Repeat } from '@frontend/design-system-icons';
import { Layout, LoadingSpinner, Notification } from '@frontend/design-system-ui-kit-mobile';
import { VerificationState } from '@frontend/kyc-flows';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import {
  loadTierTable,
  missingDocumentsSelector,
  offeredVerificationStateSelector,
  tierTableLoadErrorSelector,
  tierTableLoadedSelector,
  verificationDocumentsSelector,
} from '@frontend/onboarding-mobile';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  OnboardingProgressSavedListItem,
  type RequirementRow,
} from './OnboardingProgressSavedListItem';
import { useTranslation } from './texts';
import { useTierTable } from './useTierTable';
import { getVerificationRequirements, REQUIREMENT_LABELS } from './verificationRequirements';

/** The entries, whether they are ready, and whether the tier table failed to load. */
export function useVerificationRequirementsTable() {
  const dispatch = useDispatch();
  const table = useTierTable();
  const country = useSelector(accountProfileCountrySelector);
  // Waits for the profile's country and loads again when it changes.
  useEffect(() => {
    if (country) dispatch(loadTierTable());
  }, [country, dispatch]);

  const state = useSelector(offeredVerificationStateSelector);
  const uploaded = useSelector(verificationDocumentsSelector)?.documents_uploaded ?? [];
  // A type can have an upload and still be missing something, so an upload counts as sent only if
  // it has not failed and its type is not listed here.
  const missing: readonly string[] = useSelector(missingDocumentsSelector);
  // Undefined for a table that is null or empty. Details count as given in any state but VERIFY
  // and UNKNOWN, for example in DOCUMENTS.
  const entries = table?.length
    ? getVerificationRequirements(table, {
        hasGivenDetails: state !== VerificationState.VERIFY && state !== VerificationState.UNKNOWN,
        sentDocuments: uploaded
          .filter((one) => one.status !== 'FAILED' && !missing.includes(one.type_code))
          .map((one) => one.type_code),
      })
    : undefined;
  // A loaded table with no tiers is an answer too: it counts as ready and gives an empty list,
  // where the spinner would otherwise never end. A null table stays unready.
  const isWithoutTiers = useSelector(tierTableLoadedSelector) && table?.length === 0;
  const isReady = entries !== undefined || isWithoutTiers;
  return [entries, isReady, useSelector(tierTableLoadErrorSelector)] as const;
}

interface ContentProps {
  items: readonly RequirementRow[];
  isLoading: boolean;
  hasError: boolean;
}

export function OnboardingVerificationRequirementsTableContent({
  items,
  isLoading,
  hasError,
}: ContentProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Checked before loading, because a failed load can leave the entries unready as well; the
  // spinner would then hide the way to try again.
  if (hasError)
    return (
      <Notification
        icon={Repeat}
        text={t('ONBOARDING.REQUIREMENTS.REFRESH')}
        title={t('COMMON.ERROR')}
        onPress={() => dispatch(loadTierTable())}
      />
    );
  if (isLoading)
    return (
      <Layout align="center" aria-busy spacingVertical={7}>
        <LoadingSpinner tone="neutral" />
      </Layout>
    );
  return items.map((item) => <OnboardingProgressSavedListItem key={item.text} {...item} />);
}

/**
 * Entries default to an empty list, so the mapping also works while the table is still loading.
 */
export function OnboardingVerificationRequirementsTable() {
  const { t } = useTranslation();
  const [entries = [], isReady, hasError] = useVerificationRequirementsTable();
  return (
    <OnboardingVerificationRequirementsTableContent
      hasError={hasError}
      isLoading={!isReady}
      items={entries.map(({ key, isComplete }) => ({
        text: t(REQUIREMENT_LABELS[key]),
        isComplete,
      }))}
    />
  );
}
