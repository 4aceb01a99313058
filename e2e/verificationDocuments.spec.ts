/*
 * Takes customers through the document part of a verification: camera, file picker, upload,
 * review, rejection and correction, and the detours through Persona and Plaid. Backend controls
 * move a flow on or refuse it, and faults break single requests, so that the screens are tested on
 * both good and bad answers. Permissions, faults and passed steps are set before the action that
 * meets them. Uploads are counted where a double press could send them twice.
 */
import { chromium, type Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { findBrowser, WHOLE_BROWSERS } from '../playwright.config';
import { requireAsset } from '../sandbox/features/market/prices';
import { addEntry } from '../sandbox/features/portfolio/ledger';
import { requireCustomer } from '../sandbox/seeds/customers';
import { watchForLeaks } from './support/secrets';
import { choosePlace } from './support/signUp';
import {
  addPicture,
  createPicture,
  enterPersonalData,
  expectReview,
  passReview,
  pickFile,
  sendPassport,
  TAX_NUMBER,
} from './support/verification';
import { expect, hurry, openAs, test } from './test';

const email = 'unverified@vorlan.test';
/**
 * Names the route both when its calls are counted and when faults are put on it.
 */
const UPLOAD = 'POST /documents';

// The headless shell has no camera, not even a pretended one.
test.use({
  launchOptions: {
    executablePath: findBrowser(WHOLE_BROWSERS) ?? chromium.executablePath(),
    args: ['--use-fake-device-for-media-stream', '--deny-permission-prompts'],
  },
});

/**
 * A string matches any part of a button's name, whatever its case, and the last match wins.
 * Callers anchor a pattern with ^ where a label has to begin with the word.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).last()).toBeVisible();

/**
 * Loads the app, so faults and passed steps that its first requests should meet must be set before
 * this call.
 */
async function startFromBanner(page: Page) {
  await openAs(page, 'unverified');
  await page.getByTestId('HomeBanner-verify').getByRole('button').first().click();
}

test('a new customer goes from the banner through the documents to a first buy', async ({
  page,
  context,
  sandbox,
  backend,
  camera,
}) => {
  // Starts watching before any personal data is typed. The returned check is run after the upload,
  // when the tax number and the picture have both been through the app.
  const expectNoLeak = watchForLeaks(page);
  // The browser is launched with permission prompts denied, so without this grant the camera would
  // be refused, as the next test shows.
  await context.grantPermissions(['camera']);
  await startFromBanner(page);
  await enterPersonalData(page);

  await page.getByRole('radio', { name: 'Driver’s license' }).click();
  await press(page, /^Front/);
  await press(page, 'Take a photo');
  await expect(button(page, 'Switch camera')).toBeVisible();
  // Closing the camera asks whether to go on. “Keep going” returns to the same side of the
  // licence, and “Finish later”, used in the last test, leaves the flow.
  await press(page, 'Close');
  await press(page, 'Keep going');
  await press(page, 'Take a photo');
  await press(page, 'Use this photo');
  // A driver’s license needs both sides, so the front alone must not unlock the step.
  await expect(button(page, 'Continue')).toBeDisabled();
  await pickFile(page, 'Back Add', createPicture(4400, 2400), 'Choose from photos');
  await press(page, 'Use this photo');
  await expect(button(page, 'Remove: Back')).toBeVisible();
  await camera.take('both sides');
  // The second press of the double click must not start another upload. The count of 1 below also
  // shows that both sides travel in a single request.
  await button(page, 'Continue').dblclick();

  await passReview(page, backend, email);
  expect(await backend.calls(UPLOAD)).toBe(1);
  // The marker “base64,” would turn up if a picture leaked as a data URL.
  await expectNoLeak(TAX_NUMBER, 'my-document', 'base64,');
  await press(page, 'Done');

  // Puts a finished deposit of 500 USD straight into the sandbox's ledger, which covers the order
  // of 100 without a walk through the funding screens.
  const { world } = sandbox.server;
  const receive = { asset: requireAsset('USD'), amount: new Decimal(500) };
  addEntry(world, requireCustomer(world, email), {
    type: 'deposit',
    status: 'successful',
    receive,
  });
  // The ledger changed behind the page's back, so the app is loaded again.
  await page.goto('/');
  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: /^Buy/ }).click();
  await press(page, /^Bitcoin BTC/);
  // Anchored at both ends, since an open pattern would also match an amount such as $1000.
  await press(page, /^\$100$/);
  await press(page, 'Review order');
  await expect(page.getByTestId('ReviewTotal')).toHaveText('$100.00');
  await page.getByTestId('SubmitOrder').click();
  await see(page, 'You bought Bitcoin');
});

