import { act, renderHook } from '@testing-library/react';
import { getEntityName } from './accountHooks';
import { useCopyToClipboard } from './useCopyToClipboard';
import { selectCryptoDepositAddress } from './useSelectedCryptoDepositAddress';

const writeText = jest.fn(async () => {});
Object.assign(navigator, { clipboard: { writeText } });

afterEach(() => jest.useRealTimers());

test('says "copied" for two seconds after the last copy, and never after a failed one', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useCopyToClipboard);
  const copy = () => act(() => result.current.handleCopyToClipboard('bc1q'));

  writeText.mockRejectedValueOnce(new Error('denied'));
  await expect(result.current.handleCopyToClipboard('bc1q')).rejects.toThrow();
  expect(result.current.isCopied).toBe(false);

  await copy();
  act(() => jest.advanceTimersByTime(1500));
  await copy();
  act(() => jest.advanceTimersByTime(1999));
  expect(result.current.isCopied).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.isCopied).toBe(false);
});

const expiring = { address: 'expiring', expire_time: '1900000000' };
const lasting = { address: 'lasting', expire_time: '0' };
const unused = { address: 'unused', is_new: true };

test.each([
  [[expiring, lasting, unused], 'expiring', 'expiring'],
  [[expiring, lasting, unused], 'gone', 'unused'],
  [[expiring, lasting], undefined, 'lasting'],
  [[expiring], undefined, undefined],
])('picks the deposit address to show (%#)', (records, chosen, expected) => {
  const entries = records.map((address) => ({ models: { address } }));
  expect(selectCryptoDepositAddress(entries, chosen)?.models.address.address).toBe(expected);
});

test.each([
  ['US', 'Texas', 'Corvane Interactive, Inc.'],
  ['US', 'Maine', 'Corvane Ventures, Inc.'],
  ['DE', 'Berlin', 'Corvane Ventures, Inc.'],
])('names the company for %s, %s', (country, name, company) => {
  expect(getEntityName({ country, province: { name } })).toBe(company);
});
