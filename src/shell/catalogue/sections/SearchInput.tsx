/*
 * Shows the search field in three fixed states, with no handler or state behind any of them.
 */
import { SearchInput } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

export default function SearchInputSection() {
  return (
    <Example title="Empty, with a text, disabled">
      <SearchInput placeholder="Search assets" />
      <SearchInput value="Bitcoin" />
      <SearchInput disabled />
    </Example>
  );
}
