/** What the vault's form would hand to the app, for a card that is typed into it. */
export async function typeIntoVault(origin: string, auth: string | undefined, number: string) {
  const response = await fetch(`${origin}/vault/v1/tokens`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: auth ?? '' },
    body: JSON.stringify({ number, month: 4, year: 2032 }),
  });
  return (await response.json()) as { vaultToken?: string; errorMessage?: string };
}

/** Answers as the customer would, and gives what the issuer's last page hands to the app. */
export async function answerIssuer(url: string | undefined, answer: 'approve' | 'refuse') {
  const page = await fetch(`${url}?answer=${answer}`);
  return /"paRes":"(\w+)"/.exec(await page.text())?.[1] ?? '';
}

export const TEST_NUMBERS = {
  pays: '4012888888881881',
  asksIssuer: '4000000000003220',
  unsupportedRange: '4111111111111111',
  unsupportedBrand: '378282246310005',
};
