/*
 * Draws the outline of the savings view while its figures load, and exports the two parts it is
 * built from. The row labels and the membership line are real from the start; only the two
 * headings and the row values are placeholders, as SavingsRow draws a skeleton when it gets no
 * value.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { VorlanPlusSvgIcon } from '../../../customer/membershipStatus';
import { useTranslation } from '../texts';

interface MemberSinceProps {
  memberSinceFormattedDate: string;
  showMemberSinceToday: boolean;
}

/**
 * An empty date hides the whole line, the welcome text included, whatever showMemberSinceToday
 * says. The translation hook runs before that return, since React needs the same hooks on each
 * render.
 */
export function MemberSince({ memberSinceFormattedDate, showMemberSinceToday }: MemberSinceProps) {
  const { t } = useTranslation();
  if (!memberSinceFormattedDate) return null;
  return (
    <Text tone="neutral">
      {showMemberSinceToday
        ? t('SUBSCRIPTIONS.MANAGE_VORLAN_PLUS.WELCOME')
        : t('SUBSCRIPTIONS.MANAGE_VORLAN_PLUS.MEMBER_SINCE', { memberSinceFormattedDate })}
    </Text>
  );
}

/** A figure of the savings; without one, its place. */
export const SavingsRow = ({ label, value }: { label: string; value?: string }) => (
  <Layout gap={4} horizontal justify="between">
    <Text flexShrink={1} tone="neutral">
      {label}
    </Text>
    <Text skeleton={value === undefined} skeletonWidth={80}>
      {value}
    </Text>
  </Layout>
);

/**
 * A false showAirdrops leaves two rows instead of three; the remaining props go to MemberSince
 * untouched.
 */
export function SubscriptionSavingsSkeleton({
  showAirdrops,
  ...memberSince
}: MemberSinceProps & { showAirdrops: boolean }) {
  const { t } = useTranslation();
  return (
    <Layout gap={5}>
      <VorlanPlusSvgIcon size="custom" />
      <Layout gap={2}>
        <Text skeleton skeletonWidth={280} type="editorial3" />
        <Text skeleton skeletonWidth={180} type="editorial3" />
        <MemberSince {...memberSince} />
      </Layout>
      <Layout gap={3}>
        <SavingsRow label={t('SUBSCRIPTIONS.MANAGE.FEES_SAVED_SINCE_JOINING')} />
        <SavingsRow label={t('SUBSCRIPTIONS.MANAGE.USDG_REWARDS')} />
        {showAirdrops && <SavingsRow label={t('SUBSCRIPTIONS.MANAGE.AIRDROPS_RECEIVED')} />}
      </Layout>
    </Layout>
  );
}
