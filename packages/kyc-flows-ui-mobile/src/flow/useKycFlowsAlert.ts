/*
 * Shows an alert for a failed submission, in one of two forms. If the errors name fields, it lists
 * their labels and "retry" asks the form to go to the first of them; otherwise it reports a
 * connection problem and "retry" calls `onRetry`.
 */
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { firstExistingKey } from '@frontend/kyc-flows';
import { emitKycNavigateToFieldRequest } from '../channels';
import { translationDelegator } from '../schema-components/texts/translationDelegator';
import { t } from '../texts';

interface SubmissionFailure {
  errors?: readonly { field?: string | null }[];
  onRetry: () => void;
  countryCode?: string;
  /** For a field that the tables don't name. */
  getFallbackLabel?: (field: string) => string | undefined;
}

/**
 * For the national ID with country `DE` it tries `kycFlows.Form.national_id.DE`, then the field's
 * general title key, then the field name as a key. Failing all, it uses the caller's label or the
 * bare name.
 */
function getLabel(field: string, { countryCode, getFallbackLabel }: SubmissionFailure): string {
  const { exists, getValue } = translationDelegator;
  const isNationalId = countryCode && field === 'client_identifier.national_id';
  const own = isNationalId ? [`kycFlows.Form.national_id.${countryCode}`] : [];
  const key = firstExistingKey([...own, `kycFlows.Form.${field}.title`, field], exists);
  return key ? getValue(key) : (getFallbackLabel?.(field) ?? field);
}

function showSubmissionAlert(failure: SubmissionFailure): void {
  // An empty array is flattened away, which drops errors whose field is null, missing or empty.
  const fields = (failure.errors ?? []).flatMap(({ field }) => field || []);
  const [first] = fields;
  const bullets = fields.map((field) => `\n• ${getLabel(field, failure)}`).join('');
  showAlert({
    title: first ? t('kycFlows.Error.InvalidFieldsTitle') : '',
    body: first ? t('kycFlows.Error.InvalidFieldsSubtitle') + bullets : t('API_ERROR.CONNECTION'),
    buttons: [
      { text: t('COMMON.CANCEL'), style: 'cancel' },
      {
        text: t('COMMON.RETRY'),
        onPress: first ? () => emitKycNavigateToFieldRequest(first) : failure.onRetry,
      },
    ],
  });
}

export const useKycFlowsAlert = () => ({ showSubmissionAlert });
