/*
 * Renders the body of an education page from a translated text whose tags stand for components.
 * `CarouselPageContent` works out a minimum amount in the reader's currency and hands it to
 * `Trans` with the `COMPONENTS` table, and the small parts above it draw what the tags enclose.
 */
import { Button, Layout, Notification, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { openInAppBrowser } from '@frontend/linking';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { useConvertToUserQuoteCurrency } from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';
import { Children, type ReactNode } from 'react';
import { type educationTexts, Trans, useTranslation } from './texts';

interface PartProps {
  children?: ReactNode;
}

/**
 * Given in USD and converted before it is shown.
 */
const MIN_DOLLARS = 10;

const BodyText = ({ children }: PartProps) => (
  <Text tone="neutral" type="body1">
    {children}
  </Text>
);

export const BulletPointTitle = ({ children }: PartProps) => (
  <Text tone="neutral" type="heading6">
    {children}
  </Text>
);

export const BulletPointText = BodyText;

/** A title and what it stands for. */
export function BulletPoint({ children }: PartProps) {
  // `Children.toArray` leaves out null, undefined and booleans, so a gap in the text doesn't shift
  // the title. Both parts are required, and a third child would be ignored.
  const [title, text] = Children.toArray(children);
  if (!title || !text) return null;
  return (
    <Layout gap={1}>
      <Text tone="neutral" type="heading6">
        {'• '}
        {title}
      </Text>
      {text}
    </Layout>
  );
}

/** A title over a list. */
export function BulletPointWithTitle({ children }: PartProps) {
  // The first child is the title and the rest are points. A title without points is still drawn.
  const [title, ...points] = Children.toArray(children);
  if (!title) return null;
  return (
    <Layout>
      <BodyText>{title}</BodyText>
      {points.map((point, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the points of a text never change places
        <Layout key={index} horizontal spacingStart={4}>
          <Text tone="neutral" type="body1">
            {'•  '}
          </Text>
          <Layout flex>
            <BodyText>{point}</BodyText>
          </Layout>
        </Layout>
      ))}
    </Layout>
  );
}

const PageNotification = ({ children }: PartProps) => (
  <Notification size="sm" text={children} tone="neutral" />
);

export function LearnMoreButton() {
  const { t } = useTranslation();
  return (
    <Button
      emphasis="none"
      onPress={() => void openInAppBrowser('cryptoTradingStrategies')}
      size="xxl"
      text={t('LEARN_THE_BASICS.LEARN_MORE')}
    />
  );
}

/**
 * The keys are the tag names that the translated texts use, so renaming one here means changing
 * every language. The elements are empty because their children come from the text.
 */
const COMPONENTS = {
  BulletPoint: <BulletPoint />,
  BulletPointText: <BulletPointText />,
  BulletPointTitle: <BulletPointTitle />,
  BulletPointWithTitle: <BulletPointWithTitle />,
  LearnMoreButton: <LearnMoreButton />,
  Notification: <PageNotification />,
  Text: <BodyText />,
};

/** One page, as its text lays it out. */
export function CarouselPageContent({ i18nKey }: { i18nKey: TextKey<typeof educationTexts> }) {
  const { convert } = useConvertToUserQuoteCurrency({ baseAsset: 'USD' });
  // The result is rounded up to one significant digit, so 9.21 becomes 10, but 10.4 becomes 20.
  // `toFixed` then writes it without an exponent, and `asset` selects the currency that the
  // formatter uses.
  const { amount, asset } = convert(MIN_DOLLARS);
  const format = useAssetFormatter(asset, { decimals: 'exact' });
  // €10 and ¥2,000, not €9.21 and ¥1,551
  const minAmount = String(format(new Decimal(amount).toSD(1, Decimal.ROUND_UP).toFixed()));
  return (
    <Layout gap={5}>
      <Trans components={COMPONENTS} i18nKey={i18nKey} values={{ minAmount }} />
    </Layout>
  );
}
