import { getLogger } from '@frontend/logger';
import { setItems } from 'expo-quick-actions';
import { useEffect } from 'react';
import { canOpenRoute } from '../../base/navigation';

import { useTranslation } from '../../components/texts';

const logger = getLogger('router');

const ACTIONS = [
  { tab: 'Portfolio', link: 'vorlan://portfolio', title: 'BOTTOM_NAVIGATION.BALANCES' },
  { tab: 'Explore', link: 'vorlan://explore', title: 'BOTTOM_NAVIGATION.EXPLORE' },
] as const;

/** The menu that a long press on the app's icon opens. Each entry is named by its link, and opens as one. */
export function QuickActions() {
  const { t } = useTranslation();

  useEffect(() => {
    const offered = ACTIONS.filter(({ tab }) => canOpenRoute(tab));
    setItems(offered.map(({ link, title }) => ({ id: link, title: t(title) }))).catch((error) =>
      logger.warn('The quick actions could not be set', { error }),
    );
  }, [t]);

  return null;
}
