/*
 * Renders single rows and cards of the transcript and checks what the customer can read or press
 * in them. What the cards would get from the running chat is given through OrvaxChatUiProvider,
 * filled with just the fields a case needs and cast to the full type. Cards reached through
 * TranscriptItem may be fetched first, so those tests wait with the find queries, while cards
 * imported directly are read at once.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import { queryClient } from '../../../base/queryClient';
import { type OrvaxChatUi, OrvaxChatUiProvider } from '../projection/chatUi';
import type { GenericApprovalItem, OrvaxChatItem } from '../projection/types';
import { ErrorCard } from './ErrorCard';
import { GenericApprovalCard } from './GenericApprovalCard';
import { OrvaxEmptyState } from './OrvaxEmptyState';
import { TranscriptItem } from './TranscriptItem';

/**
 * Draws an item the way the transcript does, with the surroundings that a card may ask for. The
 * row counts as neither new nor streaming.
 */
const Chat = ({ item, isAnswerUnsent }: { item: OrvaxChatItem; isAnswerUnsent?: boolean }) => (
  <OrvaxChatUiProvider value={{ isAnswerUnsent } as OrvaxChatUi}>
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <TranscriptItem isNew={false} isStreaming={false} item={item} />
      </NavigationContainer>
    </QueryClientProvider>
  </OrvaxChatUiProvider>
);

test('a failure can be tried again only where that helps', () => {
  const retry = jest.fn();
  const error = { kind: 'error', id: 'e', createdAt: 0, message: 'Lost', retryToken: 'x' } as const;
  const show = (retryable: boolean) =>
    render(
      <OrvaxChatUiProvider value={{ retry } as unknown as OrvaxChatUi}>
        <ErrorCard item={{ ...error, retryable }} />
      </OrvaxChatUiProvider>,
    );
  // Taken down before the next card is drawn, so that the click below can only land on the one
  // that may be retried.
  show(false).unmount();
  show(true);
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  // Compares the whole list of calls: one call, with the token of the error as its only argument.
  expect(retry.mock.calls).toEqual([['x']]);
});

test.each([
  { type: 'earn_opportunity', title: 'Stake it' },
  {
    type: 'portfolio_builder',
    title: 'Split it',
    totalAmount: 100,
    allocations: [{ id: 'a', asset: 'BTC', name: 'Bitcoin', percentage: 100 }],
    decision: 'approved',
    isPendingResolution: false,
  },
])('an answer to $type that could not be sent is no longer on its way', async (artifact) => {
  const item = {
    kind: 'artifact',
    id: 'a',
    artifact,
    isDecisionOnItsWay: true,
    isPendingResolution: false,
    outcome: 'acknowledged',
  } as unknown as OrvaxChatItem;
  // Between the two draws only the flag in the context changes. The item goes on saying that its
  // decision is on its way, so the new text must come from the flag.
  const show = (isAnswerUnsent: boolean) => <Chat isAnswerUnsent={isAnswerUnsent} item={item} />;
  const { rerender } = render(show(false));
  await screen.findByText(artifact.title);
  expect(screen.queryByText('Not confirmed')).toBeNull();
  rerender(show(true));
  // A swipe draws its outcome twice, one over the other.
  await screen.findAllByText('Not confirmed');
});

// The columns are the reason, the arguments, whether it is streaming, and whether the customer is
// told. The first case gets a skeleton card. The next two have no arguments and aren't at work, so
// nothing is drawn. In the last, the empty object still counts as arguments, so the row goes on to
// GenericUnsupportedBlock.
test.each([
  ['is at work', 'unsupported_tool', {}, true, false],
  ['was cut off', 'incomplete_payload', undefined, false, false],
  ['was cut off, after a restart', 'invalid_payload', undefined, false, false],
  ['the app doesn’t know', 'unsupported_tool', {}, false, true],
])('a tool that %s', (_case, reason, args, isStreaming, isTold) => {
  const item = { kind: 'unsupported', id: 'u', serverBlockType: 'dance', reason, args };
  render(
    <TranscriptItem
      isNew={false}
      isStreaming={isStreaming}
      item={item as unknown as OrvaxChatItem}
    />,
  );
  expect(screen.queryByText(/can’t be shown/) !== null).toBe(isTold);
});

// Unmounting throws away the state of the components, so the changed share has to be kept
// somewhere that outlives them. ETH starts at 50, one press makes it 51, and the second mount must
// show 51 and not the 50 that the item still holds.
test('what the customer made of a proposed split stands there when they come back', async () => {
  const split = (asset: string) => ({ id: asset, asset, name: asset, percentage: 50 });
  const artifact = {
    type: 'portfolio_builder',
    totalAmount: 100,
    allocations: [split('BTC'), split('ETH')],
    selectedAllocationId: 'ETH',
    isPendingResolution: true,
  };
  const item = { kind: 'artifact', id: 'split', artifact } as unknown as OrvaxChatItem;
  const show = () => render(<Chat item={item} />);
  const { unmount } = show();
  fireEvent.click(await screen.findByRole('button', { name: 'More ETH' }));
  await screen.findByText('ETH · 51%');
  unmount();
  show();
  await screen.findByText('ETH · 51%');
});

// The decision reads approved in all three draws. What differs is whether it is on its way and
// whether sending it has failed: first no claim of approval, then a notice that it isn't
// confirmed, and at last the approval itself.
test('a decision shows as made only once the backend has it', () => {
  const item: GenericApprovalItem = {
    id: 'a',
    kind: 'approval',
    createdAt: 0,
    status: 'running',
    meta: { turnId: '', traceId: '' },
    approvalId: 'a',
    title: 'Approval required',
    description: '',
    submissionMode: 'tool_approval_marker',
    isPendingResolution: false,
    decision: 'approved',
  };
  const show = (isDecisionOnItsWay: boolean, isAnswerUnsent = false) => (
    <OrvaxChatUiProvider value={{ isAnswerUnsent } as OrvaxChatUi}>
      <GenericApprovalCard item={{ ...item, isDecisionOnItsWay }} />
    </OrvaxChatUiProvider>
  );
  const { rerender } = render(show(true));
  expect(screen.queryByText('You approved this.')).toBeNull();
  rerender(show(true, true));
  screen.getByText('Not confirmed');
  rerender(show(false));
  expect(screen.queryByText('Not confirmed')).toBeNull();
  screen.getByText('You approved this.');
});

// Neither item carries a decision or waits for one, so the status alone chooses the text.
test.each([
  ['running', 'No longer open'],
  ['done', 'Already answered'],
] as const)('a consent that can’t be given any more (%s) says so', (status, text) => {
  const item = { status, title: 'Approval required', isPendingResolution: false };
  render(
    <OrvaxChatUiProvider value={{} as OrvaxChatUi}>
      <GenericApprovalCard item={item as GenericApprovalItem} />
    </OrvaxChatUiProvider>,
  );
  screen.getByText(text);
});

// A missing name and a blank one get the same greeting, and spaces around a name are dropped. The
// %j puts quotes around the value in the test's title, so that blanks can be seen there.
test.each([
  [undefined, 'How can I help?'],
  ['  ', 'How can I help?'],
  [' Ann ', 'Hi Ann, how can I help?'],
])('the chat greets %j', (userFirstName, greeting) => {
  render(<OrvaxEmptyState model={{ userFirstName }} />);
  screen.getByText(greeting);
});
