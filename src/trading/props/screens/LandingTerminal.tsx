/*
 * Draws a made-up challenge account for the landing page, with parts that enter one after another.
 * The figures are constants and nothing is fetched or can be pressed, so the whole picture is
 * hidden from screen readers. LandingTerminal times the frame, label, bar and heading; each
 * Position then works out its own delay from its place in the list.
 */
import { ColorThemeProvider, Foundation, useIsDense } from '@frontend/design-system-core';
import { Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { changeTrend, TradeListAssetIcon } from '../../../markets/markets';
import { PropChallengePnlBar } from '../PnlBar/PropChallengePnlBar';
import { introTexts } from './introTexts';
import { ShimmerText } from './ShimmerText';
import { useEntrance } from './useEntrance';

/**
 * The words come from the intro's own texts, so keys used here have to exist there.
 */
const { useTranslation } = introTexts;

/** An example, in US dollars. */
const EXAMPLE = { value: 10_526, pnl: 526, maxLoss: 600, target: 800 };
/**
 * The profits add up to the one in EXAMPLE: 218 + 264 + 44 = 526, which is also what its value has
 * above 10,000. Change them together, or the picture contradicts itself.
 */
const POSITIONS = [
  { asset: 'BTC', value: 1418, pnl: 218 },
  { asset: 'ETH', value: 1164, pnl: 264 },
  { asset: 'SOL', value: 744, pnl: 44 },
];
/**
 * Later than the last delay in LandingTerminal, 750, so that the rows follow their heading.
 */
const FIRST_POSITION_AT = 900;
const STAGGER = 120;

function Position({ asset, value, pnl, place }: (typeof POSITIONS)[number] & { place: number }) {
  // The places 0, 1 and 2 start at 900, 1020 and 1140.
  const entrance = useEntrance({ delay: FIRST_POSITION_AT + place * STAGGER, rise: 16 });
  const format = useAssetFormatter('USD', { decimals: 0 });
  const formatChange = useAssetFormatter('USD', { decimals: 0, sign: 'exceptZero' });
  return (
    <Animated.View style={entrance}>
      <ListItem
        icon={<TradeListAssetIcon asset={asset} assetClass="external_pair" />}
        verticalPaddingSize="sm"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{asset}</ListItem.LeftPrimaryLabel>
        </ListItem.Left>
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{format(value)}</ListItem.RightPrimaryLabel>
          <ListItem.SecondaryLabel tone={changeTrend(pnl)}>
            {formatChange(pnl)}
          </ListItem.SecondaryLabel>
        </ListItem.Right>
      </ListItem>
    </Animated.View>
  );
}

/** A picture of a challenge account, built up before the customer's eyes. */
export function LandingTerminal() {
  const { t } = useTranslation();
  // The frame starts first, since the other parts are inside it and would be tilted along with it.
  const terminal = useEntrance({ delay: 0, tilt: 32 });
  const label = useEntrance({ delay: 300 });
  const bar = useEntrance({ delay: 500 });
  const balancesHeader = useEntrance({ delay: 750, rise: 12 });
  const format = useAssetFormatter('USD', { decimals: 0 });
  // In a low window, the picture leaves room for the words below it.
  const positions = useIsDense() ? POSITIONS.slice(0, 1) : POSITIONS;
  // The theme is set here so that texts and bar keep their dark colours on the black background,
  // whatever theme the app has.
  return (
    <ColorThemeProvider theme="trade-dark">
      <Animated.View aria-hidden style={[styles.terminal, terminal]}>
        <Animated.View style={label}>
          <ShimmerText tone="brand" type="label2" width={160}>
            {t('PROPS.ACCOUNT.STATE.in_evaluation')}
          </ShimmerText>
        </Animated.View>
        <Animated.View style={bar}>
          <Layout gap={4}>
            <Text type="heading2">{format(EXAMPLE.value)}</Text>
            <PropChallengePnlBar
              current={EXAMPLE.pnl}
              maxLoss={EXAMPLE.maxLoss}
              profitTarget={EXAMPLE.target}
            />
          </Layout>
        </Animated.View>
        <Animated.View style={balancesHeader}>
          <Text tone="neutral" type="label2">
            {t('PROPS.LANDING.BALANCES')}
          </Text>
        </Animated.View>
        {positions.map((position, place) => (
          <Position key={position.asset} {...position} place={place} />
        ))}
      </Animated.View>
    </ColorThemeProvider>
  );
}

const { borderRadius, color, spacing } = Foundation;

/**
 * Made once when the module loads, outside the theme above, so the background is a fixed black and
 * not a themed colour.
 */
const styles = StyleSheet.create({
  terminal: {
    gap: spacing[4],
    padding: spacing[6],
    borderRadius: borderRadius[6],
    backgroundColor: color.black.pure,
  },
});
