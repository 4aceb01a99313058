/*
 * An icon button for a bar that sends the root navigation to the 'Search' route with the variant
 * 'explore'; the icon has no text, so the label speaks for it.
 */
import { Search } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

/** For a tab's bar: opens the search of all assets. */
export function SearchIconButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <IconButton
      accessibilityLabel={t('SEARCH.EXPLORE.TITLE')}
      icon={Search}
      onPress={() => navigation.navigate('Search', { variant: 'explore' })}
    />
  );
}
