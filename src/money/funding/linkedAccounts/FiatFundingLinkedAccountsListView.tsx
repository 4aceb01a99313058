import { RotateRight } from '@frontend/design-system-icons';
import { Button, Layout, LoadingSpinner, Text } from '@frontend/design-system-ui-kit-mobile';
import { useOneFundingExternal } from '@frontend/funding-mobile';
import { ScreenLayoutMainLayer, SDKListItem } from '@frontend/funding-mobile/ui-kit';
import {
  type FundingSDKMethod,
  fundingSDKListItemHelpers,
  getSDKGroupedListItemsByMode,
  type TranslateFn,
  useFundingSDKMethodsV0ByParams,
  useFundingSDKTranslation,
} from '@frontend/funding-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { InitOneFunding } from '../oneFunding/InitOneFunding';
import { Swiper } from './Swiper';
import { useTranslation } from './texts';

export function ErrorLoadDepositAddresses({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={5}>
      <Text textAlign="center">{t('FIAT_FUNDING_LINKED_ACCOUNTS.ERROR.MESSAGE')}</Text>
      <Button
        emphasis="medium"
        iconStart={RotateRight}
        onPress={onRetry}
        text={t('FIAT_FUNDING_LINKED_ACCOUNTS.ERROR.BUTTON')}
        tone="neutral"
      />
    </Layout>
  );
}

const listLinkedAccounts = (sdkMethods: FundingSDKMethod[], translateFn: TranslateFn) =>
  sdkMethods.flatMap((selectedSDKMethod) =>
    getSDKGroupedListItemsByMode('AddressesOfMethod', {
      selectedSDKMethod,
      userInputs: {},
      translateFn,
    }).flatMap(({ items }) =>
      items.map((item) => ({
        item,
        payload: {
          asset: selectedSDKMethod.asset,
          ...fundingSDKListItemHelpers.getSDKStatePatch(item),
        },
      })),
    ),
  );

function LinkedAccounts() {
  const { t } = useTranslation();
  const translateFn = useFundingSDKTranslation().t;
  const { startOneFunding } = useOneFundingExternal();
  const { data, isError, isLoading, refetch } = useFundingSDKMethodsV0ByParams({ mode: 'deposit' });

  if (!data && isError.ANY) {
    const failed = Object.entries(refetch).filter(([name]) => Reflect.get(isError, name));
    return <ErrorLoadDepositAddresses onRetry={() => failed.map(([, again]) => again())} />;
  }
  if (!data && isLoading.ANY) return <LoadingSpinner />;
  const accounts = listLinkedAccounts(data ?? [], translateFn);
  if (accounts.length === 0) {
    return (
      <Text textAlign="center" tone="neutral">
        {t('FIAT_FUNDING_LINKED_ACCOUNTS.EMPTY')}
      </Text>
    );
  }
  const lapsed = [{ text: t('FIAT_FUNDING_LINKED_ACCOUNTS.RECONNECT'), tone: 'warning' as const }];
  return accounts.map(({ item, payload }) => {
    const deposit = () => startOneFunding({ type: 'depositAsset', payload });
    return (
      <Swiper
        key={`${payload.asset} ${item.itemTitle} ${item.itemDescription}`}
        disableRightSwipe
        leftText={t('FIAT_FUNDING_LINKED_ACCOUNTS.DEPOSIT')}
        onLeftOpen={deposit}
        onPress={deposit}
      >
        <SDKListItem
          sdkListItem={{ ...item, rightItemTags: item.tone === 'warning' ? lapsed : undefined }}
        />
      </Swiper>
    );
  });
}

/** The banks and wallets from which the customer has let us draw money. */
export function FiatFundingLinkedAccountsListView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <ScreenLayoutMainLayer
      bodyMiddleContent={
        <InitOneFunding>
          <Layout gap={3}>
            <LinkedAccounts />
          </Layout>
        </InitOneFunding>
      }
      onBack={() => navigation.goBack()}
      title={t('FIAT_FUNDING_LINKED_ACCOUNTS.TITLE')}
    />
  );
}
