/*
 * Puts the legal texts under a share: an accordion on leveraged and inverse funds for an ETF, and
 * a text on tokenized assets for one of those. The two tests are independent, so a tokenized fund
 * gets both. The links within the texts are elements handed to Trans, and their keys must match
 * the tags in texts.ts.
 */
import { Accordion, Layout, Notification, Text } from '@frontend/design-system-ui-kit-mobile';
import { openUrlIfPossible, PUBLIC_WEB_DOMAIN, PUBLIC_WEB_HOST } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { isTokenizedAsset, underlyingAsset } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../../../markets/markets';
import { PoweredByHoldex } from '../holdex/Holdex';
import type { PageAsset } from '../params';
import { usePageStats } from '../sections/stats/usePageStats';
import { useShareDetails } from '../useShareDetails';
import { noticesTexts } from './texts';

const { Trans, useTranslation } = noticesTexts;

/**
 * Expo writes EXPO_PUBLIC_ variables into the bundle at build time, and for that each must be
 * spelled out as process.env.NAME. The || also lets a variable set to an empty string fall back to
 * the default.
 */
const LEGAL_PAGE =
  process.env.EXPO_PUBLIC_TOKENIZED_STOCKS_LEGAL_URL || `${PUBLIC_WEB_HOST}/legal/holdex`;
const ISSUER_PAGE =
  process.env.EXPO_PUBLIC_TOKENIZED_STOCKS_ISSUER_URL ||
  `https://holdex.${PUBLIC_WEB_DOMAIN}/products`;

async function openLegalPage() {
  if (await openUrlIfPossible(LEGAL_PAGE)) return;
  getLogger('tokenized-asset-disclaimer').error(
    `Failed to open tokenized asset disclaimer link: ${LEGAL_PAGE}`,
  );
}

/**
 * Trans fills the element with the words between the tags, so it is written without children. The
 * void lets open return a promise or nothing.
 */
const link = (open: () => unknown) => (
  <Text accessibilityRole="link" tone="brand" onPress={() => void open()} />
);

function EtfDisclaimer({ onProspectusLinkPress }: { onProspectusLinkPress: () => void }) {
  const { t } = useTranslation();
  const ProspectusLink = (
    <Text accessibilityRole="link" textDecorationLine="underline" onPress={onProspectusLinkPress} />
  );
  return (
    <Accordion noDivider spacing={0}>
      <Accordion.Item id="disclaimer" title={t('ASSET_DETAIL.ETF_DISCLAIMER.TITLE')}>
        <Notification
          renderTextWithLink={() => (
            <Text tone="info" type="body3">
              <Trans
                components={{ ProspectusLink }}
                i18nKey="ASSET_DETAIL.ETF_DISCLAIMER.LEVERAGED"
              />
            </Text>
          )}
          size="sm"
          tone="info"
        />
      </Accordion.Item>
    </Accordion>
  );
}

const EEAHoldexDisclaimer = () => (
  <Text tone="neutral" type="body3">
    <Trans
      components={{ Link: link(() => openUrlIfPossible(ISSUER_PAGE)) }}
      i18nKey="ASSET_DETAIL.EU_STOCKS_DISCLAIMER"
    />
  </Text>
);

/**
 * The props are passed on whole as the text's values, so their names must stay equal to the
 * {{asset}} and {{underlyingAsset}} placeholders. Customers in the EEA get another text, which
 * takes no values and links to the issuer's page.
 */
function TokenizedAssetDisclaimer(values: { asset: string; underlyingAsset: string }) {
  if (useSelector(isEEAUserSelector)) return <EEAHoldexDisclaimer />;
  return (
    <Text tone="neutral" type="body3">
      <Trans
        components={{ 0: link(openLegalPage) }}
        i18nKey="ASSET_DETAIL.TOKENIZED_ASSET_DISCLAIMER"
        values={values}
      />
    </Text>
  );
}

export function ShareDisclaimers({ asset }: { asset: PageAsset }) {
  const symbol = underlyingAsset(asset);
  // The details are looked up by the underlying symbol, so a tokenized fund is recognised as well.
  // While they are undefined the comparison is false, and the accordion stays away until the
  // subclass is known.
  const isFund = useShareDetails(symbol)?.subclass === 'etf';
  // Without the fund's own, the legal page says where prospectuses are found.
  const prospectus =
    usePageStats(asset).data?.prospectus_url ?? `${PUBLIC_WEB_HOST}/legal/equities`;
  return (
    <>
      {isFund && <EtfDisclaimer onProspectusLinkPress={() => void openUrlIfPossible(prospectus)} />}
      {isTokenizedAsset(asset) && (
        <Layout gap={5}>
          <TokenizedAssetDisclaimer asset={asset.asset} underlyingAsset={symbol} />
          <PoweredByHoldex />
        </Layout>
      )}
    </>
  );
}
