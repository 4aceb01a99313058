/*
 * Checks a planned withdrawal against deposit matches still in their grace period. The plans it
 * affects become one warning, which serves both as the notice on the screen and as the body of the
 * question before sending.
 */
import { Notification, showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useCheckDepositMatchGracePeriods } from '@frontend/rewards-mobile';
import { useTranslation } from './withdrawalGuardTexts';

interface PlannedWithdrawal {
  /**
   * Either may be missing, and is passed to the check as it is.
   */
  asset?: string;
  amount?: string;
}

/** Warns of a withdrawal that costs the customer a deposit match, and asks before it is sent. */
export function useWithdrawalGuard({ asset, amount }: PlannedWithdrawal) {
  const { t } = useTranslation();
  const { affectedPlans, isLoading, isError } = useCheckDepositMatchGracePeriods({
    withdrawalAmount: amount,
    withdrawalAsset: asset,
  });
  // One line for each plan, where amount is the plan's deficit and not the sum withdrawn. No plans
  // give an empty string, which counts as no warning.
  const warning = affectedPlans
    .map(({ displayName: promotion, deficitAmount: amount }) =>
      t('DEPOSIT_MATCH.WITHDRAWAL.WARNING', { promotion, amount }),
    )
    .join('\n');

  // Resolves to true at once without a warning, otherwise with the button pressed.
  function ask(): Promise<boolean> {
    if (!warning) return Promise.resolve(true);
    return new Promise((resolve) =>
      showAlert({
        title: t('DEPOSIT_MATCH.WITHDRAWAL.TITLE'),
        body: warning,
        buttons: [
          {
            text: t('DEPOSIT_MATCH.WITHDRAWAL.GO_ON'),
            style: 'destructive',
            onPress: () => resolve(true),
          },
          {
            text: t('DEPOSIT_MATCH.WITHDRAWAL.KEEP'),
            style: 'cancel',
            onPress: () => resolve(false),
          },
        ],
      }),
    );
  }

  const text = isError ? t('DEPOSIT_MATCH.WITHDRAWAL.UNKNOWN') : warning;
  return {
    isChecking: isLoading,
    notice: text ? <Notification size="md" text={text} tone="warning" /> : undefined,
    ask,
  };
}
