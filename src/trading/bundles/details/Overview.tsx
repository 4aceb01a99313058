/*
 * Lays out the body of a bundle's page from the reference bundle and, where there is one, the
 * customer's holding in it. `Overview` decides once whether anything is held: that choice adds the
 * value with its unbundle link, and picks between the allocation with a balance/drift switch and
 * the plain list of targets. Both lists get their rows from `toAllocationRows`, so assets are
 * matched the same way in each. The leave-out row is for authenticated customers only, and the
 * author appears once the CMS content names one.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Card,
  IconButton,
  Layout,
  ListItem,
  SegmentedControl,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useQuoteAssetFormatter } from '@frontend/formatting-core';
import { openInAppBrowser } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { getAssetKey } from '@frontend/trading-utils';
import type { ReferenceBundle, UserBundle } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { useGetUserAssetBlacklist } from '../../../base/operations';
import { useGetCmsBundle } from '../../../markets/markets';
import { AboutAsset, Section } from '../../assetView';

import {
  AssetBalancesListItem,
  AutoRebalanceAllocationListItem,
  DefaultAssetAllocationListItem,
} from '../allocationRows';
import { Author } from '../influencer/Author';
import { Trans, useTranslation } from '../texts';
import { toAllocationRows } from './allocationRows';

function Holding({ held }: { held: UserBundle }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useQuoteAssetFormatter({ isOwn: true });
  // `UnbundleView` takes just the bundle's symbol and a numeric amount, so the total is converted
  // here, while the text below formats the value as it came.
  const unbundle = () =>
    navigation.navigate('UnbundleView', {
      userBundle: { asset: held.asset },
      amount: Number(held.total_value),
    });
  return (
    <Section
      action={<TextLink onPress={unbundle} text={t('BUNDLES.BALANCE.ACTIONS.UNBUNDLE')} />}
      title={t('BUNDLES.BALANCE.TITLE')}
    >
      <Text testID="BundleValue" type="heading3">
        {format(held.total_value)}
      </Text>
    </Section>
  );
}

function AllocationHint() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Layout align="center" gap={1} horizontal>
      <Text tone="neutral" type="body3">
        {t('BUNDLES_V2.DETAILS.ALLOCATION_HINT')}
      </Text>
      <IconButton
        accessibilityLabel={t('BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER')}
        emphasis="low"
        icon={InfoCircle}
        onPress={() => navigation.navigate('BundleTargetAllocationsBottomSheet')}
        size="xs"
      />
    </Layout>
  );
}

type Figure = 'balance' | 'drift';

/** A holder sees what each asset is worth, or how far it is from its target. */
function HeldAllocation({ bundle, held }: { bundle: ReferenceBundle; held: UserBundle }) {
  const { t } = useTranslation();
  // Kept in this component alone, so the switch starts at balance whenever the section is mounted
  // anew.
  const [figure, setFigure] = useState<Figure>('balance');
  return (
    <Section
      action={<AllocationHint />}
      testID="BundleAllocation"
      title={t('BUNDLES_V2.DETAILS.ALLOCATION')}
    >
      <SegmentedControl
        accessibilityLabel={t('BUNDLES_V2.DETAILS.ALLOCATION')}
        emphasis="high"
        items={[
          { id: 'balance', label: t('BUNDLES_V2.DETAILS.ALLOCATION.BALANCE') },
          { id: 'drift', label: t('BUNDLES_V2.DETAILS.ALLOCATION.DRIFT') },
        ]}
        onChange={setFigure}
        size="sm"
        spacingBottom={2}
        value={figure}
      />
      {toAllocationRows(bundle, held).map(({ asset, weight, holding, actualWeight }) => {
        // `weight` is a percentage and `actualWeight` already a fraction of the total, so the
        // target is divided by 100 to put both on one scale: a target of 25 becomes 0.25, which an
        // asset worth 50 in a holding of 200 meets exactly.
        const weights = { asset, targetWeight: weight / 100, actualWeight };
        // A listed asset that isn't held has no `holding`: its value falls back to '0' and its
        // balance stays undefined.
        return figure === 'drift' ? (
          <AutoRebalanceAllocationListItem key={getAssetKey(asset)} {...weights} />
        ) : (
          <AssetBalancesListItem
            key={getAssetKey(asset)}
            {...weights}
            assetBalance={holding?.balance}
            preferredCurrencyBalance={holding?.value ?? '0'}
          />
        );
      })}
    </Section>
  );
}

/**
 * Lists the targets alone. With no holding passed, `toAllocationRows` gives each row an
 * `actualWeight` of 0, which is left unread, and `weight` goes on as a percentage, not as the
 * fraction the held rows take. An empty bundle shows no section; `HeldAllocation` needs no such
 * check, since it is only rendered with at least one holding, which yields a row.
 */
function Allocation({ bundle }: { bundle: ReferenceBundle }) {
  const { t } = useTranslation();
  if (bundle.allocations.length === 0) return null;
  return (
    <Section testID="BundleAllocation" title={t('BUNDLES_V2.DETAILS.ALLOCATION')}>
      {toAllocationRows(bundle, undefined).map(({ asset, weight }) => (
        <DefaultAssetAllocationListItem key={getAssetKey(asset)} asset={asset} weight={weight} />
      ))}
    </Section>
  );
}

function LeaveOutRow() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Until the list has loaded this is empty, and the text is asked for without a context, as for a
  // customer who leaves nothing out. With BTC and ETH it gets 'BTC, ETH' and the context 'some',
  // by which i18next picks another variant of the text.
  const assets = useGetUserAssetBlacklist().data?.assets ?? [];
  return (
    <Card paddingSize="none">
      <ListItem
        onPress={() => navigation.navigate('Search', { variant: 'bundleAssetsBlacklist' })}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{t('BUNDLES.LEAVE_OUT.TITLE')}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>
            {t('BUNDLES.LEAVE_OUT.BODY', {
              assets: assets.join(', '),
              context: assets.length > 0 ? 'some' : undefined,
            })}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}

function BundlePastPerformanceDisclaimer() {
  return (
    <Text
      accessibilityRole="link"
      onPress={() => void openInAppBrowser('gbDisclaimerPastPerformance')}
      textAlign="center"
      tone="neutral"
      type="body4"
    >
      <Trans
        components={{ Link: <Text textDecorationLine="underline" tone="neutral" type="body4" /> }}
        i18nKey="BUNDLES_V2.DETAILS.PAST_PERFORMANCE_DISCLAIMER"
      />
    </Text>
  );
}

export function Overview({
  bundle,
  held,
}: {
  bundle: ReferenceBundle;
  held: UserBundle | undefined;
}) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // `LeaveOutRow` starts the blacklist query when it mounts, so leaving the row out for visitors
  // also spares that request.
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { data: content } = useGetCmsBundle({ symbol: bundle.asset });
  // A holding record with an empty `holdings` list counts as not held, so such a customer gets the
  // plain targets and no unbundle link.
  const holding = held?.holdings.length ? held : undefined;
  return (
    <>
      {holding && <Holding held={holding} />}
      {holding ? <HeldAllocation bundle={bundle} held={holding} /> : <Allocation bundle={bundle} />}
      {isAuthenticated && <LeaveOutRow />}
      <AboutAsset asset={{ asset: bundle.asset, asset_class: 'bundle' }} />
      {content?.influencer && <Author author={content.influencer} />}
      <TextLink
        onPress={() => navigation.navigate('BundleDetailsRiskSheet')}
        text={t('BUNDLES_V2.DETAILS.RISK')}
      />
      <BundlePastPerformanceDisclaimer />
    </>
  );
}
