/*
 * Draws the full-screen option pickers and sends what the customer picks back to the field that
 * holds the answer. Both panels filter the options in their route params with useOptionSearch and
 * hand the result to SearchPanel, which draws the search box, the rows and whatever stands in for
 * an empty list. A pick goes out on a channel under the field's key and not as a result of the
 * navigation. The single panel closes after its pick, while the multiple one stays open and keeps
 * its own copy of the ticked values.
 */
import {
  Actions,
  FailureMessage,
  KeyboardAwareScreen,
  Layout,
  ListItem,
  LoadingSpinner,
  MainAction,
  matchesSearchTerm,
  Screen,
  SearchInput,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import { emitKycDropdownMultiSelection, emitKycDropdownSelection } from '../../channels';
import { type ChoiceOption, type PanelProps, useKycNavigation } from '../../navigation';
import { useTranslation } from '../../texts';
import { ChoiceMark, OptionTexts } from './ChoiceCard';
import { toggleValue } from './selectFields';

interface SearchPanelProps {
  title: string;
  term: string;
  onTermChange: (term: string) => void;
  options: readonly ChoiceOption[];
  onPress: (option: ChoiceOption) => void;
  /** For a list of choices, rather than of search results. */
  choice?: { role: 'checkbox' | 'radio'; values: readonly unknown[] };
  /** For options that come from the server. */
  search?: { isPending?: boolean; error?: unknown; refetch?: () => unknown };
  emptyText?: string;
  footer?: ReactNode;
}

/** A whole screen, since a sheet leaves a long list no room above the keyboard. */
export function SearchPanel(props: SearchPanelProps) {
  const { title, term, onTermChange, options, onPress, choice, search, emptyText, footer } = props;
  const { t } = useTranslation();
  const navigation = useKycNavigation();

  // The later assignment wins, so an error replaces the spinner and the spinner replaces the empty
  // text. The list shows this element only while it has no rows, so options passed in during a
  // pending search stay visible.
  let empty = <StateMessage body={emptyText ?? t('kycFlows.Form.search.empty')} />;
  if (search?.isPending)
    empty = (
      <Layout align="center" spacing={7}>
        <LoadingSpinner />
      </Layout>
    );
  if (search?.error) empty = <FailureMessage onRetry={() => search.refetch?.()} />;

  function renderOption({ item }: { item: ChoiceOption }) {
    const checked = choice?.values.includes(item.value);
    return (
      <ListItem
        {...(choice && { accessibilityRole: choice.role, accessibilityState: { checked } })}
        onPress={() => onPress(item)}
        spacingHorizontal={5}
        verticalPaddingSize="lg"
      >
        <Layout flex>
          <OptionTexts option={item} />
        </Layout>
        {choice && <ChoiceMark isSelected={checked === true} role={choice.role} />}
      </ListItem>
    );
  }

  // The search box takes the focus only when there is no choice to mark, so a list of choices
  // opens without the keyboard over it. An error empties the data, since the failure message would
  // stay hidden behind options that are still passed in. The ticks go in as extraData because they
  // can change while the options array stays the same.
  return (
    <KeyboardAwareScreen
      footer={footer && <Actions>{footer}</Actions>}
      header={
        <Screen.NavBar onClose={() => navigation.goBack()} title={title}>
          <Layout spacingBottom={3} spacingHorizontal={5}>
            <SearchInput
              autoFocus={!choice}
              onChange={onTermChange}
              placeholder={t('kycFlows.Form.search.placeholder')}
              value={term}
            />
          </Layout>
        </Screen.NavBar>
      }
      isModal
      scrollable
      tone="neutral"
    >
      <Screen.FlatList
        data={search?.error ? [] : options}
        extraData={choice?.values}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListEmptyComponent={empty}
        renderItem={renderOption}
      />
    </KeyboardAwareScreen>
  );
}

/**
 * Matches on the label alone, so an id or a value can't be searched for. The three names returned
 * are those of SearchPanel's props, which is what lets the panels spread the result.
 */
function useOptionSearch(all: readonly ChoiceOption[]) {
  const [term, onTermChange] = useState('');
  const options = all.filter(({ label }) => matchesSearchTerm(label, term));
  return { term, onTermChange, options };
}

export function KycDropdownOptionsPanel({
  route: { params },
}: PanelProps<'KycDropdownOptionsPanel'>) {
  const navigation = useKycNavigation();
  return (
    <SearchPanel
      {...useOptionSearch(params.options)}
      choice={{ role: 'radio', values: [params.value] }}
      onPress={({ value }) => {
        // Once goBack has taken the focus away, a second tap on a row is dropped. Without this it
        // would send another selection and go back one screen too far.
        if (!navigation.isFocused()) return;
        emitKycDropdownSelection({ key: params.fieldKey, selection: value });
        navigation.goBack();
      }}
      title={params.title}
    />
  );
}

/** Each tick reaches the field at once, so closing the panel loses nothing. */
export function KycDropdownMultiOptionsPanel({
  route: { params },
}: PanelProps<'KycDropdownMultiOptionsPanel'>) {
  const { t } = useTranslation();
  const navigation = useKycNavigation();
  // Read from the params once, when the panel mounts. From then on this copy decides what is
  // ticked, and later params don't change it.
  const [values, setValues] = useState(params.value ?? []);
  return (
    <SearchPanel
      {...useOptionSearch(params.options)}
      choice={{ role: 'checkbox', values }}
      footer={<MainAction onPress={() => navigation.goBack()} text={t('kycFlows.Form.done')} />}
      onPress={({ value }) => {
        // The next list is worked out once and given to both the state and the channel, so the
        // ticks and the field agree. With "a" and "b" ticked, a press on "b" leaves "a", and a
        // press on "c" gives "a", "b", "c".
        const selection = toggleValue(values, value);
        setValues(selection);
        emitKycDropdownMultiSelection({ key: params.fieldKey, selection });
      }}
      title={params.title}
    />
  );
}
