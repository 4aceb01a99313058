/*
 * Puts together the Auto Earn tab from the customer's flexible allocations: the assets that earn,
 * the payouts and a further section. Where loading is over and no amount is allocated, a message
 * between them offers a way to begin.
 */
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useAutoEarnMetadata } from '@frontend/earn-sdk';
import { useRootNavigation } from '../../navigation';
import { EarningAssets } from './EarningAssets';
import { EarnVorlanPlusSection } from './EarnVorlanPlusSection';
import { PayoutHistory } from './PayoutHistory';
import { useTranslation } from './texts';
import { useAssetsRewardAllocationInfo } from './useAssetsRewardAllocationInfo';

function NothingEarns() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { isAutoEarnActive } = useAutoEarnMetadata();
  // Reason and remedy go together: with Auto Earn on the customer is sent to buy, with it off to
  // the panel that turns it on. The reason is also part of the text keys.
  const reason = isAutoEarnActive ? 'NOTHING_HELD' : 'OFF';
  const remedy = isAutoEarnActive ? 'BuyAndEarn' : 'EarnHomeAutoEarnPanel';
  return (
    <StateMessage
      action={{
        text: t(`AUTOEARN.HOME.EMPTY.${reason}.CTA`),
        onPress: () => navigation.navigate(remedy),
      }}
      body={t(`AUTOEARN.HOME.EMPTY.${reason}.BODY`)}
      title={t('AUTOEARN.HOME.EMPTY.TITLE')}
    />
  );
}

export function AutoEarnTab() {
  const { t } = useTranslation();
  const { strategiesMap, isLoading } = useAssetsRewardAllocationInfo({ type: 'flex' });
  const infos = [...strategiesMap.values()];
  // An empty list gives false, also while loading, which is why the message below waits for
  // isLoading as well.
  const isEarning = infos.some(({ amountAllocated }) => amountAllocated.native > 0);
  return (
    <>
      <EarningAssets infos={infos} title={t('AUTOEARN.HOME.EARNING')} />
      {!isEarning && !isLoading && <NothingEarns />}
      <PayoutHistory />
      <EarnVorlanPlusSection />
    </>
  );
}
