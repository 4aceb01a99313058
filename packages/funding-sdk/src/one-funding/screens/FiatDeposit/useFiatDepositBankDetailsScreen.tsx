/*
 * Shows the bank details to which the customer transfers money, together with notices, the chosen
 * method and a link to the limits. The details come from getBankDetails, which reads the store and
 * falls back to the method's first address. With no details the screen is either loading or
 * failed, depending on whether queries are still running.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import type {
  FundingSDKGroupedInfoItems,
  FundingSDKPrivateStore,
  TranslateFn,
} from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import {
  BANK_DETAILS_PREFIX,
  buildCopyableGroup,
  mapAddressBankInfo,
} from '../../../core/utils/infoItems/bankDetails';
import { useFundingSDKTranslation, useOneFundingDepComponents } from '../../context';
import { useInvalidateFundingSDK } from '../../data/fundingData/useInvalidateFundingSDK';
import { useSelectedItemCardForMethod } from '../../data/selection/selectedItemCards';
import { VirtualAccountText } from '../../info';
import { DepositNotices, useDepositFrame } from '../deposits';
import { useOneFundingSend, useOtherWays } from '../shared';
import { useNavigateDepositsLimits } from '../shared/useNavigateDepositsLimits';
import { useTranslation } from './texts';

/** The older API has them in the method's record; in the newer, they are its one address. */
function getBankDetails(
  store: FundingSDKPrivateStore,
  translateFn: TranslateFn,
): FundingSDKGroupedInfoItems {
  const ofMethod = store.getSDKGroupedInfoItems('DepositBankDetails', {
    shouldUseDedicatedFieldsOrderForVirtualAccounts: true,
  });
  const address = store.sdkAddressesOfMethod?.[0]?.models.address;
  // Details in the method's record win; the address is read only when that record gave no groups.
  if (ofMethod.length > 0 || !address) return ofMethod;
  const info = v1Helpers.getAddressInfoFields(address);
  // A reference tells apart customers who pay into the same account. With one, it is marked as
  // required and the shared account's title is used; without one, the account is treated as the
  // customer's own, with the dedicated field order and the virtual account title.
  const isShared = Boolean(info.reference);
  const group = buildCopyableGroup(
    mapAddressBankInfo({
      info,
      isReferenceRequired: isShared,
      useDedicatedOrder: !isShared,
      translateFn,
    }),
    translateFn(
      `${BANK_DETAILS_PREFIX}.${isShared ? 'VorlanBankDetailsTitle' : 'VirtualAccountDetailsTitle'}`,
    ),
  );
  // Without a group the list is empty, which the screen takes as having no details.
  return group ? [group] : [];
}

export function useFiatDepositBankDetailsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const translateFn = useFundingSDKTranslation().t;
  const { Button, Layout, Notification, SDKGroupedInfoItems, SelectedItemCard } =
    useOneFundingDepComponents();
  const send = useOneFundingSend();
  const showLimits = useNavigateDepositsLimits();
  const invalidate = useInvalidateFundingSDK();
  const { store, method, frame, loading, failure } = useDepositFrame();
  // With one method or none there is nothing to choose, so the card gets no press handler and the
  // other ways are told that there is no list.
  const hasChoice = (store.sdkMethods?.length ?? 0) > 1;
  const otherWays = useOtherWays({ hasMethods: hasChoice });
  const { cardProps } = useSelectedItemCardForMethod(
    hasChoice ? () => send({ type: 'LIST_METHODS' }) : undefined,
  );

  const details = getBankDetails(store, translateFn);
  if (!method || details.length === 0) {
    // Missing details are a failure only once nothing is being fetched. The failure screen is
    // given a callback that invalidates all funding data.
    return store.sdkQueries.isFetching.ANY ? loading : failure(() => invalidate('ALL_FUNDING'));
  }
  // Looks at the first group, which exists since an empty list has returned above. A value may be
  // a plain string, on which "in" would throw, hence the typeof test before it.
  const needsReference = details[0]?.items.some(
    ({ value }) => typeof value === 'object' && 'required' in value && value.required,
  );
  return {
    ...frame,
    bodyMiddleContent: (
      <Layout gap={4}>
        <DepositNotices method={method} />
        <SelectedItemCard {...cardProps} itemDescription={method.texts.description} />
        {needsReference && (
          <Notification text={t('OneFunding.FiatDeposit.ReferenceNeeded')} tone="info" />
        )}
        <VirtualAccountText.NoReferenceRequired sdkMethod={method} />
        <VirtualAccountText.RailSpecificInfo sdkMethod={method} />
        <SDKGroupedInfoItems
          sdkGroupedInfoItems={[...details, ...store.getSDKGroupedInfoItems('DepositDetails')]}
        />
        <Button
          emphasis="none"
          onPress={showLimits}
          size="lg"
          text={t('OneFunding.FiatDeposit.Limits')}
          tone="brand"
        />
      </Layout>
    ),
    bodyBottomContent: otherWays,
  };
}
