/*
 * Tells in a sheet whether Auto Earn is on, off or partly on, and what it pays at best. The state
 * from useAutoEarnState sets both the status line and the main action, which leads to the opt-in
 * or to the settings. The assets on offer come from their own hook and disappear when there are
 * none. The article behind the second action depends on whether the account is Canadian.
 */
import { Foundation, readColor, useTheme, withOpacity } from '@frontend/design-system-core';
import { InfoSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { openSupportService } from '@frontend/linking';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isCanadianAccountSelector, StackedAssetsGroup } from '../../markets';
import { useRootNavigation } from '../../navigation';
import { LEARN_MORE_ON_AUTO_EARN_CA_URL, LEARN_MORE_ON_AUTO_EARN_URL } from '../articles';
import { AutoEarnIndicator, useAutoEarnState } from '../autoEarnPill/AutoEarnIndicator';
import { getHighestRate } from '../rates/strategyRange';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';
import { blendRGBA } from './blendRGBA';
import { useTranslation } from './texts';
import { useLimitedAssetListWithHoldex } from './useLimitedAssetListWithHoldex';

function Status({ state }: { state: 'ON' | 'OFF' | 'PARTLY' }) {
  const { t } = useTranslation();
  const theme = useTheme();
  // Made fully opaque first, so that the tint is mixed with a solid colour and not with whatever
  // lies behind the card.
  const surface = withOpacity(readColor('BG', theme, 'card-bg'), 1);
  // The brand colour at 8 percent, just enough to set the status apart from the card.
  const tint = withOpacity(readColor('TYPE&ICONS', theme, 'brand'), 0.08);
  const backgroundColor = blendRGBA(surface, tint);
  return (
    <Layout
      align="center"
      backgroundColor={backgroundColor}
      gap={3}
      horizontal
      style={styles.status}
    >
      <AutoEarnIndicator />
      <Text type="label2">{t(`AUTOEARN.PANEL.STATE.${state}`)}</Text>
    </Layout>
  );
}

/** On what the rewards programme pays, in a few icons. */
function AssetsOnOffer() {
  const { t } = useTranslation();
  const formatPercent = usePercentFormatter();
  // The list is cut to a few assets; the count is of those left out and picks the longer text
  // below when it is above zero.
  const { assetList, remainingAssetCount: count } = useLimitedAssetListWithHoldex();
  const strategies = assetList.map(({ strategy }) => strategy);
  // Rates are in percent and the formatter wants a fraction, so 5 goes in as 0.05. The hook in the
  // arguments is one reason to keep this line above the early return: hooks must run on every
  // render.
  const rate = formatPercent(getHighestRate(strategies, useIsAprToApyEnabled()) / 100);
  // With no assets there is no rate worth telling, and the one worked out above is dropped.
  if (assetList.length === 0) return null;
  return (
    <Layout align="center" gap={4} horizontal justify="between">
      <StackedAssetsGroup
        assetNames={assetList.map(({ asset, assetClass }) => ({ assetName: asset, assetClass }))}
        maxSlots={assetList.length}
      />
      <Text flexShrink={1} textAlign="right" tone="neutral" type="body2">
        {count > 0
          ? t('AUTOEARN.PANEL.UP_TO_AND_MORE', { rate, count })
          : t('AUTOEARN.PANEL.UP_TO', { rate })}
      </Text>
    </Layout>
  );
}

const styles = StyleSheet.create({
  status: { padding: Foundation.spacing[5], borderRadius: Foundation.borderRadius[5] },
});

export function EarnHomeAutoEarnPanelView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const state = useAutoEarnState();
  // The selector hook stands in the condition itself, so it runs on every render whichever article
  // is chosen.
  const article = useSelector(isCanadianAccountSelector)
    ? LEARN_MORE_ON_AUTO_EARN_CA_URL
    : LEARN_MORE_ON_AUTO_EARN_URL;
  return (
    <InfoSheet
      actions={[
        {
          text: t(`AUTOEARN.PANEL.${state === 'OFF' ? 'TURN_ON' : 'SETTINGS'}`),
          // PARTLY counts as on here: only OFF leads to the opt-in, and the button's text makes
          // the same distinction.
          onPress: () => navigation.navigate(state === 'OFF' ? 'EarnOptIn' : 'AutoEarnSettings'),
        },
        {
          text: t('COMMON.LEARN_MORE'),
          onPress: () => void openSupportService.openArticle(article),
        },
      ]}
      body={t('AUTOEARN.PANEL.BODY')}
      closeText={null}
      title={t('AUTOEARN.HOME.TITLE')}
    >
      <Layout gap={5}>
        <Status state={state} />
        <AssetsOnOffer />
      </Layout>
    </InfoSheet>
  );
}
