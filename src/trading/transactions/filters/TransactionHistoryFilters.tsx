/*
 * Shows a row of chips for type, asset and period, each opening its own chooser. The applied
 * filters are read from useTransactionsV2Filters, and changes leave through onApplyFilters; the
 * only local state is which bottom sheet is open. Types are kept as backend categories, so they
 * are turned into groups for display and back into categories when applied.
 */
import { ChevronDownSmall } from '@frontend/design-system-icons';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName } from '@frontend/formatting-core';
import { type TransactionsV2Filters, useTransactionsV2Filters } from '@frontend/portfolio-sdk';
import { useState } from 'react';
import { toCallbackParam, useRootNavigation } from '../../../base/navigation';
import { categoriesOf, groupsOf } from './categories';
import { PeriodFilterPanel, TypeFilterPanel } from './panels';
import { useTranslation } from './texts';

export interface TransactionHistoryFiltersProps {
  /**
   * Gets only the filter that changed, for example just dateOption, so the receiver has to merge
   * it with the rest.
   */
  onApplyFilters: (changes: Partial<TransactionsV2Filters>) => void;
  includeAssetFilter?: boolean;
}

/** Shows the filter's name until something is chosen, and then the choice. */
const Chip = ({
  name,
  choice,
  onPress,
}: {
  name: string;
  choice?: string;
  onPress: () => void;
}) => (
  <Button
    accessibilityLabel={choice ? `${name}: ${choice}` : name}
    emphasis="medium"
    iconEnd={ChevronDownSmall}
    onPress={onPress}
    size="sm"
    text={choice ?? name}
    tone={choice ? 'brand' : 'neutral'}
  />
);

export function TransactionHistoryFilters({
  onApplyFilters,
  includeAssetFilter = false,
}: TransactionHistoryFiltersProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { assets, categories, dateOption } = useTransactionsV2Filters().filters;
  // One value for both sheets, so they cannot be open together.
  const [panel, setPanel] = useState<'type' | 'period'>();
  const close = () => setPanel(undefined);
  // Chips count groups, not categories: earn and legacy_staking together are the single group earn
  // and show its name rather than a count of 2.
  const groups = groupsOf(categories);

  // Two or more groups show a count, one shows its name, and none gives undefined, which makes the
  // chip fall back to the filter's name.
  const chosenTypes =
    groups.length > 1
      ? t('TRANSACTIONS.FILTERS.TYPES', { count: groups.length })
      : groups[0] && t(`TRANSACTIONS.FILTERS.TYPE.${groups[0]}`);
  const chosenAssets =
    assets.length > 1
      ? t('TRANSACTIONS.FILTERS.ASSETS', { count: assets.length })
      : assets[0] && getCommonAssetName(assets[0].asset);
  // 'all' means no limit on dates, so the chip looks unchosen.
  const chosenPeriod =
    dateOption === 'all' ? undefined : t(`TRANSACTIONS.FILTERS.PERIOD.${dateOption}`);
  // The asset chooser is a route, not a sheet, so the callback has to travel as a navigation
  // param; AssetFilterPanelView unwraps it with callbackOf.
  const chooseAssets = () =>
    navigation.navigate('AssetFilterPanel', {
      selected: assets,
      onApply: toCallbackParam((chosen) => onApplyFilters({ assets: chosen })),
    });

  // A sheet is mounted only while panel names it. Each opening therefore starts again from the
  // applied filters, and onDismiss has to clear panel for that to work.
  return (
    <Layout gap={3} horizontal spacingHorizontal={5} wrap>
      <Chip
        choice={chosenTypes}
        name={t('TRANSACTIONS.FILTERS.TYPE')}
        onPress={() => setPanel('type')}
      />
      {includeAssetFilter && (
        <Chip choice={chosenAssets} name={t('TRANSACTIONS.FILTERS.ASSET')} onPress={chooseAssets} />
      )}
      <Chip
        choice={chosenPeriod}
        name={t('TRANSACTIONS.FILTERS.PERIOD')}
        onPress={() => setPanel('period')}
      />
      {panel === 'type' && (
        <TypeFilterPanel
          applied={groups}
          onApply={(chosen) => onApplyFilters({ categories: categoriesOf(chosen) })}
          onDismiss={close}
        />
      )}
      {panel === 'period' && (
        <PeriodFilterPanel
          applied={dateOption}
          onApply={(chosen) => onApplyFilters({ dateOption: chosen })}
          onDismiss={close}
        />
      )}
    </Layout>
  );
}
