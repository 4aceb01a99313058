import { SearchInput, type SearchInputProps } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

interface SearchBarProps extends Pick<SearchInputProps, 'autoFocus' | 'onChange' | 'value'> {
  /** Only looks like a search bar: what it stands in takes the presses. */
  isStandAlone?: boolean;
}

export function SearchBar({ isStandAlone = false, ...props }: SearchBarProps) {
  const { t } = useTranslation();
  return (
    <SearchInput
      {...props}
      focusable={!isStandAlone}
      placeholder={t('INAPP_SUPPORT_CENTER.SEARCH.PLACEHOLDER')}
      readOnly={isStandAlone}
    />
  );
}
