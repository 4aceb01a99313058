/*
 * Draws one trading day as a coloured bar with a legend below it. Both parts take their sessions
 * from `sessionsOf`, so names, colours and order agree. The `mode` changes only the last session,
 * which is either overnight trading or closed.
 */
import { Foundation, getFoundationalComponent } from '@frontend/design-system-core';
import { Circle, Moon, Sunrise } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { getMarketDayStartUnixTime } from '@frontend/trading-utils';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from './texts';

const { color, spacing } = Foundation;
/**
 * The timestamps here are in seconds.
 */
const HOUR_S = 3600;
const DAY_S = 24 * HOUR_S;

const SunriseMark = getFoundationalComponent(Sunrise);
const CircleMark = getFoundationalComponent(Circle);
const MoonMark = getFoundationalComponent(Moon);

interface Props {
  mode?: 'overnight';
}

/** `from` and `to` are hours since midnight in New York. */
const DAY = [
  { name: 'PRE_MARKET', from: 4, to: 9.5, Mark: SunriseMark, color: color.orange[300] },
  { name: 'OPEN', from: 9.5, to: 16, Mark: CircleMark, color: color.green[300] },
  { name: 'AFTER_MARKET', from: 16, to: 20, Mark: SunriseMark, color: color.purple[300] },
] as const;
/**
 * Hours run past 24 so that `to - from` stays positive: 28 is 4 in the morning of the next day,
 * where the first session begins. The lengths 5.5, 6.5, 4 and 8 add up to 24, so the sessions must
 * stay without gaps or overlaps for the bar to show a full day.
 */
const NIGHT = { from: 20, to: 28, Mark: MoonMark };
const OVERNIGHT = { ...NIGHT, name: 'OVERNIGHT', color: color.blue[300] } as const;
const CLOSED = { ...NIGHT, name: 'CLOSED', color: color.grey[400] } as const;

/**
 * Without a mode, the night is shown as closed.
 */
const sessionsOf = (mode: Props['mode']) => [...DAY, mode === 'overnight' ? OVERNIGHT : CLOSED];

function TradingLegend({ mode }: Props) {
  const { t } = useTranslation();
  return (
    <Layout gap={4} horizontal justify="center" wrap>
      {sessionsOf(mode).map(({ name, Mark, ...session }) => (
        <Layout key={name} align="center" gap={2} horizontal>
          <Mark color={session.color} size={spacing[5]} />
          <Text type="body3">{t(`ASSET_DETAIL.MARKET_HOURS.${name}`)}</Text>
        </Layout>
      ))}
    </Layout>
  );
}

/** A trading day as a bar, with the time at which each session begins. */
export function TradingHours({ mode }: Props) {
  const { t } = useTranslation();
  const formatTime = useDateTimeFormatter('short', 'time');
  // From its end: when the clocks change, it's in the night, and the hours count from the new time.
  const midnight = getMarketDayStartUnixTime(-1, useNow()) - DAY_S;
  // Each segment's `flex` is its length in hours, so regular trading at 6.5 is wider than
  // after-market at 4. Its label is midnight plus the start: 9.5 hours adds 34200 seconds. No end
  // is printed, since the next segment's label gives it.
  return (
    <Layout gap={5}>
      <Layout gap={1} horizontal>
        {sessionsOf(mode).map(({ name, from, to, color: backgroundColor }) => (
          <Layout key={name} flex={to - from} gap={2}>
            <View style={[styles.session, { backgroundColor }]} />
            <Text tone="neutral" type="body4">
              {formatTime({ unixTimestamp: midnight + from * HOUR_S })}
            </Text>
          </Layout>
        ))}
      </Layout>
      <TradingLegend mode={mode} />
      <Text textAlign="center" tone="neutral" type="body4">
        {t('ASSET_DETAIL.MARKET_HOURS.NOTE')}
      </Text>
    </Layout>
  );
}

const styles = StyleSheet.create({ session: { height: 8, borderRadius: 4 } });
