/*
 * Builds the top of a search screen, from the bar with its regulatory banner down to the text
 * field and the tabs, and the screen that holds it. Typed text lives in the field's own state, and
 * goes up through `onSearchTermChange` after a pause. A tab change goes up at once through
 * `onTabChange`. The parts can be used singly or together as `SearchHeader`.
 */
import {
  KeyboardAwareScreen,
  Layout,
  type NavBarProps,
  Screen,
  SearchInput,
  Tabs,
} from '@frontend/design-system-ui-kit-mobile';
import { useDebouncedValue } from '@frontend/hooks';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { GBRegulatoryBanner } from '../../../components/NavBar';
import { type SearchControls, useSearchTabs } from '../engine/useSearchControls';
import { assetTabToTranslatedLabel, useTranslation } from '../texts';
import { AutofocusSearchInput } from './AutofocusSearchInput';

const TYPING_PAUSE_MS = 300;

export function SearchTabs({
  tabs,
  activeTab,
  onTabChange,
}: Pick<SearchControls, 'tabs' | 'activeTab' | 'onTabChange'>) {
  const { t } = useTranslation();
  // A single tab leaves nothing to choose, so the row disappears.
  if (tabs.length < 2) return null;
  return (
    <Tabs
      accessibilityLabel={t('SEARCH.TABS')}
      onChange={onTabChange}
      scrollToTabOnLayout
      scrollToTabOnSelect
      selectedTabId={activeTab}
      size="md"
      spacingHorizontal={5}
      tabs={tabs.map((id) => ({ id, label: assetTabToTranslatedLabel(t, id) }))}
    />
  );
}

interface SearchFieldsProps extends SearchControls {
  placeholder?: string;
  autofocus?: boolean;
}

/** The field keeps the typing to itself until it pauses, so that a key renders nothing else. */
export function SearchFields({
  searchTerm,
  onSearchTermChange,
  placeholder,
  autofocus,
  ...tabs
}: SearchFieldsProps) {
  const { t } = useTranslation();
  // The prop only seeds the field: a later change of `searchTerm` from outside does not alter what
  // is typed.
  const [typed, setTyped] = useState(searchTerm);
  const settled = useDebouncedValue(typed, TYPING_PAUSE_MS);
  // Runs on mount too, and again when the callback changes its identity, so callers should keep
  // that stable. It must return nothing, because React would take a returned function for a
  // cleanup. Typing "bit" with 100 ms between keys reports once, 300 ms after the "t".
  useEffect(() => onSearchTermChange(settled), [settled, onSearchTermChange]);

  // Changing `autofocus` later swaps the component and remounts the input; the text survives
  // because it is held here.
  const Input = autofocus ? AutofocusSearchInput : SearchInput;
  return (
    <Layout gap={4} spacingBottom={3} spacingTop={2}>
      <Layout spacingHorizontal={5}>
        <Input
          accessibilityHint={t('ACCESSIBILITY.SEARCH.SEARCH_BAR_HINT')}
          onChange={setTyped}
          placeholder={placeholder ?? t('SEARCH.INPUT.PLACEHOLDER_SEARCH')}
          value={typed}
        />
      </Layout>
      <SearchTabs {...tabs} />
    </Layout>
  );
}

type BarProps = Pick<NavBarProps, 'title' | 'headerRight' | 'onClose'>;

/**
 * The bar offers one way out: with `onClose` it gets no back action, without it `goBack` is used.
 */
export function SearchNavBar({ children, ...bar }: BarProps & { children?: ReactNode }) {
  const navigation = useNavigation();
  const hasBanner = useSearchTabs().regulatoryBannerHeight !== 0;
  return (
    <Screen.NavBar
      {...bar}
      headerTop={hasBanner && <GBRegulatoryBanner screen="Asset list" />}
      isGBDisclaimerShown={hasBanner}
      onBack={bar.onClose ? undefined : navigation.goBack}
      useClassicBackground
    >
      {children}
    </Screen.NavBar>
  );
}

export const SearchHeader = ({
  title,
  headerRight,
  onClose,
  ...fields
}: BarProps & SearchFieldsProps) => (
  <SearchNavBar headerRight={headerRight} onClose={onClose} title={title}>
    <SearchFields {...fields} />
  </SearchNavBar>
);

const FIELD_HEIGHT = 64;

interface SearchScreenProps {
  header: ReactNode;
  tabsHeight?: number;
  children: ReactNode;
}

/**
 * The estimate adds the height of the tabs to that of the field: a `tabsHeight` of 40 gives 104,
 * and none leaves 64.
 */
export const SearchScreen = ({ header, tabsHeight = 0, children }: SearchScreenProps) => (
  <KeyboardAwareScreen
    estimatedNavBarChildrenSize={FIELD_HEIGHT + tabsHeight}
    header={header}
    scrollable
    testID="SearchScreen"
  >
    {children}
  </KeyboardAwareScreen>
);
