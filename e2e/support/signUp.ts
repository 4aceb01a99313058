import { expect, type Page } from '@playwright/test';
import { readLatestMail } from './secrets';

export const NEW_EMAIL = 'newcomer@example.test';
export const NEW_PASSWORD = 'seven-league-b00ts';

export const pressOn = (page: Page, screen: string, name: string) =>
  page.getByTestId(screen).getByRole('button', { name, exact: true }).click();

export async function fillSignUpForm(page: Page, email = NEW_EMAIL, password = NEW_PASSWORD) {
  const form = page.getByTestId('OnboardingEmail');
  await form.getByLabel('E-mail', { exact: true }).fill(email);
  await form.getByLabel('Password', { exact: true }).fill(password);
  await pressOn(page, 'OnboardingEmail', 'Continue');
}

/** From the start screen, which is opened if the page is still blank, up to sending the form. */
export async function submitSignUp(page: Page, email = NEW_EMAIL, password = NEW_PASSWORD) {
  if (page.url() === 'about:blank') await page.goto('/');
  await pressOn(page, 'WelcomeScreen', 'Create an account');
  await fillSignUpForm(page, email, password);
}

export async function readActivationCode(page: Page): Promise<string> {
  const { text } = await readLatestMail(page);
  return /\d{6}/.exec(text)?.[0] ?? '';
}

/** The last digit sends it. */
export const enterActivationCode = (page: Page, code: string) =>
  page.getByTestId('OnboardingVerifyEmail').getByLabel('Activation code').fill(code);

export async function choosePlace(page: Page, field: 'Country' | 'Region', name: string) {
  await page.getByTestId(`${field.toLowerCase()}Dropdown`).click();
  await page.getByPlaceholder('Search').last().fill(name);
  // The list follows the typing a moment later, and a press on a row that moves is lost.
  await expect(page.getByRole('radio').first()).toHaveAccessibleName(name);
  await page.getByRole('radio', { name, exact: true }).click();
}

interface NewCustomer {
  email?: string;
  /** As the pickers name them. */
  country?: string;
  region?: string;
}

/** Makes a new customer, and ends on whatever follows the country step. */
export async function signUp(
  page: Page,
  { email = NEW_EMAIL, country = 'United States', region }: NewCustomer = {},
) {
  await submitSignUp(page, email);
  await finishSignUp(page, { country, region });
}

/** From the activation code on. */
export async function finishSignUp(
  page: Page,
  { country = 'United States', region }: Omit<NewCustomer, 'email'> = {},
) {
  await expect(page.getByTestId('OnboardingVerifyEmail')).toBeVisible();
  await enterActivationCode(page, await readActivationCode(page));
  await choosePlace(page, 'Country', country);
  const state = region ?? (country === 'United States' ? 'Wyoming' : undefined);
  if (state) await choosePlace(page, 'Region', state);
  const step = page.getByTestId('OnboardingCountry');
  await expect(step).toBeVisible();
  for (const terms of await step.getByRole('checkbox').all()) await terms.click();
  await pressOn(page, 'OnboardingCountry', 'Continue');
  await expect(step).toHaveCount(0);
}
