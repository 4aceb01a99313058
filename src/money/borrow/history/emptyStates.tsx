/*
 * Gives the three messages that can stand in place of the loan history's rows: no history at all,
 * none in the chosen range, and none of the chosen type. All three fill the same Empty layout with
 * their own icon and texts, and the last two add buttons as its children. They hold no state: what
 * a button does is handed in by the screen.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { BackHistory, Calendar, Filter } from '@frontend/design-system-icons';
import { Button, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from './texts';

interface EmptyProps {
  icon: IconComponent;
  title: string;
  description: string;
  children?: ReactNode;
}

const Empty = ({ icon, title, description, children }: EmptyProps) => (
  <Layout align="center" gap={4} spacingHorizontal={7} spacingVertical={9}>
    <CircleIcon emphasis="low" icon={icon} size="lg" tone="neutral" />
    <Layout align="center" gap={2}>
      <Text accessibilityRole="header" type="heading5">
        {title}
      </Text>
      <Text textAlign="center" tone="neutral" type="body2">
        {description}
      </Text>
    </Layout>
    {children}
  </Layout>
);

/**
 * The props go on to the button as they are, so their names have to be those that Button takes.
 */
const Action = (props: { text: string; onPress: () => void }) => (
  <Button {...props} emphasis="low" size="sm" />
);

/**
 * Has no button, as there is no filter left that could be widened.
 */
export function LoanHistoryEmptyState() {
  const { t } = useTranslation();
  return (
    <Empty
      description={t('LOAN_HISTORY.EMPTY_DESCRIPTION')}
      icon={BackHistory}
      title={t('LOAN_HISTORY.EMPTY_TITLE')}
    />
  );
}

export function LoanHistoryDateRangeEmptyState({ onShowAllTime }: { onShowAllTime: () => void }) {
  const { t } = useTranslation();
  return (
    <Empty
      description={t('LOAN_HISTORY.EMPTY_DATE_RANGE.DESCRIPTION')}
      icon={Calendar}
      title={t('LOAN_HISTORY.EMPTY_DATE_RANGE.TITLE')}
    >
      <Action onPress={onShowAllTime} text={t('LOAN_HISTORY.EMPTY_DATE_RANGE.BUTTON')} />
    </Empty>
  );
}

interface FilteredProps {
  onClearFilters: () => void;
  /**
   * Left out where there are no further pages. The button to load more then isn't shown, and
   * clearing the filter is the one action left.
   */
  onLoadMoreFromHistory?: () => void;
}

export function LoanHistoryFilteredEmptyState({
  onClearFilters,
  onLoadMoreFromHistory,
}: FilteredProps) {
  const { t } = useTranslation();
  return (
    <Empty
      description={t('LOAN_HISTORY.FILTER_EMPTY.DESCRIPTION')}
      icon={Filter}
      title={t('LOAN_HISTORY.FILTER_EMPTY.TITLE')}
    >
      <Action onPress={onClearFilters} text={t('LOAN_HISTORY.FILTER_EMPTY.BUTTON')} />
      {onLoadMoreFromHistory && (
        <Action onPress={onLoadMoreFromHistory} text={t('LOAN_HISTORY.FILTER_EMPTY.LOAD_MORE')} />
      )}
    </Empty>
  );
}