test('a refused camera, bad files and a failed upload each say what to do', async ({
  page,
  backend,
  camera,
}) => {
  // passFlowStep takes no step name, so the list serves to call it three times. The flow then
  // stands at the documents.
  for (const _step of ['pii', 'address', 'tax']) await backend.control('passFlowStep', { email });
  // The fault wears off after four requests, so that “Try again” can get an answer.
  await backend.fault({ route: 'POST /documents/verification', drop: true, times: 4 });
  await startFromBanner(page);
  await press(page, 'Try again');
  await page.getByRole('radio', { name: 'Identity card' }).click();

  await press(page, /^Front/);
  // This test grants no camera permission, which is what brings up the refusal.
  await press(page, 'Take a photo');
  await see(page, 'We can’t use your camera');
  await press(page, 'Not now');

  const pdf = { name: 'scan.pdf', mimeType: 'application/pdf' };
  // A refused file leaves the slot empty, so the picks that follow can go on using “Front”.
  await pickFile(page, 'Front', {
    name: 'a.txt',
    mimeType: 'text/plain',
    buffer: Buffer.from('a'),
  });
  await see(page, /must be a JPEG, PNG or PDF/);
  // The message counts in decimal megabytes: 12,000,000 bytes read as 12MB, while division by
  // 1,048,576 would give about 11.4.
  await pickFile(page, 'Front', { ...pdf, buffer: Buffer.alloc(12_000_000) });
  await see(page, 'This file is too large (12MB). Choose one of up to 10MB.');
  await camera.take('too large');
  await pickFile(page, 'Front', createPicture(200, 100), 'Choose from photos');
  await see(page, 'This picture is too small');
  await press(page, 'OK');

  // Only the backend can tell that this is no PDF.
  await pickFile(page, 'Front', { ...pdf, buffer: Buffer.alloc(5000) });
  // The type and the size of 5,000 bytes pass the checks in the app, so this file can be used and
  // reaches the upload.
  await press(page, 'Use this file');
  await addPicture(page, 'Back Add');
  await press(page, 'Continue');
  await see(page, /must be a JPEG, PNG or PDF/);
  // Adds only the front again, so the back must have outlived the refusal.
  await addPicture(page, 'Front');

  // Two different failures follow. The dropped upload is reported and can be sent again, and the
  // one whose answer is lost must still end in the review.
  await backend.fault({ route: UPLOAD, drop: true, times: 1 });
  await press(page, 'Continue');
  await see(page, /We couldn’t send your document/);
  await camera.take('failed upload');
  await backend.fault({ route: UPLOAD, loseAnswer: true, times: 1 });
  await press(page, 'Continue');
  await expectReview(page);

  // The reason picks the message and the way out. An expired card can be replaced by another
  // document, here a passport, while the name mismatch in the next test leads to the personal
  // details.
  await backend.control('rejectFlowStep', { email, reason: 'expired' });
  await hurry(page, () => see(page, /It has expired/));
  await sendPassport(page);
  await expectReview(page);
});

