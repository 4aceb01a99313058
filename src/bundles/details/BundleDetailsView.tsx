import { QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { FloatingButtonsFooter } from '../../assetView/footer/FloatingButtonsFooter';
import { AssetHeader } from '../../assetView/header/AssetHeader';
import { Section } from '../../assetView/sections/Section';
import { AssetRow, useAssetWithData } from '../../markets';
import { useRootNavigation } from '../../navigation';
import { useTranslation } from './texts';

export function BundleDetailsView({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatPercent = usePercentFormatter({ decimals: 'narrow' });
  const variant = useSelector(isAuthenticatedSelector) ? 'dynamic' : 'unauthenticated';
  const reference = { asset: symbol, asset_class: 'bundle' };
  const { asset, isSuccess, ...query } = useAssetWithData(reference);
  const bundle = asset?.kind === 'bundle' ? asset : undefined;
  return (
    <Screen
      footer={bundle && <FloatingButtonsFooter {...{ bundle, variant }} asset={reference} />}
      header={<AssetHeader asset={reference} />}
      scrollable
      spacingHorizontal={5}
      spacingTop={3}
    >
      <Screen.ScrollView>
        <QueryState
          empty={{ body: t('BUNDLES_V2.DETAILS.NOT_FOUND') }}
          name="Bundle"
          query={{ ...query, data: bundle?.data.allocations ?? (isSuccess ? [] : undefined) }}
        >
          {(allocations) => (
            <Section title={t('BUNDLES_V2.DETAILS.ALLOCATION')}>
              {allocations.map(
                ({ asset: { asset: assetName, asset_class: assetClass }, weight }) => (
                  <AssetRow
                    key={assetName}
                    asset={{ asset: assetName, asset_class: assetClass }}
                    spacingHorizontal={0}
                    subtitle={formatPercent(Number(weight) / 100)}
                    onPress={() => navigation.push('Asset', { assetName, assetClass })}
                  />
                ),
              )}
            </Section>
          )}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
