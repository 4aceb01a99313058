import { useRewardsNavigation } from '../navigation';
import { useTranslation } from './texts';

/** Of the list of competitions and of its placeholder. */
export function useScreenNavBarProps() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return { onBack: goBack, title: t('tradingCompetitionList.title') };
}