test('a name that was mistyped, and a wrong country, can be corrected after the documents', async ({
  page,
  backend,
  camera,
}) => {
  await startFromBanner(page);
  await enterPersonalData(page);
  await page.getByRole('radio', { name: 'Passport' }).click();
  // As wide as an ordinary phone takes it.
  await pickFile(page, 'Document', createPicture(4032, 3024));
  await press(page, 'Use this photo');
  await press(page, 'Continue');
  await expectReview(page);
  // Leaves during the review to show that trading is barred in the meantime.
  await page.goto('/');
  await press(page, 'Trade');
  await see(page, 'You can’t trade while we’re checking your details.');
  await backend.control('rejectFlowStep', { email, reason: 'name_mismatch' });

  // Loads Home afresh, so that the rejection is met there and not on the review screen.
  await page.goto('/');
  await see(page, /We couldn’t accept the last one. Its name is not the one/);
  await camera.take('refused on Home');
  await page.getByTestId('HomeBanner-verify').getByRole('button').first().click();
  await press(page, 'Correct your details');
  await press(page, 'Answer again');
  // Answering again starts from the personal data, and the choice of document comes after it.
  await enterPersonalData(page);
  await see(page, 'Passport');

  await press(page, 'Something not right?');
  // Drops the first reset, so the country can only be changed through “Try again”.
  await backend.fault({ route: 'POST /kyc/flows/{id}/reset', drop: true, times: 1 });
  await press(page, 'Change my country');
  await press(page, 'Try again');
  // Limits the checkbox and “Continue” to this step, as the helpers above search the whole page.
  const step = page.getByTestId('OnboardingCountry');
  await choosePlace(page, 'Country', 'Germany');
  await step.getByRole('checkbox').click();
  await step.getByRole('button', { name: 'Continue' }).click();
  // Waits until the step has left the DOM before the form behind it is read.
  await expect(step).toHaveCount(0);
  await see(page, 'Tell us about yourself');
  // The phone prefix must follow the new country, not only the country's name.
  await see(page, /^Germany, \+49/);
});

test('the identity service can be left, fail and pass', async ({ page, backend }) => {
  await backend.situations({
    'demo@vorlan.test': ['missingDocuments', 'documentsByIdentityService'],
  });
  await openAs(page, 'demo');
  // Accepts several wordings, because this test is not about the label of the prompt.
  await press(page, /^(Get started|Verify|Finish|Continue|Update)/);
  await press(page, 'Finish verifying');
  await see(page, /Our partner Persona/);
  // Leaving and failing both lead back to a screen with “Continue”, so the check can be started a
  // third time and passed.
  for (const ending of ['Leave', 'Fail the check']) {
    await press(page, 'Continue');
    await press(page, ending);
  }
  await see(page, /The check didn’t pass/);
  await press(page, 'Continue');
  await press(page, 'Pass the check');

  // The flow goes on with three uploads in a row: a face photo, a utility bill and a proof of
  // funds. The review begins after the last.
  await see(page, 'Face photo');
  await addPicture(page, 'Your photo');
  await press(page, 'Continue');
  await press(page, 'Which documents count?');
  await see(page, 'Pay slips');
  await page.keyboard.press('Escape');
  await page.getByRole('radio', { name: 'Utility bill' }).click();
  await addPicture(page, 'Document');
  await press(page, 'Continue');
  await see(page, 'Proof of your source of funds');
  await addPicture(page, 'Document');
  await press(page, 'Continue');
  await expectReview(page);
});

test('Plaid can fail, be left and pass', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['plaidAutofill'] });
  await openAs(page, 'demo', '/#/verify');
  await press(page, 'Continue with Plaid');
  await page.getByRole('textbox', { name: 'Phone number' }).fill('+1 555 010 0199');
  await press(page, 'Continue');
  await press(page, 'Fail');
  // The phone number belongs to the attempt that failed, so its box must be gone before the next
  // one.
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await press(page, 'Try again');
  await press(page, 'Leave');
  await expect(button(page, 'Trade')).toBeVisible();
  // Coming back by the route leads straight to Plaid's endings, with neither the opening button
  // nor the phone number asked for again.
  await page.goto('/#/verify');
  await press(page, 'Succeed');
  await see(page, 'You’re all set');
});

test('a verification can be put off from the camera', async ({ page, context, backend }) => {
  await context.grantPermissions(['camera']);
  for (const _step of ['pii', 'address', 'tax']) await backend.control('passFlowStep', { email });
  await startFromBanner(page);
  await page.getByRole('radio', { name: 'Passport' }).click();
  await press(page, /^Document/);
  await press(page, 'Take a photo');
  await expect(button(page, 'Switch camera')).toBeVisible();
  await press(page, 'Close');
  // Putting it off must close the whole flow, not just the camera: the banner is back, and the
  // document step has left the DOM.
  await press(page, 'Finish later');
  await expect(page.getByTestId('HomeBanner-verify')).toBeVisible();
  await expect(page.getByText('Identity document')).toHaveCount(0);
});
