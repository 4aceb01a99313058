/*
 * Lays out a customer's limits as titled cards, with an offer of higher limits below them.
 * `LimitsContent` drops the empty groups and hands the others to `LimitGroup`, which draws one
 * `LimitItem` for each entry. The banner appears only if a handler for it is given.
 */
import {
  Card,
  Layout,
  Notification,
  ProgressBar,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { LimitGroupProps, LimitItemProps, LimitsContentProps } from '@frontend/funding-sdk';
import { GroupTitle } from '../lists/GroupTitle';
import { useTranslation } from '../texts';

/**
 * The share is compared with `undefined`, so a limit of which nothing is used yet, 0, still gets
 * its bar. The label also names the bar for screen readers.
 */
export const LimitItem = ({ label, value, caption, usedShare }: LimitItemProps) => (
  <Layout gap={3}>
    <Layout gap={4} horizontal justify="between">
      <Text flexShrink={1} tone="neutral" type="body2">
        {label}
      </Text>
      <Layout align="end">
        <Text type="value2">{value}</Text>
        {caption ? (
          <Text tone="neutral" type="body3">
            {caption}
          </Text>
        ) : null}
      </Layout>
    </Layout>
    {usedShare !== undefined && <ProgressBar accessibilityLabel={label} value={usedShare} />}
  </Layout>
);

/**
 * Labels serve as keys, so they must differ within a group.
 */
export const LimitGroup = ({ title, items }: LimitGroupProps) => (
  <Layout gap={3}>
    <GroupTitle title={title} />
    <Card gap={5}>
      {items.map((item) => (
        <LimitItem key={item.label} {...item} />
      ))}
    </Card>
  </Layout>
);

export function HigherLimitsBanner({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Notification
      buttonPropsList={[{ text: t('FUNDING.LIMITS.HIGHER.BUTTON'), onPress }]}
      direction="stacked"
      text={t('FUNDING.LIMITS.HIGHER.TEXT')}
      title={t('FUNDING.LIMITS.HIGHER.TITLE')}
      tone="info"
    />
  );
}

/**
 * Groups may share a title, so the key adds the label of the first item. The filter runs before
 * this, so that item exists.
 */
export const LimitsContent = ({ groups, onGetHigherLimits }: LimitsContentProps) => (
  <Layout gap={6}>
    {groups
      .filter(({ items }) => items.length > 0)
      .map((group) => (
        <LimitGroup key={`${group.title}-${group.items[0]?.label}`} {...group} />
      ))}
    {onGetHigherLimits && <HigherLimitsBanner onPress={onGetHigherLimits} />}
  </Layout>
);
