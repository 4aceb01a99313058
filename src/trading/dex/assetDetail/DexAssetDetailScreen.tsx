/*
 * Puts together the page of one on-chain token: name on top, price chart, three tabs, and trade
 * buttons at the foot. The screen loads the token by the id from the route and passes it down,
 * while the header icon, hero and buttons fetch what else they need by the same id. Whether the
 * token is undefined, null or present decides which parts appear. The selected tab is kept here,
 * and the heights measured from the footer and the tab go to the tabbed body.
 */
import {
  Button,
  Divider,
  ErrorBoundary,
  Layout,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type DexToken,
  useDexQuotedTokenById,
  useDexTokenHeldBalance,
} from '@frontend/dex-trading';
import { useStoredValue } from '@frontend/storage';
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { hasDexWallet, useDexQuoteAsset } from '../../../markets/balances';
import { useIsDexEnabled } from '../../../markets/markets';
import {
  FooterButtons,
  Section,
  TAB_CONFIG,
  TabbedBody,
  TabFrame,
  type TabId,
  useTabContentHeight,
} from '../../assetView';

import { DexTokenIcon } from '../DexTokenIcon';
import { useTranslation } from '../texts';
import { DexHeroSection } from './DexHeroSection';
import { DexHolding } from './DexHolding';
import { DexOrdersList } from './DexOrdersList';
import { DexTokenSecurity, DexTokenStats } from './DexStats';
import { RecentDexTransactions } from './DexTransactions';
import { useOpenDexTrade } from './useOpenDexTrade';

/**
 * An undefined token is still awaited and shows a skeleton; null means there is none, so the name
 * just stays empty. The way back is there in each of these cases.
 */
function Header({ tokenId, token }: { tokenId: string; token: DexToken | null | undefined }) {
  const navigation = useRootNavigation();
  return (
    <Screen.NavBar
      headerCenter={
        <Layout align="center" gap={3} horizontal justify="center" shrink>
          <DexTokenIcon size={24} tokenId={tokenId} />
          <Text
            accessibilityRole="header"
            aria-level={1}
            flexShrink={1}
            numberOfLines={1}
            skeleton={token === undefined}
            type="label1"
          >
            {token?.name}
          </Text>
        </Layout>
      }
      onBack={navigation.goBack}
    />
  );
}

function TradeButtons({ tokenId }: { tokenId: string }) {
  const { t } = useTranslation();
  const [hasWallet] = useStoredValue(hasDexWallet);
  // Without a wallet the balance is not asked for, so the data has nothing to say of a holding and
  // the sell button stays away.
  const isHeld = useDexTokenHeldBalance(tokenId, { enabled: hasWallet }).data;
  const { buy, sell } = useOpenDexTrade(tokenId);
  const shared = { size: 'xxl', tone: 'brand' } as const;
  // For a token that is not held the second entry is falsy; the filter removes it, so
  // FooterButtons gets the buy button alone.
  return (
    <FooterButtons
      buttons={[
        <Button key="buy" {...shared} onPress={buy} text={t('DEX.ASSET_DETAIL.BUY')} />,
        isHeld && (
          <Button
            key="sell"
            {...shared}
            emphasis="medium"
            onPress={sell}
            text={t('DEX.ASSET_DETAIL.SELL')}
          />
        ),
      ].filter(Boolean)}
    />
  );
}

function Overview({ token }: { token: DexToken }) {
  const { t } = useTranslation();
  // The keys do double duty, as React keys and in the names of the error boundaries, so they must
  // stay unique. Their order here is the order on the screen.
  const sections = {
    Holding: <DexHolding token={token} />,
    Stats: <DexTokenStats token={token} />,
    Security: <DexTokenSecurity token={token} />,
    Description: (
      <Section title={t('DEX.ASSET_DETAIL.ABOUT', { name: token.name })}>
        <Text spacingBottom={2} tone="neutral" type="body2">
          {token.description}
        </Text>
      </Section>
    ),
  };
  // Each section has a boundary of its own, so one that throws while rendering leaves the others
  // standing.
  return Object.entries(sections).map(([name, section]) => (
    <ErrorBoundary key={name} name={`On-chain ${name}`}>
      {section}
    </ErrorBoundary>
  ));
}

/** One token: its price, what is known of it, and what the customer has done with it. */
export function DexAssetDetailScreen() {
  const { t } = useTranslation();
  // The route may name the tab to open with, such as orders; otherwise it is the overview.
  const { tokenId, tab: firstTab = 'overview' } = useRouteParams<'DexAsset'>();
  const quoteAsset = useDexQuoteAsset();
  // The same switch and quote asset go to the hero below, so the price there is asked for under
  // the same conditions as the token here.
  const enabled = useIsDexEnabled();
  const query = useDexQuotedTokenById(tokenId, { quoteAsset, enabled });
  // Three cases follow from this value: undefined while there is no answer, null for a token that
  // was not found, and the token itself. The code below tells the first two apart, so they must
  // not be merged into one.
  const token = query.data?.token;
  // The route's tab is only the starting value; a later change of the parameter does not move the
  // selection.
  const [tab, setTab] = useState<TabId>(firstTab);
  // This needs the layout callbacks of both the footer and the tab frame, which are attached
  // below; dropping either would leave it without that measurement.
  const heights = useTabContentHeight({ tab });
  const list = useRef<ScrollView>(null);
  // The buttons and tabs wait for a token, as there is nothing to trade or list before. The hero
  // needs only the id, so it shows while the token loads and goes away only for null, leaving the
  // not-found text by itself. Just the selected tab's content is mounted, so the lists of orders
  // and activity are not rendered until chosen.
  return (
    <Screen
      footer={
        token && (
          <View onLayout={heights.onFooterLayout}>
            <TradeButtons tokenId={tokenId} />
          </View>
        )
      }
      header={<Header token={token} tokenId={tokenId} />}
      scrollable
      testID="DexAssetScreen"
    >
      <TabbedBody
        heights={heights}
        listRef={list}
        onTabSelect={setTab}
        selectedTab={tab}
        top={
          token !== null && (
            <Layout gap={5} spacingBottom={4} spacingTop={3}>
              <ErrorBoundary name="On-chain price">
                <DexHeroSection enabled={enabled} quoteAsset={quoteAsset} tokenId={tokenId} />
              </ErrorBoundary>
              <Divider />
            </Layout>
          )
        }
        visibleTabs={token ? TAB_CONFIG : []}
      >
        <TabFrame id={tab} onLayout={heights.onTabLayout}>
          <QueryState
            empty={{
              title: t('DEX.ASSET_DETAIL.NOT_FOUND.TITLE'),
              body: t('DEX.ASSET_DETAIL.NOT_FOUND.BODY'),
            }}
            name="On-chain token"
            query={{ ...query, data: token }}
          >
            {(found) =>
              found && (
                <>
                  {tab === 'overview' && <Overview token={found} />}
                  {tab === 'orders' && <DexOrdersList symbol={found.symbol} tokenId={tokenId} />}
                  {tab === 'activity' && (
                    <RecentDexTransactions symbol={found.symbol} tokenId={tokenId} />
                  )}
                </>
              )
            }
          </QueryState>
        </TabFrame>
      </TabbedBody>
    </Screen>
  );
}
