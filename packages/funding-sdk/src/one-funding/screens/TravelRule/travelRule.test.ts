/*
 * Pins down two outputs that other systems must agree with: the message that the customer signs,
 * and the web URLs opened from the app.
 */
import { createHash } from 'node:crypto';
import { generateTravelRuleUrlForMobile } from './generateTravelRuleUrlForMobile';
import { constructSignatureMessage } from './signedMessage';

test('the message to sign binds the address to the account, however that is spaced', async () => {
  // The parts are joined without separators, and the space in the account id is gone. A 32-byte
  // digest takes 44 base64 characters, the last of them padding, so 43 remain.
  const digest = createHash('sha3-256').update('Vorlan account holder verification0xAbAA11N84G');
  expect(await constructSignatureMessage({ address: '0xAb', iban: 'AA11 N84G' })).toBe(
    digest.digest('base64').slice(0, 43),
  );
});

test('the address on the web, for each app', () => {
  const params = {
    mode: 'withdraw',
    asset: 'ETH',
    method: 'Ether (Hex)',
    network: 'Base',
  } as const;
  expect(generateTravelRuleUrlForMobile(false, params)).toBe(
    'https://vorlan.example/c/portfolio?funding=withdraw&asset=ETH&network=Base&method=Ether+%28Hex%29&travelRule=true&source=mobile',
  );
  // The ampersand must come out as %26, or it would end the address parameter early.
  const more = { address: 'a&b', inputAmount: 0.5, travelRuleEligibilityId: 'AV-1' };
  expect(generateTravelRuleUrlForMobile(true, { ...params, method: 'M', ...more })).toBe(
    'https://pro.vorlan.example/app/portfolio/overview?travelRule=true&source=mobile&method=M&network=Base&address=a%26b&inputAmount=0.5&eligibilityId=AV-1#dialog/funding/withdraw/ETH/M',
  );
});
