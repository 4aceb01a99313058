/*
 * Tells whether a bought asset will earn rewards by itself, and shows the small print about it.
 * The account picks the text: a Canadian one gets a staking notice with a link to an article, any
 * other gets the terms, with a regulatory notice in front for the European countries listed here.
 * AutoEarnDisclaimers does not look at the asset, so whether it should be shown at all is left to
 * the caller.
 */
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { useAutoEarnSingleAssetDetails } from '@frontend/earn-sdk';
import { openInAppBrowser, openSupportService } from '@frontend/linking';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import { LEARN_MORE_ON_AUTO_EARN_CA_URL, useEarnApyPercent } from '../../../../markets/earnRates';
import { isCanadianAccountSelector } from '../../../../markets/markets';

import { linkTo, SmallPrint } from './smallPrint';
import { Trans, useTranslation } from './texts';

/**
 * Each row is split at single spaces and joined into one flat list, so a doubled space would add
 * an empty code that matches an empty country. Territories with a code of their own, such as GP
 * and RE, are listed beside their states.
 */
const EEA_EARN_COUNTRIES = [
  'AX AT BE BV BG IC EA HR CY CZ',
  'DK EE FI FR GF GR GP HU IS IE',
  'IT LV LI LT LU MT MQ YT NL NO',
  'PL PT RE RO SK SI ES SJ SE CH',
].flatMap((codes) => codes.split(' '));

/**
 * The match is exact and in capitals: 'DE' is found, 'de' is not.
 */
export const isEEAEarnCountry = (code: string) => EEA_EARN_COUNTRIES.includes(code);

/** Whether what the order brings will earn rewards by itself. */
export function useIsAutoEarning({ asset, asset_class }: AssetReference): boolean {
  // Only undefined means that there is no rate; a rate of 0 still counts as one.
  const hasRate = useEarnApyPercent(asset, asset_class) !== undefined;
  return useAutoEarnSingleAssetDetails(asset, hasRate).isAutoEarnActive && hasRate;
}

export function CanadaAutoEarnStakingDisclaimer({
  textAlign = 'center',
}: Pick<TextProps, 'textAlign'>) {
  // Renders nothing for other accounts, so it can be placed without a check around it.
  if (!useSelector(isCanadianAccountSelector)) return null;
  const article = linkTo(() => openSupportService.openArticle(LEARN_MORE_ON_AUTO_EARN_CA_URL));
  return (
    <SmallPrint spacingTop={2} textAlign={textAlign}>
      <Trans
        components={{ 0: article }}
        i18nKey="EARN.DISCLOSURES.CA.AUTO_EARN_STAKING_DISCLAIMER"
      />
    </SmallPrint>
  );
}

export function AutoEarnDisclaimers() {
  const { t } = useTranslation();
  const country = useSelector(accountProfileCountrySelector);
  // Returns only after the hooks above have run, which keeps their order the same on every render.
  if (useSelector(isCanadianAccountSelector)) return <CanadaAutoEarnStakingDisclaimer />;
  const isEuropean = !!country && isEEAEarnCountry(country);
  return (
    <SmallPrint spacingHorizontal={5}>
      {isEuropean && `${t('AUTOEARN.FORCED_ENROLLMENT.EU_MUVT_REGULATORY_NOTICE')} `}
      <Trans
        components={{
          0: <Text tone="neutral" />,
          1: linkTo(() => openInAppBrowser('terms')),
          2: linkTo(() => openInAppBrowser('rewards')),
        }}
        i18nKey="AUTOEARN.FORCED_ENROLLMENT.TERMS_AND_CONDITIONS"
      />
      <Text> {t('AUTOEARN.FORCED_ENROLLMENT.STAKING_DISCLAIMER')}</Text>
    </SmallPrint>
  );
}
