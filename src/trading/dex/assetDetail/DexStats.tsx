/*
 * Renders two sections about a token: its market figures, and its security figures with the
 * contract address. Both format fields of a DexToken that the caller has already loaded. The
 * all-time high is the exception: it has a query of its own, and so its row has a loading state of
 * its own. StatRow joins each figure to its title and explanation through the stat's name.
 */
import { Copy } from '@frontend/design-system-icons';
import { TableRow, useCopyToClipboard } from '@frontend/design-system-ui-kit-mobile';
import type { DexToken } from '@frontend/dex-trading';
import {
  useAssetFormatter,
  useDateTimeFormatter,
  useFormattingSettings,
  useNumberFormatter,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { changeTrend } from '../../../markets/markets';
import { Section, StatListItem } from '../../assetView';

import { formatContractAddressLabel, formatPercentLabel } from '../formats';
import { hasText, useTranslation } from '../texts';
import { useDexAssetAllTimeHigh } from './useDexAssetAllTimeHigh';

/**
 * These names are also parts of text keys: 'ATH' reads `DEX.STAT.ATH` for the title and
 * `DEX.STAT.ATH_INFO` for the explanation. A new name needs both texts.
 */
type Stat =
  | 'ATH'
  | 'BUY_ACTIVITY'
  | 'FOUNDER'
  | 'HOLDERS'
  | 'MARKET_CAP'
  | 'MAX_SUPPLY'
  | 'MINT_AUTHORITY'
  | 'RISK'
  | 'SUPPLY'
  | 'TOP_HOLDERS'
  | 'TRADING_SINCE'
  | 'VOLUME';

/**
 * Takes the other props of StatListItem as they are, without the two labels that StatRow fills
 * from `stat` and `value`. The passed props are spread first, so the popover set by StatRow wins
 * over one given by a caller.
 */
interface StatRowProps
  extends Omit<Parameters<typeof StatListItem>[0], 'leftPrimaryLabel' | 'rightPrimaryLabel'> {
  stat: Stat;
  value: string;
}

/** Each explains itself on a press. */
function StatRow({ stat, value, ...row }: StatRowProps) {
  const { t } = useTranslation();
  const title = t(`DEX.STAT.${stat}`);
  return (
    <StatListItem
      {...row}
      leftPrimaryLabel={title}
      popoverProps={{ title, body: t(`DEX.STAT.${stat}_INFO`) }}
      rightPrimaryLabel={value}
    />
  );
}

export function DexTokenStats({ token }: { token: DexToken }) {
  const { t } = useTranslation();
  const { tokenId, currency: quoteAsset } = token;
  const formatSum = useAssetFormatter(quoteAsset, { notation: 'compact' });
  const formatCount = useNumberFormatter({ notation: 'compact' });
  // The volume change arrives in percent, and its two uses differ in scale: 12.5 goes to
  // `formatPercentLabel` as 12.5 but to `changeTrend` as 0.125.
  const { numberFormat } = useFormattingSettings();
  // Value and date both come back as the missing-value label when there is no high to show, so the
  // row needs no branch for a failure.
  const ath = useDexAssetAllTimeHigh({ tokenId, quoteAsset, enabled: true });
  return (
    <Section testID="DexStats" title={t('DEX.ASSET_DETAIL.STATS.TITLE')}>
      <StatRow stat="MARKET_CAP" value={formatSum(token.marketCap)} />
      <StatRow
        rightSecondaryLabel={formatPercentLabel(token.volume24hChangePct, numberFormat)}
        rightSecondaryLabelTone={changeTrend(token.volume24hChangePct / 100)}
        stat="VOLUME"
        value={formatSum(token.volume24h)}
      />
      <StatRow
        isLoading={ath.isLoadingAllTimeHigh}
        rightSecondaryLabel={ath.athDate}
        stat="ATH"
        value={ath.athValueLabel}
      />
      <StatRow stat="SUPPLY" value={formatCount(token.circulatingSupply)} />
      <StatRow stat="MAX_SUPPLY" value={formatCount(token.maxSupply)} />
    </Section>
  );
}

/**
 * The address is shown shortened, but the full one is copied on a press and read out by the
 * accessibility label.
 */
function ContractRow({ token: { contractAddress, blockchain } }: { token: DexToken }) {
  const { t } = useTranslation();
  const { copyToClipboard } = useCopyToClipboard({ showToast: true });
  return (
    <TableRow>
      <TableRow.LeftCell>
        <TableRow.LeftLabel>{t('DEX.ASSET_DETAIL.CONTRACT')}</TableRow.LeftLabel>
      </TableRow.LeftCell>
      <TableRow.RightCell
        accessibilityLabel={`${t('DEX.ASSET_DETAIL.CONTRACT')}: ${contractAddress}`}
        iconStart={<Copy size="xs" tone="neutral" />}
        onPress={() => void copyToClipboard(contractAddress)}
      >
        <TableRow.PrimaryText ellipsizeMode="tail">
          {formatContractAddressLabel(contractAddress)}
        </TableRow.PrimaryText>
        <TableRow.SecondaryText>{t(`DEX.NETWORK.${blockchain}`)}</TableRow.SecondaryText>
      </TableRow.RightCell>
    </TableRow>
  );
}

/**
 * Keyed by the rating exactly as it is received, in lower case. A rating that isn't listed gives
 * `undefined`, and its row gets no tone.
 */
const RISK_TONES: Record<string, 'positive' | 'warning' | 'negative' | undefined> = {
  low: 'positive',
  medium: 'warning',
  high: 'negative',
};

/** What tells whether the token can be trusted. */
export function DexTokenSecurity({ token }: { token: DexToken }) {
  const { t } = useTranslation();
  // An empty `mintAuthorityStatus` leaves its row out altogether.
  const { riskRating, mintAuthorityStatus } = token;
  // Takes a fraction, while the token's shares are in percent, hence the division by 100 below: 35
  // is passed as 0.35.
  const formatPercent = usePercentFormatter({ decimals: 'long' });
  const formatCount = useNumberFormatter({ notation: 'compact' });
  // A day of UTC, without an hour.
  const formatDate = useDateTimeFormatter('medium', 'date', { utc: true });
  // The key is built from received data, so it may have no text. `hasText` checks first: 'low'
  // looks for `DEX.STAT.RISK_low`, and a rating without a text is shown as received.
  const riskKey = `DEX.STAT.RISK_${riskRating}`;
  return (
    <Section testID="DexSecurity" title={t('DEX.ASSET_DETAIL.SECURITY.TITLE')}>
      <StatRow
        rightPrimaryLabelTone={RISK_TONES[riskRating]}
        stat="RISK"
        value={hasText(riskKey) ? t(riskKey) : riskRating}
      />
      {mintAuthorityStatus && (
        <StatRow
          stat="MINT_AUTHORITY"
          value={t(`DEX.STAT.MINT_AUTHORITY_${mintAuthorityStatus}`)}
        />
      )}
      <StatRow stat="TOP_HOLDERS" value={formatPercent(token.top10HoldersPct / 100)} />
      <StatRow stat="HOLDERS" value={formatCount(token.holders)} />
      <StatRow stat="BUY_ACTIVITY" value={formatPercent(token.buyActivityPct / 100)} />
      <StatRow stat="TRADING_SINCE" value={formatDate(new Date(token.tradingSince))} />
      <StatRow stat="FOUNDER" value={token.founder} />
      <ContractRow token={token} />
    </Section>
  );
}
