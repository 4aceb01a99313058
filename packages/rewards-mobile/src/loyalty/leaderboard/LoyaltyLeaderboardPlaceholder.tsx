/*
 * Stands in for the ranking before its release and names the start date if one is known.
 */
import { Trophy } from '@frontend/design-system-icons';
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useUpcomingDateText } from '../components/useUpcomingDateText';
import { useTranslation } from '../texts';

/** Until the programme has come to its ranking. */
export function LoyaltyLeaderboardPlaceholder({ startDate }: { startDate?: Date }) {
  const { t } = useTranslation();
  const date = useUpcomingDateText(startDate);
  // A dash is the date text that counts as no date; it would read badly inside the title, so the
  // wording without a date replaces it.
  return (
    <StateMessage
      body={t('loyalty.leaderboard.placeholder.description')}
      mark={{ icon: Trophy, tone: 'neutral' }}
      title={
        date === '-'
          ? t('loyalty.leaderboard.placeholder.later')
          : t('loyalty.leaderboard.placeholder.title', { date })
      }
    />
  );
}
