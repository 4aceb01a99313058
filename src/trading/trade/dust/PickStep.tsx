/*
 * Lets the customer choose which small balances to convert, and shows what they are worth
 * together. The choice is kept by the parent as the assets left out, and the ticked ones are
 * worked out from it on each render. Pressing the button passes the customer check first and then
 * hands the picked assets to the parent, which moves on to the review. A sweep made too recently
 * blocks the button and shows when the wait ends.
 */
import { Sparkles } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  CheckboxCardGroup,
  ErrorNotice,
  Layout,
  ListItem,
  MainAction,
  Notification,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import type { SweepableAsset } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';

import { PriceTitle } from '../components/PriceTitle';
import { useCustomerCheck } from '../router/useCustomerCheck';
import { useTranslation } from './texts';
import { useDustBalances, useSweepCooldownExpirationTime } from './useDustBalances';

/**
 * The amount is in the balance's own asset, the value in the asset it would become, hence two
 * formatters. A row without a known name shows the asset code.
 */
function DustRow({ dust, receiveAsset }: { dust: SweepableAsset; receiveAsset: string }) {
  const amount = useAssetFormatter(dust.asset, { decimals: 'asset', isOwn: true })(dust.amount);
  const value = useAssetFormatter(receiveAsset, { isOwn: true })(dust.value);
  return (
    <ListItem
      icon={<TradeAssetIcon asset={dust.asset} assetClass={dust.asset_class} />}
      verticalPaddingSize="none"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{useAssetName(dust) ?? dust.asset}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{amount}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.RightPrimaryLabel>{value}</ListItem.RightPrimaryLabel>
    </ListItem>
  );
}

interface PickStepProps {
  /** All else is picked, so that a balance which turns up later is too. */
  leftOut: readonly string[];
  /**
   * Takes the whole new list of assets left out, not the one that was just changed.
   */
  onLeaveOut: (assets: string[]) => void;
  /**
   * Gets the picked assets. The button is disabled while none are picked, since the parent reads
   * an empty list as no review.
   */
  onReview: (assets: string[]) => void;
  error?: string;
}

export function PickStep({ leftOut, onLeaveOut, onReview, error }: PickStepProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatDate = useDateTimeFormatter('medium', 'datetime', { year: false });
  const { query, dustBalances, hasDustBalances, receiveAsset } = useDustBalances();
  const isShown = useSelector(balancesVisibilitySelector);
  const formatTotal = useAssetFormatter(receiveAsset, { isOwn: true });
  const cooldownEnd = useSweepCooldownExpirationTime();
  // The checkbox group reports what is ticked, and this list turns that into what is left out:
  // with ETH and ADA on offer and just ETH ticked, ADA is passed on. Assets that are no longer on
  // offer drop out of the list at the next change.
  const all = dustBalances.map(({ asset }) => asset);
  // With ADA left out, ETH and ADA give ETH; if DOT turns up after a refetch, it is picked without
  // a tap.
  const picked = dustBalances.filter(({ asset }) => !leftOut.includes(asset));
  const assets = picked.map(({ asset }) => asset);
  // The leading 0 gives Decimal.sum an argument when nothing is picked, as it can't take none.
  // Values are added as decimals, so 0.1 and 0.2 make 0.3, and toFixed keeps a tiny total out of
  // exponent notation.
  const total = Decimal.sum(0, ...picked.map(({ value }) => value)).toFixed();
  const mayTrade = useCustomerCheck();
  const review = () => onReview(assets);

  // The cooldown end is undefined both when a sweep is allowed and while the history is still
  // loading, so the button can be enabled before the cooldown is known; a refusal then comes with
  // the quote.
  const footer = (
    <Actions>
      <ErrorNotice text={error} />
      {cooldownEnd && (
        <Notification
          text={t('DUST.PICK.COOLDOWN', { date: formatDate(new Date(cooldownEnd)) })}
          tone="info"
        />
      )}
      <MainAction
        disabled={picked.length === 0 || cooldownEnd !== undefined}
        onPress={() => mayTrade(review) && review()}
        text={t('DUST.PICK.REVIEW')}
      />
    </Actions>
  );
  return (
    <Screen
      footer={hasDustBalances && footer}
      header={<Screen.NavBar onBack={() => navigation.goBack()} title={t('DUST.TITLE')} />}
      scrollable
      spacingHorizontal={5}
    >
      <Screen.ScrollView>
        <QueryState
          empty={{
            title: t('DUST.EMPTY.TITLE'),
            body: t('DUST.EMPTY.BODY'),
            illustration: Sparkles,
          }}
          name="Small balances"
          query={query}
          size="screen"
        >
          {(balances) => (
            <Layout gap={5} spacingTop={5}>
              <Layout align="center" gap={1}>
                {isShown ? (
                  <PriceTitle price={total} receiveAsset={receiveAsset} />
                ) : (
                  <Text type="heading1">{formatTotal(total)}</Text>
                )}
                <Text tone="neutral">{t('DUST.PICK.TOTAL')}</Text>
              </Layout>
              <CheckboxCardGroup
                onChange={(ticked) => onLeaveOut(all.filter((asset) => !ticked.includes(asset)))}
                selected={assets}
              >
                {balances.map((dust) => (
                  <CheckboxCardGroup.Item key={dust.asset} id={dust.asset} variant="on-background">
                    <DustRow dust={dust} receiveAsset={receiveAsset} />
                  </CheckboxCardGroup.Item>
                ))}
              </CheckboxCardGroup>
              <Text textAlign="center" tone="neutral" type="body2">
                {t('DUST.PICK.BODY', { asset: receiveAsset })}
              </Text>
            </Layout>
          )}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
