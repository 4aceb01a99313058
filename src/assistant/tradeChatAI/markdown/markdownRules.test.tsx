/*
 * Renders markdown with the chat's own rules and checks the list items and links that come out.
 * The browser opener is mocked, so its calls can be compared without opening anything.
 */
import { directOpenInAppBrowser } from '@frontend/linking';
import { fireEvent, render, screen } from '@testing-library/react';
import { Markdown } from '../../../components/markdown/Markdown';
import { createMarkdownRules } from './markdownRules';

jest.mock('@frontend/linking', () => ({ directOpenInAppBrowser: jest.fn() }));

const show = (text: string) => render(<Markdown rules={createMarkdownRules()}>{text}</Markdown>);

test('lists have their numbers and points, also within one another', () => {
  // The text of an outer item includes that of its nested item, so 'Deep down' is expected twice.
  // The paragraph ends the first list, and the next one must still begin with 3.
  show('1. One\n2. Two\n   - Deep **down**\n\nText\n\n3. Three');
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual([
    '1.One',
    '2.Two•Deep down',
    '•Deep down',
    '3.Three',
  ]);
});

test('a link opens web pages in the app’s browser, and nothing else', () => {
  show('[Page](https://messari.io) [Trap](javascript:alert(1)) [App](vorlan://account)');
  for (const link of screen.getAllByRole('link')) fireEvent.click(link);
  expect(jest.mocked(directOpenInAppBrowser).mock.calls).toEqual([['https://messari.io']]);
  // Clicked by its text as well, so the check holds even if it was not among the links above.
  fireEvent.click(screen.getByText(/Trap/));
  expect(directOpenInAppBrowser).toHaveBeenCalledTimes(1);
});
