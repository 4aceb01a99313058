/*
 * Offers to link a bank account through Plaid, in three layers that each decide whether the next
 * one mounts. Availability comes first, then the funding setup, then the check whether this
 * customer should link.
 */
import { Bank } from '@frontend/design-system-icons';
import { OtherAction } from '@frontend/design-system-ui-kit-mobile';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { InitOneFunding } from '../../../money/funding';
import { useOnboardingPlaidLinkBankAccount, useShouldLinkPlaid } from './bankLink';
import { useTranslation } from './texts';

function LinkBankButton({ onEnded }: { onEnded: () => void }) {
  const { t } = useTranslation();
  const { handleLinkBankAccount, isLoading } = useOnboardingPlaidLinkBankAccount({
    onSuccess: onEnded,
    onCancel: onEnded,
  });
  return (
    <OtherAction
      iconStart={Bank}
      loading={isLoading}
      onPress={handleLinkBankAccount}
      text={t('ONBOARDING.ENGAGE.LINK_BANK.BUTTON')}
    />
  );
}

/**
 * A component of its own because its hook must run beneath `InitOneFunding`, and not at all where
 * Plaid is unavailable. `initialize` runs after a cancelled link as well as a successful one.
 */
function Offer() {
  const { shouldPlaidLinking, initialize } = useShouldLinkPlaid({ isEnabled: true });
  return shouldPlaidLinking && <LinkBankButton onEnded={initialize} />;
}

/** For a customer who could pay from a US bank, and has linked none. */
export function LinkBankOffer() {
  return (
    isPlaidLinkAvailable && (
      <InitOneFunding>
        <Offer />
      </InitOneFunding>
    )
  );
}
