/*
 * Takes a customer through deposits by way of Etana: accepted, refused, and with funds released
 * from custody. The provider's page is replaced by a mock that fetches the sandbox's page with the
 * answer held in `mockAnswer`, and hands back what that page reports. The last test changes this
 * variable between presses to leave the page in three ways.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with “mock”.
 */
let mockAnswer: string | undefined;

jest.mock('../../../../packages/linking/src/openProviderPage', () => ({
  async openProviderPage(url: string) {
    if (!mockAnswer) return undefined;
    const { VORLAN_IAPI_URL } = jest.requireActual('@frontend/app-core');
    // Only the path of the provider's URL is kept; the host becomes the sandbox's, and the query
    // becomes the chosen answer.
    const page = await fetch(`${VORLAN_IAPI_URL}${new URL(url).pathname}?${mockAnswer}`);
    // Where the page holds no answer, the result is undefined, the same as for a page that was
    // closed.
    return /answer: '(.+?)'/.exec(await page.text())?.[1];
  },
}));

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

const email = 'yen@vorlan.test';
const see = async (text: string | RegExp) =>
  (await screen.findAllByText(text)).at(-1) as HTMLElement;
async function press(...texts: string[]) {
  for (const text of texts) fireEvent.click(await see(text));
}

const depositDollars = () =>
  renderRoute('OneFunding', {
    customer: email,
    params: { entrypointDescriptor: { type: 'depositAsset', payload: { asset: 'USD' } } },
  });

test('whom Etana accepts gets details to send to', async () => {
  await depositDollars();
  await press('Bank transfer', 'Etana Connect', 'Share my profile with Etana', 'I understand');
  await see(/^LI45/);
  await see('Reference');
});

test('whom it refuses is led to the other methods, and is not asked again', async () => {
  await sandbox.situations({ [email]: ['etanaRefusal'] });
  await depositDollars();
  await press('Bank transfer', 'Etana Connect', 'Share my profile with Etana');
  // On the second visit “Choose another method” follows “Etana Connect” directly, with no request
  // to share the profile in between.
  await press('Choose another method', 'Bank transfer', 'Etana Connect', 'Choose another method');
  await see('Etana Custody');
});

test('funds in custody are released at Etana, and each way of leaving it is told', async () => {
  await depositDollars();
  // `mockAnswer` is still undefined here, so the page counts as closed without an answer.
  await press('Etana Custody', 'Continue to Etana');
  await see(/^You closed Etana/);
  mockAnswer = 'answer=refuse';
  await press('Continue to Etana');
  await see(/^Nothing was released/);
  mockAnswer = 'answer=approve&amount=640';
  await press('Continue to Etana');
  await see(/^\$640.* is on its way/);
  await sandbox.advanceClock(30_000);
  await see(/^\$640.* is in your portfolio/);
});
