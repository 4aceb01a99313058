/*
 * Shows what a bundle holds and, once confirmed, has it taken apart into those assets. The
 * holdings come from useUserBundle and the request from useUnbundle, whose state picks the screen:
 * the list with its confirm button, a success message, or a notice that the outcome is not known.
 * The list is a copy kept in local state, which follows the query only until the request begins. A
 * temporary pause of the service leads to a sheet of its own, while other failures show above the
 * button.
 */
import {
  Actions,
  ErrorNotice,
  Layout,
  MainAction,
  QueryState,
  Screen,
  StateMessage,
  Text,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useQuoteAssetFormatter } from '@frontend/formatting-core';
import { isMoneyActionBusy } from '@frontend/money-action';
import type { AssetReference } from '@frontend/trading-utils';
import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { useState } from 'react';
import { openRoute, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { AssetRow, useAssetName } from '../../../markets/markets';

import { BalanceCell, type Balances } from '../allocationRows';
import { useTranslation } from '../texts';
import { useUserBundle } from '../useUserBundle';
import { useUnbundle } from './useUnbundle';

/**
 * Only the first error of the answer counts. The guard must come before it, as it makes sure that
 * there is a first error to read.
 */
const isPaused = (error: unknown) =>
  isZwebRequestErrorWithAtLeastOneError(error) &&
  error.zwebErrors[0].type === 'Temporarily unavailable';

export const UnbundleDetailsListItem = ({
  asset,
  ...balances
}: Balances & { asset: AssetReference }) => (
  <AssetRow
    asset={asset}
    right={<BalanceCell asset={asset} {...balances} />}
    spacingHorizontal={0}
    subtitle={asset.asset}
  />
);

/** Sets the assets of a bundle free. Nothing is bought or sold. */
export function UnbundleView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { userBundle } = useRouteParams<'UnbundleView'>();
  const symbol = userBundle.asset;
  // The symbol stands in for as long as no name is known.
  const name = useAssetName({ asset: symbol, asset_class: 'bundle' }) ?? symbol;
  const held = useUserBundle(symbol);
  // What is taken apart must not vanish from the screen that tells of it.
  const [shown, setShown] = useState(held.data);
  const { state, submit, resume } = useUnbundle(symbol);
  const isBusy = isMoneyActionBusy(state);
  // Setting state during render makes React render again at once with the new holdings, and the
  // comparison ends that after one round. Past idle the copy stands still, so a refetch that finds
  // the bundle gone cannot empty the list. A missing answer does not replace what is shown either.
  if (state.status === 'idle' && held.data && held.data !== shown) setShown(held.data);
  const format = useQuoteAssetFormatter({ isOwn: true });

  // A pause is recognised from the outcome of this very call, not from the state, so the sheet
  // opens once for each attempt and not again on a later render. Submit may also give no outcome,
  // hence the optional access.
  async function confirm() {
    const outcome = await submit();
    if (outcome?.status === 'failed' && isPaused(outcome.error)) {
      navigation.navigate('UnbundleUnavailableSheet');
    }
  }
  const openPortfolio = () => openRoute('Portfolio');

  // There is no way back from the bar while the request is busy: its id lives in this screen's
  // state and would be gone with it.
  const header = (
    <Screen.NavBar
      onBack={isBusy ? undefined : navigation.goBack}
      title={t('BUNDLES_V2.UNBUNDLE.TITLE', { name })}
    />
  );
  // The request may or may not have gone through, so the confirm button is not offered here.
  // Checking again resumes the same request, and the portfolio lets the customer see for
  // themselves.
  if (state.status === 'unknown') {
    return (
      <Screen header={header}>
        <UnknownOutcome
          onCheckAgain={() => void resume()}
          onOpenHistory={openPortfolio}
          wasAccepted={state.wasAccepted}
        />
      </Screen>
    );
  }
  // This comes before the list, which would otherwise go on showing the kept holdings with a
  // button to take them apart again.
  if (state.status === 'succeeded') {
    return (
      <Screen header={header} testID="UnbundleDone">
        <StateMessage
          action={{ text: t('BUNDLES_V2.UNBUNDLE.DONE.PORTFOLIO'), onPress: openPortfolio }}
          body={t('BUNDLES_V2.UNBUNDLE.DONE.BODY')}
          size="screen"
          title={t('BUNDLES_V2.UNBUNDLE.DONE.TITLE', { name })}
        />
      </Screen>
    );
  }
  // The button is disabled both for an empty bundle and before the holdings have arrived, since a
  // missing length counts as none. The failure notice leaves out a pause, which the sheet already
  // tells of. QueryState gets the query's own status but the kept copy as its data.
  return (
    <Screen
      footer={
        <Actions>
          {state.status === 'failed' && !isPaused(state.error) && (
            <ErrorNotice text={t('BUNDLES_V2.UNBUNDLE.FAILED')} />
          )}
          <MainAction
            disabled={!shown?.holdings.length}
            loading={isBusy}
            onPress={() => void confirm()}
            text={t('BUNDLES_V2.UNBUNDLE.CONFIRM')}
          />
        </Actions>
      }
      header={header}
      scrollable
      spacingHorizontal={5}
      testID="UnbundleView"
    >
      <Screen.ScrollView>
        <QueryState
          empty={{ body: t('BUNDLES_V2.UNBUNDLE.EMPTY') }}
          isEmpty={({ holdings }) => holdings.length === 0}
          name="Unbundle"
          query={{ ...held, data: shown }}
        >
          {({ holdings, total_value }) => (
            <Layout gap={4}>
              <Text tone="neutral" type="body1">
                {t('BUNDLES_V2.UNBUNDLE.BODY')}
              </Text>
              <Layout>
                {holdings.map(({ asset, asset_class, balance, value }) => (
                  <UnbundleDetailsListItem
                    key={asset}
                    asset={{ asset, asset_class }}
                    assetBalance={balance}
                    preferredCurrencyBalance={value}
                  />
                ))}
              </Layout>
              <Layout horizontal justify="between">
                <Text type="label1">{t('BUNDLES_V2.UNBUNDLE.TOTAL')}</Text>
                <Text testID="UnbundleTotal" type="label1">
                  {format(total_value)}
                </Text>
              </Layout>
            </Layout>
          )}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
