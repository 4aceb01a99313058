/*
 * Checks the card form from its address to its time limits. The address and the message handling
 * are called directly, while the frame is rendered and gets `message` events on the window, as a
 * browser would send them. `record` gathers the callbacks' calls in order, and they are compared
 * as a whole, so a call too many fails as well.
 */
import { addLogSink, type LogEntry } from '@frontend/logger';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { CreditCardPciVaultIframe } from './CreditCardPciVaultIframe';
import { getIframeSrc } from './getIframeSrc';
import { onWebViewMessage } from './onWebViewMessage';
import { VaultFrame } from './VaultFrame';

/**
 * The "&" would end the query's parameter early if the labels weren't encoded.
 */
const LABELS = {
  creditCardNumberLabel: 'Card number',
  creditCardNumberPlaceholder: '',
  expirationDateLabel: 'Ablauf & Jahr',
  expirationDatePlaceholder: '',
  cvvLabel: 'CVV',
  cvvPlaceholder: '',
};

test('the form’s address names the theme only when it is dark, and encodes the labels twice', () => {
  const source = { auth: 'a b', translations: LABELS, vaultURL: 'https://vault.example' };
  const [light, dark] = [false, true].map((isDarkTheme) =>
    getIframeSrc({ ...source, isDarkTheme }),
  );
  // A space becomes %20 and then %2520, while the one in `auth`, encoded once, becomes "+".
  // `URLSearchParams` also encodes some marks that `encodeURIComponent` leaves, such as "(", so a
  // label with one would make the two sides differ.
  const labels = encodeURIComponent(encodeURIComponent(JSON.stringify(LABELS)));
  expect(light).toBe(`https://vault.example/vault/v1/iframes?auth=a+b&translations=${labels}`);
  expect(dark).toBe(light?.replace('&translations', '&theme=dark&translations'));
  expect(light).toContain('Card%2520number');
});

const record = () => {
  const calls: unknown[][] = [];
  const as =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  const callbacks = {
    onIframeLoaded: as('loaded'),
    onVaultTokenFetching: as('fetching'),
    onVaultTokenReady: as('ready'),
    // Drops the detail, which holds a parse error or the whole message, so that the cases compare
    // the type alone.
    onError: (type: string) => void calls.push(['error', type]),
  };
  return { calls, callbacks };
};

test.each([
  ['{"type":"iframe-loaded"}', ['loaded']],
  ['{"type":"vault-token-fetching"}', ['fetching']],
  ['{"type":"vault-token-ready","vaultToken":"secret"}', ['ready', 'secret']],
  ['{"type":"iframe-error"}', ['error', 'IFRAME_ERROR']],
  ['{"type":"vault-token-error","errorMessage":"unsupported bin"}', ['error', 'UNSUPPORTED_BIN']],
  [
    '{"type":"vault-token-error","errorMessage":"unsupported card brand"}',
    ['error', 'UNSUPPORTED_CARD_TYPE'],
  ],
  ['{"type":"vault-token-error","errorMessage":"Unsupported bin"}', ['error', 'VAULT_TOKEN_ERROR']],
  ['{"vaultToken":"secret"', ['error', 'JSON_PARSE_ERROR']],
  ['{"type":"constructor","vaultToken":"secret"}', undefined],
  ['null', undefined],
  ['7', undefined],
])('the message %s', (data, call) => {
  const entries: LogEntry[] = [];
  const stop = addLogSink((entry) => void entries.push(entry));
  const { calls, callbacks } = record();
  onWebViewMessage(data, callbacks);
  stop();
  expect(calls).toEqual(call ? [call] : []);
  // One entry for each message, even for a broken or a dropped one, and the token in none of them.
  expect(entries).toHaveLength(1);
  expect(JSON.stringify(entries)).not.toContain('secret');
});

test('a message counts only from the vault’s own frame and origin', () => {
  const onMessage = jest.fn();
  const onError = jest.fn();
  const { getByTitle } = render(
    <VaultFrame
      {...{ onMessage, onError }}
      onLoad={() => {}}
      src="https://vault.example/form"
      title="Card"
    />,
  );
  const source = (getByTitle('Card') as HTMLIFrameElement).contentWindow;
  const origin = 'https://vault.example';
  const post = (init: MessageEventInit) =>
    window.dispatchEvent(new MessageEvent('message', { data: '{}', ...init }));

  // Each of these four has a single thing wrong: another window, no window, a host that only
  // begins like the vault's, and data that isn't text.
  post({ source: window, origin });
  post({ source: null, origin });
  post({ source, origin: 'https://vault.example.evil.example' });
  post({ source, origin, data: {} });
  expect(onMessage).not.toHaveBeenCalled();
  // The same post with nothing wrong shows that the four weren't refused because of the set-up.
  post({ source, origin });
  expect(onMessage).toHaveBeenCalledTimes(1);
});

test.each([
  ['without the form is given up after some seconds', undefined, [['error', 'IFRAME_TIMEOUT']]],
  ['with the form stays', '{"type":"iframe-loaded"}', [['loaded']]],
])('a page %s', (_, data, expected) => {
  jest.useFakeTimers();
  const { calls, callbacks } = record();
  render(<CreditCardPciVaultIframe auth="access" {...callbacks} />);
  const wait = () => act(() => jest.advanceTimersByTime(20_000));
  const frame = screen.getByTitle('Card details') as HTMLIFrameElement;
  wait();
  // No page came in 20 s, yet nothing is reported: the limit for loading is longer, and the form's
  // 10 s start with the load event.
  expect(calls).toEqual([]);
  const source = frame.contentWindow;
  const { origin } = new URL(frame.src);
  // Comes before the load event, so `isLoaded` is set by the time the page is there, and no second
  // timer starts.
  if (data)
    act(() => void window.dispatchEvent(new MessageEvent('message', { data, source, origin })));
  fireEvent.load(frame);
  wait();
  expect(calls).toEqual(expected);
  jest.useRealTimers();
});
