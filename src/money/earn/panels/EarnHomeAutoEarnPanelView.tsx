/*
 * Draws the auto-earn sheet: the current state on a tinted band, the assets on offer with their
 * highest rate, and buttons to change the setting or read an article. The state from
 * useAutoEarnState steers the text of the band as well as the label and target of the first
 * button. The offer row reads its own list, so it can be absent while the rest of the sheet
 * stands.
 */
import { Foundation, readColor, useTheme, withOpacity } from '@frontend/design-system-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { InfoSheet, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { openSupportService } from '@frontend/linking';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import {
  getHighestRate,
  LEARN_MORE_ON_AUTO_EARN_CA_URL,
  LEARN_MORE_ON_AUTO_EARN_URL,
  useIsAprToApyEnabled,
} from '../../../markets/earnRates';
import { isCanadianAccountSelector, StackedAssetsGroup } from '../../../markets/markets';

import { AutoEarnIndicator, useAutoEarnState } from '../autoEarnPill/AutoEarnIndicator';
import { blendRGBA } from './blendRGBA';
import { useTranslation } from './texts';
import { useLimitedAssetListWithHoldex } from './useLimitedAssetListWithHoldex';

function Status({ state }: { state: 'ON' | 'OFF' | 'PARTLY' }) {
  const { t } = useTranslation();
  const theme = useTheme();
  // blendRGBA takes the base as opaque and reads just rgb() and rgba() strings. For another format
  // it returns undefined, and the band would get no background colour.
  const surface = withOpacity(readColor('BG', theme, 'card-bg'), 1);
  const tint = withOpacity(readColor('TYPE&ICONS', theme, 'brand'), 0.08);
  // Flattens the tint into one opaque colour. A tint channel of 200 over a surface channel of 100
  // gives 200 × 0.08 + 100 × 0.92 = 108.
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

/** On what the rewards programme pays, in a few icons. A press lists it all. */
function AssetsOnOffer() {
  const { t } = useTranslation();
  const formatPercent = usePercentFormatter();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { assetList, allAssets, remainingAssetCount: count } = useLimitedAssetListWithHoldex();
  const strategies = assetList.map(({ strategy }) => strategy);
  // The rate is worked out even for an empty list, because the hook in the argument has to run on
  // every render.
  const highest = getHighestRate(strategies, useIsAprToApyEnabled());
  // Rates are on a scale of 100 and the formatter gets a fraction: 5 is passed as 0.05.
  const rate = formatPercent(highest / 100);
  // This return has to stay below the hooks, or their number would change once the list fills.
  if (assetList.length === 0) return null;
  // Opens the full list, not the shortened one behind the icons, and renames assetClass to the key
  // that the route expects.
  const showAll = () =>
    navigation.navigate('SimpleExternalAssetList', {
      assetNames: allAssets.map(({ asset, assetClass }) => ({ asset, asset_class: assetClass })),
      assetTab: 'all',
      title: t('AUTOEARN.PANEL.ALL_ASSETS'),
    });
  // The group gets as many slots as there are icons, and the assets left over are counted in the
  // text: with 7 remaining, the longer wording is used with a count of 7. When the highest rate is
  // 0 the text is dropped, but the row can still be pressed.
  return (
    <Touchable accessibilityRole="button" onPress={() => closeThen(showAll)} style={styles.offer}>
      <StackedAssetsGroup
        assetNames={assetList.map(({ asset, assetClass }) => ({ assetName: asset, assetClass }))}
        maxSlots={assetList.length}
      />
      {highest > 0 && (
        <Text flexShrink={1} textAlign="right" tone="neutral" type="body2">
          {count > 0
            ? t('AUTOEARN.PANEL.UP_TO_AND_MORE', { rate, count })
            : t('AUTOEARN.PANEL.UP_TO', { rate })}
        </Text>
      )}
      <ChevronForwardSmall tone="dimmed" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Foundation.spacing[4],
  },
  status: { padding: Foundation.spacing[5], borderRadius: Foundation.borderRadius[5] },
});

export function EarnHomeAutoEarnPanelView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // PARTLY is treated like ON here: both lead to AutoEarnSettings, and just OFF leads to
  // EarnOptIn. The button's label and its target test this separately, so they have to be changed
  // together.
  const state = useAutoEarnState();
  const article = useSelector(isCanadianAccountSelector)
    ? LEARN_MORE_ON_AUTO_EARN_CA_URL
    : LEARN_MORE_ON_AUTO_EARN_URL;
  return (
    <InfoSheet
      actions={[
        {
          text: t(`AUTOEARN.PANEL.${state === 'OFF' ? 'TURN_ON' : 'SETTINGS'}`),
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
