/*
 * Tells the customer, in a sheet with a single button to dismiss it, that the limit of scheduled
 * orders is reached.
 */
import { CalendarClock } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';

export function ScheduledLimitsReachedView() {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={t('PTL.SCHEDULED.MANAGE.LIMIT.TEXT')}
      closeText={t('PTL.SCHEDULED.MANAGE.LIMIT.GOT_IT')}
      icon={CalendarClock}
      title={t('PTL.SCHEDULED.MANAGE.LIMIT.TITLE')}
    />
  );
}
