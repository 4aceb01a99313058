import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { stretchPasscode as inBrowsers } from './stretchPasscode';

const { stretchPasscode: onPhones } = jest.requireActual('./stretchPasscode.ts');

// Sessions that are stored on a device were encrypted with keys of this kind.
test.each([
  ['browsers', inBrowsers],
  ['phones', onPhones],
])('%s find the standard’s key for a passcode', async (_device, stretchPasscode) => {
  const key = await stretchPasscode(utf8ToBytes('password'), utf8ToBytes('salt'), 4096);
  expect(bytesToHex(key)).toBe('c5e478d59288c841aa530db6845c4c8d962893a001ce4e11a4963873aa98134a');
});
