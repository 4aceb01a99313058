/*
 * Shows the options of a `Dropdown` as a modal list, with a search field if asked for. The options
 * arrive as route parameters, the typed term filters them by label, and a press opens the route
 * that the option names, handing it that option's `routeOptions`.
 */
import {
  KeyboardAwareScreen,
  Layout,
  ListItem,
  matchesSearchTerm,
  Screen,
  SearchInput,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { openRoute, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useTranslation } from '../texts';
import type { DropdownOption } from './Dropdown';

export function DropdownOptionsPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { title, options, searchable, searchHint } = useRouteParams<'DropdownOptionsPanel'>();
  const [term, setTerm] = useState('');

  function choose({ onSelectOption: { route, routeOptions } }: DropdownOption) {
    // A second tap while the panel is already giving way would open the route again, hence the
    // focus check. `routeOptions` is typed as a plain object, so the cast hides from the compiler
    // whether it fits the route.
    if (navigation.isFocused()) openRoute(route, routeOptions as never);
  }
  // `handled` lets a row take the first tap while the keyboard is open.
  return (
    <KeyboardAwareScreen
      header={
        <Screen.NavBar onClose={() => navigation.goBack()} title={title}>
          {searchable && (
            <Layout spacingBottom={3} spacingHorizontal={5}>
              <SearchInput onChange={setTerm} placeholder={searchHint} value={term} />
            </Layout>
          )}
        </Screen.NavBar>
      }
      isModal
      scrollable
    >
      <Screen.FlatList
        data={options.filter(({ label }) => matchesSearchTerm(label, term))}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListEmptyComponent={<StateMessage body={t('DROPDOWN.NONE_FOUND')} />}
        renderItem={({ item }) => (
          <ListItem onPress={() => choose(item)} spacingHorizontal={5}>
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel>{item.label}</ListItem.LeftPrimaryLabel>
            </ListItem.Left>
          </ListItem>
        )}
      />
    </KeyboardAwareScreen>
  );
}
