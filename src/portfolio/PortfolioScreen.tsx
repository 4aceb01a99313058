/*
 * Puts the portfolio together as one list: notices and summary as its header, then sections with
 * their holdings, or a placeholder when there are none. The holdings hook delivers the data, which
 * is grouped into sections and flattened into rows according to what is folded. The stored
 * visibility preference is read here and handed down, so the summary, the section headers and the
 * rows hide their amounts together.
 */
import { quoteSelector } from '@frontend/app-core';
import { Eye, EyeOff } from '@frontend/design-system-icons';
import { IconButton, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { balancesVisibilitySelector, setBalancesVisible } from '../store/reducers/preferences';
import { BalanceRow } from './balances/BalanceRow';
import { BalancesListLoader } from './balances/BalancesListLoader';
import { useCollapsedSections } from './balances/collapsedSections';
import { toSections } from './balances/holdings';
import { keyOfListItem, toListItems } from './balances/listItems';
import { SectionHeader } from './balances/SectionHeader';
import { usePortfolioHoldings } from './balances/usePortfolioHoldings';
import { useRefreshPortfolioData } from './balances/useRefreshPortfolioData';
import { GlobalNotifications } from './notices/GlobalNotifications';
import { useDexPortfolioDegradedNotification, useOutdatedNotification } from './notices/notices';
import { PortfolioEmpty, PortfolioError } from './PortfolioPlaceholders';
import { PortfolioSummary } from './PortfolioSummary';

/**
 * Writes the preference that the screen below reads. The icon shows the present state, while the
 * label names what a press will do.
 */
function BalancesVisibilityButton() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isVisible = useSelector(balancesVisibilitySelector);
  return (
    <IconButton
      icon={isVisible ? Eye : EyeOff}
      accessibilityLabel={t(isVisible ? 'PORTFOLIO.HIDE_BALANCES' : 'PORTFOLIO.SHOW_BALANCES')}
      onPress={() => dispatch(setBalancesVisible(!isVisible))}
    />
  );
}

export function PortfolioScreen() {
  const balancesHidden = !useSelector(balancesVisibilitySelector);
  const { holdings, balance, currency, isError, isFetching, refetch } = usePortfolioHoldings();
  const collapsed = useCollapsedSections();
  const { onRefresh } = useRefreshPortfolioData();
  // Kept apart from `isFetching`, which also turns true on the regular polls; the pull indicator
  // would then appear without a pull.
  const [isPulled, setIsPulled] = useState(false);
  const quote = useSelector(quoteSelector);
  // `||` passes over an empty currency too, where `??` would keep it.
  const quoteAsset = currency || quote;

  // An error with a balance still at hand means that older figures stay on screen, so a notice
  // says so instead of the error placeholder.
  const notices = [
    useOutdatedNotification(isError && balance !== undefined),
    useDexPortfolioDegradedNotification(),
  ];

  async function refresh() {
    setIsPulled(true);
    // Not awaited: the indicator waits for the holdings alone. `cancelRefetch: false` lets the
    // next call join a request already under way instead of starting it anew.
    onRefresh();
    await refetch({ cancelRefetch: false });
    setIsPulled(false);
  }

  // Only a failure with no earlier data counts as missing. The summary is then left out, since it
  // would have nothing to show but a loading state.
  const isMissing = isError && balance === undefined;
  const summary = !isMissing && (
    <PortfolioSummary
      balance={balance}
      holdings={holdings}
      quoteAsset={quoteAsset}
      balancesHidden={balancesHidden}
    />
  );
  // Used only when the list has no rows. Folding everything does not lead here, because the
  // section headers remain. Once loaded, an empty portfolio has the balance '0', not undefined,
  // and so gets the empty message and not the loader.
  const placeholder = () => {
    if (isMissing) return <PortfolioError isRetrying={isFetching} onRetry={() => void refetch()} />;
    return balance === undefined ? <BalancesListLoader /> : <PortfolioEmpty />;
  };

  return (
    <Screen
      header={<Screen.NavBar headerRight={<BalancesVisibilityButton />} />}
      scrollable
      testID="PortfolioScreen"
    >
      <Screen.FlashList
        data={toListItems(toSections(holdings), collapsed)}
        getItemType={({ kind }) => kind}
        keyExtractor={keyOfListItem}
        renderItem={({ item }) =>
          item.kind === 'section' ? (
            <SectionHeader item={item} balancesHidden={balancesHidden} quoteAsset={quoteAsset} />
          ) : (
            <BalanceRow item={item} balancesHidden={balancesHidden} quoteAsset={quoteAsset} />
          )
        }
        ListHeaderComponent={
          <>
            <GlobalNotifications
              additionalNotifications={notices}
              spacingHorizontal={5}
              spacingBottom={4}
            />
            {summary}
          </>
        }
        ListEmptyComponent={placeholder()}
        refreshing={isPulled}
        onRefresh={refresh}
      />
    </Screen>
  );
}
