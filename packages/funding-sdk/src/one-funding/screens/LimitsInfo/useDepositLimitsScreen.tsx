/*
 * Shows the deposit limits, either for all rails together or for the selected method alone. One
 * hook gathers limits from the method records, the account and the card, turns them into rows and
 * then into titled groups. The component draws those groups, or a skeleton or an error while there
 * is nothing to draw. Two screen hooks wrap that component and differ in whether the list is
 * narrowed and in which callbacks they pass on.
 */
import { FundingMode } from '../../../core/constants';
import type { LimitGroupProps, OneFundingScreenProps } from '../../../core/kit';
import { v1Helpers } from '../../../core/utils';
import { useGetQardLimits } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  useFundingSDKPrivateStore,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingInternal,
} from '../../context';
import { useFundingLimits } from '../../data/fundingData/useFundingLimits';
import { Skeleton } from '../../data/selection/Skeleton';
import { useOneFundingScreenCommonCallbacks } from '../shared';
import { LimitPeriodHours } from './limitPeriods';
import {
  getCardLimitRows,
  getDepositLimits,
  getLimitsOfMethod,
  getOwnLimitsOfMethod,
  type LimitMethodRow,
  toEntries,
} from './limitRows';
import { useTranslation } from './texts';

const WHOLE_AMOUNT = {
  useShortSymbol: true,
  isCompact: false,
  decimalsUsed: 'displayDecimals',
  isFixedDecimals: false,
} as const;

/** `ofSelectedMethod` narrows the list to that method, where one is chosen. */
function useLimitGroups(ofSelectedMethod: boolean) {
  const { t } = useTranslation();
  const { bixoConfig } = useOneFundingInternal().config;
  const {
    sdkMethods = [],
    selectedSDKAsset,
    selectedSDKMethod,
    formatAmountFn,
  } = useFundingSDKPrivateStore();
  // With no asset selected, the code is an empty string and the hooks below still run, as hooks
  // have to on each render.
  const { asset = '', assetClass } = selectedSDKAsset ?? {};
  const account = useFundingLimits(FundingMode.Deposit, { asset, asset_class: assetClass });
  // Stays undefined when narrowing is asked for but no method is selected, and the full list is
  // shown then.
  const only = ofSelectedMethod ? selectedSDKMethod : undefined;
  // Card limits appear only in the full list, so the request is held back when a single method is
  // shown or there is no card configuration.
  const card = useGetQardLimits({
    params: { options: requestOptions },
    options: { enabled: Boolean(bixoConfig) && !only },
  });

  // A record of the newer API carries no limits: the account's hold for it.
  const methods = new Map(
    sdkMethods.map(({ name, models }) => [
      name,
      {
        funding_limits:
          v1Helpers.asMethodV0(models.method)?.funding_limits ?? account.data?.funding_limits,
      },
    ]),
  );
  const format = (amount: number, unit: string) =>
    formatAmountFn(amount, unit, WHOLE_AMOUNT, 'formattedAmountWithAsset');
  const wording = { t, format };
  // A single method gets one row that joins its own limits, placed first, with those looked up
  // under its name. The full list has one row for each rail, followed by the card rows, if there
  // are any.
  const rows: LimitMethodRow[] = only
    ? [
        {
          methodKey: only.name,
          methodName: only.texts.displayName,
          limits: [
            getOwnLimitsOfMethod(only.models.method, asset),
            getLimitsOfMethod(only.name, methods.get(only.name) ?? {}, asset),
          ].flatMap((limits) => toEntries(wording, limits)),
        },
      ]
    : [
        ...getDepositLimits(methods, asset).map(([methodKey, limits]) => ({
          methodKey,
          methodName: t(`Limits.Rails.${methodKey}`),
          limits: toEntries(wording, limits),
        })),
        ...(getCardLimitRows(wording, card, bixoConfig) ?? []),
      ];

  // Rows without limits are dropped, so no title stands alone. A limit per transaction has nothing
  // to use up and shows its label only. For the others, value is what is left of valueBase: 250
  // left of 1000 gives a used share of 0.75. A base of 0 counts as fully used, which also avoids
  // dividing by zero.
  const groups = rows
    .filter(({ limits }) => limits.length > 0)
    .map(
      ({ methodName, limits }): LimitGroupProps => ({
        title: methodName,
        items: limits.map(({ periodHours, limitLabel: label, value, valueBase, assetName }) =>
          periodHours === LimitPeriodHours.Transaction
            ? { label, value: '' }
            : {
                label,
                value: t('Limits.Left', { amount: format(value, assetName) }),
                usedShare: valueBase > 0 ? 1 - value / valueBase : 1,
              },
        ),
      }),
    );
  return { groups, account };
}

function DepositLimits({ ofSelectedMethod = false }) {
  const { t } = useTranslation();
  const { Layout, LimitsContent, Notification, Text } = useOneFundingDepComponents();
  const onGetHigherLimits = useOneFundingDepHooks().useGetHigherLimits();
  const { groups, account } = useLimitGroups(ofSelectedMethod);
  // Loading and failure take over the screen only while there are no groups, so limits already
  // known from other sources stay visible if the account request is slow or fails.
  if (groups.length === 0 && account.isLoading) return <Skeleton.BankList />;
  if (groups.length === 0 && account.isError) {
    const retry = { text: t('Limits.TryAgain'), onPress: () => void account.refetch() };
    return <Notification buttonPropsList={[retry]} text={t('Limits.LoadFailed')} tone="negative" />;
  }
  return (
    <Layout gap={5}>
      <Text tone="neutral" type="body2">
        {t(groups.length > 0 ? 'Limits.Intro' : 'Limits.None')}
      </Text>
      <LimitsContent groups={groups} onGetHigherLimits={onGetHigherLimits} />
    </Layout>
  );
}

export function useDepositLimitsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('Limits.Title'),
    bodyMiddleContent: <DepositLimits />,
  };
}

/**
 * Takes only onBack from the common callbacks, unlike the screen above, which spreads all of them.
 */
export function useDepositLimitsSecondaryLayerScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  return {
    onBack,
    title: t('Limits.Title'),
    bodyMiddleContent: <DepositLimits ofSelectedMethod />,
  };
}
