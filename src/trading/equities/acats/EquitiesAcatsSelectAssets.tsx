/*
 * Lets the customer search for the stocks to move, or move the whole account by picking none.
 * Picks live in local state, apart from the search results, so they outlast a change of the search
 * term. Continue writes them to equitiesAcatsState$ and chooses the next step: the numbers of
 * shares if something is picked, otherwise straight to the review.
 */
import { Search } from '@frontend/design-system-icons';
import {
  Actions,
  Checkbox,
  CircleIcon,
  FailureMessage,
  KeyboardAwareScreen,
  Layout,
  MainAction,
  SearchInput,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type AcatsAsset, equitiesAcatsState$ } from '@frontend/equities-acats';
import type { EquityEntry } from '@frontend/trade-foundation';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { AssetRow, useEquitiesSearch } from '../../../markets/markets';
import { SearchList } from '../../../markets/search';

import { StepHeader } from './StepHeader';
import { useTranslation } from './texts';

/**
 * The name falls back from the full one to the short one and then to the asset code, so later
 * steps have something to show.
 */
const toAcatsAsset = ({ asset, data, subclass }: EquityEntry): AcatsAsset => ({
  asset,
  name: data.name ?? data.short_name ?? asset,
  subclass,
});

function NothingFound() {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={4} spacingVertical={10}>
      <CircleIcon emphasis="low" icon={Search} tone="neutral" />
      <Text tone="neutral">{t('EQUITIES.ACATS.NOSEARCHRESULTS')}</Text>
    </Layout>
  );
}

export function EquitiesAcatsSelectAssets() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  const [term, setTerm] = useState('');
  // Read once, when the screen mounts, to restore earlier picks. The numbers of shares are left
  // out here because goOn takes them from the shared state.
  const [picked, setPicked] = useState<AcatsAsset[]>(() =>
    (equitiesAcatsState$.peek().assets ?? []).map(({ asset, name, subclass }) => ({
      asset,
      name,
      subclass,
    })),
  );
  const search = useEquitiesSearch({ searchTerm: term });
  const count = picked.length;

  // Compares by asset code, since a search gives other objects than the ones kept in picked.
  const isPicked = (entry: EquityEntry) => picked.some(({ asset }) => asset === entry.asset);

  // Removes the entry first and then looks at whether that changed anything. With A and B picked,
  // toggling B leaves one of two, so the shorter list is the result; toggling C leaves two of two,
  // so C is appended.
  const toggle = (entry: EquityEntry) =>
    setPicked((old) => {
      const rest = old.filter(({ asset }) => asset !== entry.asset);
      return rest.length < old.length ? rest : [...old, toAcatsAsset(entry)];
    });

  // Carries over the shares entered on an earlier visit. If ALDV had 12 and another stock is
  // added, ALDV keeps 12 and the new one starts without a number. The old assets must be read
  // before the set below replaces them. A stock unticked and ticked again before Continue also
  // keeps its number, as the shared state is untouched until then.
  function goOn() {
    const earlier = equitiesAcatsState$.peek().assets;
    const withShares = picked.map((one) => ({
      ...one,
      shares: earlier?.find(({ asset }) => asset === one.asset)?.shares,
    }));
    // No picks are stored as undefined and not as an empty list, because the review reads a
    // missing list as the whole account.
    equitiesAcatsState$.assets.set(count > 0 ? withShares : undefined);
    navigation.navigate(count > 0 ? 'EquitiesAcatsShares' : 'EquitiesAcatsReview');
  }

  // Typing counts as loading, so the message for no results doesn't show for a term whose search
  // has yet to run. A failed search offers a retry in place of that message.
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <MainAction
            onPress={goOn}
            text={
              count > 0
                ? t('EQUITIES.ACATS.ASSETS.SOME', { count })
                : t('EQUITIES.ACATS.ASSETS.ALL')
            }
          />
        </Actions>
      }
      header={<StepHeader step={3} />}
      scrollable
      testID="EquitiesAcatsSelectAssets"
    >
      <SearchList
        data={search.flattenedPages}
        emptyComponent={
          search.isError ? (
            <FailureMessage onRetry={() => void search.refetch()} />
          ) : (
            <NothingFound />
          )
        }
        header={
          <Layout gap={4} spacingBottom={3} spacingTop={4}>
            <Layout gap={2}>
              <Text accessibilityRole="header" type="editorial4">
                {t('EQUITIES.ACATS.ASSETS.TITLE')}
              </Text>
              <Text tone="neutral">{t('EQUITIES.ACATS.ASSETS.BODY')}</Text>
            </Layout>
            <SearchInput
              onChange={setTerm}
              placeholder={t('EQUITIES.ACATS.ASSETS.SEARCH')}
              value={term}
            />
          </Layout>
        }
        isLoading={search.isPending || search.isTyping}
        keyExtractor={({ asset }) => asset}
        onEndReached={search.fetchMore}
        renderItem={({ item }) => (
          <AssetRow
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isPicked(item) }}
            asset={item}
            name={item.data.name}
            onPress={() => toggle(item)}
            right={<Checkbox selected={isPicked(item)} />}
            subtitle={item.asset}
          />
        )}
      />
    </KeyboardAwareScreen>
  );
}
