/*
 * Draws a coming listing in two forms: a pressable card for a row, with a placeholder of its own,
 * and a fuller entry with buttons for a list. Both take their wording from one hook, so price and
 * date read the same in either, and both open the details route with the listing's id.
 */
import { Foundation, useIsNarrow } from '@frontend/design-system-core';
import { Share } from '@frontend/design-system-icons';
import {
  Badge,
  Button,
  Card,
  Container,
  Layout,
  Skeleton,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattedDateTime, usePriceFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { StyleSheet } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { handleDeeplink } from '../../../customer/notifications';
import { TradeAssetIcon } from '../../../markets/markets';
import { calculateDaysLeft, hasDayPassed } from '../../../trading/equities';
import type { UpcomingIpo } from '../../../trading/trade';

import { hasText, useTranslation } from './texts';

/**
 * Turns the raw listing into texts that are ready to show. The expected date and the status may
 * come back undefined, and the callers then show nothing in their place.
 */
function useIpoTexts({ priceRange, finalPrice, anticipatedDate, status }: UpcomingIpo) {
  const { t } = useTranslation();
  const format = usePriceFormatter('USD');
  // JavaScript reads a date without a time, such as '2020-01-05', as midnight UTC. Formatting in
  // UTC keeps that day; in local time, customers west of Greenwich would see the 4th.
  const date = useFormattedDateTime(new Date(anticipatedDate), 'medium', 'date', { utc: true });
  // The count and the check for a past day share this value, so they agree on what today is.
  const today = useNow('day');
  const count = calculateDaysLeft(anticipatedDate, today);
  // Zero has a text of its own, since the plural forms would say 'in 0 days'. A null count becomes
  // 0 merely to fill the parameter: the result goes unused, as the expected text is then
  // undefined.
  const days = count === 0 ? t('EXPLORE.IPO.TODAY') : t('EXPLORE.IPO.DAYS', { count: count ?? 0 });
  // The status becomes part of the key, so hasText is asked before the lookup. A status without a
  // text yields undefined, and the badge is left out.
  const statusKey = `EXPLORE.IPO.STATUS_${status}`;
  // A range of 24 to 28 reads '$24.00–$28.00'. It gives way to the final price once there is one.
  const range = [priceRange.min, priceRange.max].map((price) => String(format(price))).join('–');
  return {
    price: t('EXPLORE.IPO.PRICE', { range: finalPrice ? String(format(finalPrice)) : range }),
    expected:
      count === null || hasDayPassed(anticipatedDate, today)
        ? undefined
        : t('EXPLORE.IPO.EXPECTED', { date, days }),
    status: hasText(statusKey) ? t(statusKey) : undefined,
  };
}

/**
 * The name is held to one line, so a long one is cut and doesn't make its card taller than its
 * neighbours.
 */
const Heading = ({ ipo }: { ipo: UpcomingIpo }) => (
  <Layout align="center" gap={3} horizontal>
    <TradeAssetIcon asset={ipo.symbol} assetClass={ipo.assetClass} size="lg" />
    <Layout shrink>
      <Text numberOfLines={1} type="label1">
        {ipo.name}
      </Text>
      <Text tone="neutral" type="body3">
        {ipo.symbol}
      </Text>
    </Layout>
  </Layout>
);

/** One of the row in Explore. */
export function UpcomingIpoCard({ ipo }: { ipo: UpcomingIpo }) {
  const { price, expected } = useIpoTexts(ipo);
  const { navigate } = useRootNavigation();
  return (
    <Layout style={styles.card}>
      <Card fullHeight gap={4} onPress={() => navigate('IpoDetails', { id: ipo.id })}>
        <Heading ipo={ipo} />
        <Layout gap={1}>
          <Text type="label2">{price}</Text>
          <Text tone="neutral" type="body3">
            {expected}
          </Text>
        </Layout>
      </Card>
    </Layout>
  );
}

/**
 * It has the card's width, so the row keeps its spacing when the companies arrive. With no content
 * to give it a height, it needs a fixed one.
 */
export const UpcomingIpoCardSkeleton = () => <Skeleton style={[styles.card, styles.placeholder]} />;

/** All that is known of the company, for the list of all of them. */
export function UpcomingIpoDetails({ ipo }: { ipo: UpcomingIpo }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { price, expected, status } = useIpoTexts(ipo);
  // Three buttons may have to fit in one row, so on a narrow screen Share goes without its icon.
  const isNarrow = useIsNarrow();
  return (
    <Container>
      <Layout gap={4}>
        <Layout align="center" gap={3} horizontal justify="between">
          <Heading ipo={ipo} />
          {status && (
            <Badge size="sm" text={status} tone={ipo.status === 'open' ? 'positive' : 'neutral'} />
          )}
        </Layout>
        {ipo.aboutDescription && (
          <Text tone="neutral" type="body2">
            {ipo.aboutDescription}
          </Text>
        )}
        <Layout gap={1}>
          <Text type="label2">{price}</Text>
          <Text tone="neutral" type="body3">
            {expected}
          </Text>
        </Layout>
        <Layout gap={3} horizontal>
          <Button
            onPress={() => navigate('IpoDetails', { id: ipo.id })}
            size="sm"
            text={t('EXPLORE.IPO.DETAILS')}
          />
          {ipo.prospectusUrl && (
            <Button
              accessibilityLabel={t('EXPLORE.IPO.PROSPECTUS_OF', { company: ipo.name })}
              emphasis="low"
              onPress={() => void handleDeeplink(ipo.prospectusUrl)}
              size="sm"
              text={t('EXPLORE.IPO.PROSPECTUS')}
            />
          )}
          <Button
            accessibilityLabel={t('EXPLORE.IPO.SHARE_OF', { company: ipo.name })}
            emphasis="none"
            iconStart={isNarrow ? undefined : Share}
            onPress={() =>
              navigate('ShareAssetSheet', {
                asset: { asset: ipo.symbol, asset_class: ipo.assetClass },
                companyName: ipo.name,
                shareSource: 'UpcomingIpos',
                shareType: 'ipo-details',
              })
            }
            size="sm"
            text={t('EXPLORE.IPO.SHARE')}
          />
        </Layout>
      </Layout>
    </Container>
  );
}

const styles = StyleSheet.create({
  card: { width: 240 },
  placeholder: { height: 132, borderRadius: Foundation.borderRadius[5] },
});
