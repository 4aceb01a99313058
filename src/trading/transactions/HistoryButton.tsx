/*
 * An icon button that opens the transaction history. It passes no parameters, so the history
 * covers every asset, and its label for screen readers is that screen's general title.
 */
import { BackHistory } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

export function HistoryButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <IconButton
      accessibilityLabel={t('TRANSACTIONS.TITLE')}
      icon={BackHistory}
      onPress={() => navigation.navigate('TransactionsHistory')}
    />
  );
}
