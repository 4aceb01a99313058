/** Stands in for `openProviderPage`: the customer approves at once. */
export async function openProviderPage(url: string) {
  const { VORLAN_IAPI_URL } = jest.requireActual('@frontend/app-core');
  const page = await fetch(`${VORLAN_IAPI_URL}${new URL(url).pathname}?answer=approve`);
  return /answer: '(.+?)'/.exec(await page.text())?.[1];
}
