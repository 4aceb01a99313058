import { PUBLIC_WEB_HOST } from '@frontend/linking';
import { fundingStorage } from './fundingStorage';
import {
  createPaylinkFromCode,
  FS_PAYLINKS_KEY,
  getPaylinkForTransaction,
  getStoredPaylinks,
  removeNonPendingPaylinksFromStorage,
  removePaylink,
  storePaylinkForTransaction,
} from './paylinks';
import { identifyPaytagType, isValidPaytagToSearch, stripPaytag } from './paytags';

beforeEach(() => fundingStorage.clear());

test('a link is kept while its transfer is pending, and the last one takes the key along', () => {
  storePaylinkForTransaction('a', 'first');
  storePaylinkForTransaction('b', 'second');
  removeNonPendingPaylinksFromStorage([]);
  expect(getStoredPaylinks()).toEqual({ a: 'first', b: 'second' });
  removeNonPendingPaylinksFromStorage([{ ref_id: 'b' }]);
  expect(['a', 'b'].map(getPaylinkForTransaction)).toEqual([null, 'second']);
  removePaylink('b');
  expect(fundingStorage.contains(FS_PAYLINKS_KEY)).toBe(false);
});

test('a damaged store is dropped', () => {
  fundingStorage.set(FS_PAYLINKS_KEY, '{"a":');
  expect(getStoredPaylinks()).toEqual({});
  expect(fundingStorage.contains(FS_PAYLINKS_KEY)).toBe(false);
});

test.each([
  ['one', 'one#'],
  ['one-two-three', 'one#two'],
])('the code %s leads to %s', (code, end) => {
  expect(createPaylinkFromCode(code)).toBe(`${PUBLIC_WEB_HOST}/pay/${end}`);
});

test.each([
  ['am', 'paytag', false],
  ['a_1', 'paytag', true],
  ['amara.o', 'paytag', false],
  ['to amara@vorlan.test', 'email', true],
])('"%s" is searched as %s: %s', (input, type, isValid) => {
  expect([identifyPaytagType(input), isValidPaytagToSearch(input)]).toEqual([type, isValid]);
});

test('only one leading @ is stripped', () => {
  expect(['@@amara', 'a@b'].map(stripPaytag)).toEqual(['@amara', 'a@b']);
});
