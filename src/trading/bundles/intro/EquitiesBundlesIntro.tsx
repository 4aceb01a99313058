/*
 * Shows three points about bundles of stocks with recommended bundles beneath them, and goes on to
 * the buy on confirming. The recommendations handle their own loading, failure and emptiness, so
 * the confirm button doesn't depend on them. Pressing a recommended bundle opens its page instead
 * and marks nothing as seen. The empty state is exported and takes only margins and an error
 * switch, so it can be shown without this screen.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Building, Clock, Shield } from '@frontend/design-system-icons';
import { Bundles } from '@frontend/design-system-mobile-illustrations';
import { Illustration, Layout, QueryState, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import {
  AssetRow,
  setHasSeenBundlesIntro,
  setHasSeenEquitiesBundlesIntro,
} from '../../../markets/markets';
import { Section } from '../../assetView';

import { useTranslation } from '../texts';
import { useRecommendedBundles } from '../useRecommendedBundles';
import { useGoOnToBuy } from './useGoOnToBuy';

/**
 * Keyed by the bullet numbers that also build the translation keys, so the icon and the text of a
 * point stay together.
 */
const ICONS = { 1: Building, 2: Clock, 3: Shield } as const;
const PICTURE_WIDTH = 96;

export function RecommendedEquitiesBundlesEmptyState({
  isError = false,
  ...margins
}: Pick<SpacingProps, 'spacingHorizontal' | 'spacingTop'> & { isError?: boolean }) {
  const { t } = useTranslation();
  // `as const` keeps this a union of two literals, so the keys stay typed: with `isError` the
  // title's key ends in 'ERROR.TITLE', otherwise in 'EMPTY.TITLE'.
  const prefix = `EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.${isError ? 'ERROR' : 'EMPTY'}` as const;
  return (
    <Layout align="center" gap={2} {...margins}>
      <Illustration source={Bundles} width={PICTURE_WIDTH} />
      <Text textAlign="center" type="label1">
        {t(`${prefix}.TITLE`)}
      </Text>
      <Text textAlign="center" tone="neutral" type="body2">
        {t(`${prefix}.SUBTITLE`)}
      </Text>
    </Layout>
  );
}

function RecommendedBundles() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const query = useRecommendedBundles();
  // A paused query, as when TanStack Query finds the device offline, neither fails nor finishes,
  // so it counts as failed here. Data from an earlier fetch wins over both, so the old list stays
  // when a refresh fails. While a first request is running, neither this nor the empty case
  // applies and `QueryState` takes over.
  const hasFailed = !query.data && (query.isError || query.isPaused);
  return (
    <Section testID="RecommendedBundles" title={t('BUNDLES.INTRO.STOCKS.RECOMMENDED')}>
      {hasFailed || query.data?.bundles.length === 0 ? (
        <RecommendedEquitiesBundlesEmptyState isError={hasFailed} spacingTop={2} />
      ) : (
        <QueryState name="Recommended bundles" query={query}>
          {({ bundles }) =>
            bundles.map(({ asset }) => (
              <AssetRow
                key={asset}
                asset={{ asset, asset_class: 'bundle' }}
                onPress={() => navigation.push('Asset', { assetName: asset, assetClass: 'bundle' })}
                right={null}
                spacingHorizontal={0}
              />
            ))
          }
        </QueryState>
      )}
    </Section>
  );
}

/**
 * The general mark is set too, so confirming here also counts as having seen the intro to bundles
 * as such.
 */
function markAsSeen() {
  setHasSeenEquitiesBundlesIntro();
  setHasSeenBundlesIntro();
}

/** Before the first buy of a bundle of stocks. */
export function EquitiesBundlesIntro() {
  const { t } = useTranslation();
  const params = useRouteParams<'EquitiesBundlesIntro'>();
  return (
    <IntroScreen
      body={t('BUNDLES.INTRO.STOCKS.TEXT')}
      confirmText={t('CRYPTO_BUNDLES.INTRO.CONTINUE')}
      illustration={Bundles}
      onConfirm={useGoOnToBuy(params, markAsSeen)}
      points={([1, 2, 3] as const).map((number) => ({
        icon: ICONS[number],
        heading: t(`BUNDLES.INTRO.STOCKS.BULLET_${number}.TITLE`),
        body: t(`BUNDLES.INTRO.STOCKS.BULLET_${number}.TEXT`),
      }))}
      testID="EquitiesBundlesIntro"
      title={t('BUNDLES.INTRO.STOCKS.TITLE')}
    >
      <RecommendedBundles />
    </IntroScreen>
  );
}
