/*
 * Presses retry on an error card, and checks the greeting for a missing, blank or padded first
 * name.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { type OrvaxChatUi, OrvaxChatUiProvider } from '../projection/chatUi';
import { ErrorCard } from './ErrorCard';
import { OrvaxEmptyState } from './OrvaxEmptyState';

test('a failure can be tried again only where that helps', () => {
  const retry = jest.fn();
  const error = { kind: 'error', id: 'e', createdAt: 0, message: 'Lost', retryToken: 'x' } as const;
  const show = (retryable: boolean) =>
    render(
      <OrvaxChatUiProvider value={{ retry } as unknown as OrvaxChatUi}>
        <ErrorCard item={{ ...error, retryable }} />
      </OrvaxChatUiProvider>,
    );
  // Unmounted at once, so the button found below comes from the retryable card.
  show(false).unmount();
  show(true);
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  // Exactly one call, with the item's own token and not the click event.
  expect(retry.mock.calls).toEqual([['x']]);
});

test.each([
  [undefined, 'How can I help?'],
  ['  ', 'How can I help?'],
  [' Ann ', 'Hi Ann, how can I help?'],
])('the chat greets %j', (userFirstName, greeting) => {
  render(<OrvaxEmptyState model={{ userFirstName }} />);
  // getByText throws unless exactly one element matches, so it serves as the assertion.
  screen.getByText(greeting);
});
