import { Wallet } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useOptionalRoute } from '../../../base/navigation';
import { useTradeCallbacks } from '../../../trading/trade';
import { useTranslation } from './texts';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance';

export function AccountClosureBalanceSheet() {
  const { t } = useTranslation();
  const { sell } = useTradeCallbacks();
  const openFunding = useOptionalRoute('FundingModal');
  return (
    <InfoSheet
      actions={[
        { text: t(`${TEXTS}.SELL`), onPress: () => void sell() },
        {
          text: t(`${TEXTS}.WITHDRAW`),
          onPress: openFunding && (() => openFunding({ screen: 'Withdraw', params: {} })),
        },
      ]}
      icon={Wallet}
      title={t(`${TEXTS}.HINT`)}
    />
  );
}
