/*
 * Fills in a verification whose pages the server describes, and checks that answers survive
 * mistakes, a refusal and a lost reply. The long test goes through three pages, is sent back to
 * the first, corrects one answer and sends again, then confirms with a code and waits for the
 * result. The short one covers a component that the app doesn't know.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

const DEMO = 'demo@vorlan.test';
/**
 * Holds the route's template and not a real id, so calls are counted whichever flow they belong
 * to.
 */
const SUBMIT = 'POST /kyc/flows/{id}';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();
/**
 * Exact names keep “City” from matching a longer label, and last() takes the latest box where a
 * name occurs twice.
 */
const box = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();

/**
 * Touches only the boxes it is given. A later call can thus mend one answer and leave the others
 * as they were.
 */
async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts)) await box(page, name).fill(text);
}

async function openReview(page: Page) {
  await openAs(page, 'demo', '/');
  await press(page, 'Verify identity');
}

test('a flow that only the server describes is drawn, checked and sent', async ({
  page,
  context,
  backend,
  camera,
}) => {
  await backend.situations({ [DEMO]: ['accountReview'] });
  await openReview(page);
  await press(page, 'Why do we ask?');
  await expect(page.getByText('Why we ask', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Start the review');

  // Day, month and year are each in range, but 31 February doesn't exist, so the date has to be
  // checked as a whole. The next call changes only the day, which makes it 14 February 1990.
  await fill(page, { 'First name': 'Dana', Day: '31', Month: '02', Year: '1990' });
  await press(page, 'Continue');
  await expect(page.getByText('Enter a valid date.')).toBeVisible();
  await camera.take('mistakes');
  await fill(page, {
    'Last name': 'Moss',
    Day: '14',
    'E-mail for statements': 'dana@mail.invalid',
    'Phone number': '+1 555 010 0199',
  });
  await press(page, 'Nationality');
  await page.getByPlaceholder('Search').fill('germ');
  await page.getByRole('radio', { name: 'Germany' }).click();
  await press(page, 'City of birth');
  await press(page, 'Boston');
  // Closing halfway and choosing to keep going must not lose the answers given so far.
  await press(page, 'Close');
  await press(page, 'Keep going');
  await press(page, 'Continue');

  await press(page, 'Search for your address');
  await page.getByPlaceholder('Search').fill('maple');
  await press(page, /48 Maple Avenue/);
  // The chosen suggestion fills in the separate address boxes. The city is looked at later, after
  // the refusal.
  await expect(box(page, 'Postal code')).toHaveValue('78701');
  // Permission and position must both be in place before the button asks the browser for them.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 30.27, longitude: -97.74 });
  await press(page, 'Share my location');
  await expect(page.getByText('Your location will be sent with your answers.')).toBeVisible();
  await press(page, 'Continue');

  await page.getByRole('radio', { name: 'Employed' }).click();
  await fill(page, { Employer: 'Acme', 'Share of savings invested (%)': '10' });
  await page.getByRole('checkbox', { name: /Salary/ }).click();
  await camera.take('choices');
  await press(page, 'Where you pay tax');
  await page.getByRole('checkbox', { name: 'Albania' }).click();
  await press(page, 'Done');
  // Without exact, “No” would match any option that contains these letters.
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await press(page, /^Add$/);
  await fill(page, { 'First name': 'Sam', 'Last name': 'Moss' });
  await page.getByRole('checkbox', { name: /complete and true/ }).click();
  await camera.take('list');
  // The address at mail.invalid got past the first page, so its refusal comes only now, from the
  // server.
  await press(page, 'Continue');

  // A refused answer leads back to its page, where nothing is lost.
  await expect(page.getByText(/• E-mail for statements/)).toBeVisible();
  await press(page, 'Try again');
  await expect(box(page, 'First name')).toHaveValue('Dana');
  await expect(page.getByRole('button', { name: 'Contact support' })).toBeVisible();
  await fill(page, { 'E-mail for statements': 'dana@mail.test' });
  await press(page, 'Continue');
  await expect(box(page, 'City')).toHaveValue('Austin');
  await press(page, 'Continue');
  await expect(box(page, 'Employer')).toHaveValue('Acme');

  await backend.fault({ route: SUBMIT, loseAnswer: true, times: 1 });
  // Has no last(), so strict mode demands that a single “Continue” is present. The double click
  // must not add a call to the count below.
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await box(page, 'Code').fill('123456');
  await press(page, 'Agree and continue');
  await expect(page.getByText('Checking your answers')).toBeVisible();
  // Four calls fit the refused attempt, the one whose answer was lost, its repeat, and the one
  // that carries the code.
  expect(await backend.calls(SUBMIT)).toBe(4);
  // The check of the answers takes time on the server, so its clock is moved on by 3 seconds
  // before the result is awaited.
  await backend.advanceClock(3000);
  await hurry(page, () => expect(page.getByText('You’re all set')).toBeVisible());
  await press(page, 'Done');
  await expect(page.getByText('You’re all set')).toBeHidden();
});

test('a step with an unknown component is offered on the web', async ({ page, backend }) => {
  await backend.situations({ [DEMO]: ['unknownComponent'] });
  await openReview(page);
  await expect(page.getByRole('button', { name: 'Verify on the web' })).toBeVisible();
  // Passes only if no part of the step is drawn next to the offer.
  await expect(page.getByText('Sign here')).toBeHidden();
});
