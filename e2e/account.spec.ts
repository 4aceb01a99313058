import type { Page } from '@playwright/test';
import { expect, openAs, takesPresses, test } from './test';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });

test('what a customer sets acts at once, and lasts', async ({ page }) => {
  await openAs(page, 'demo', '/account');
  await button(page, /^Preferences/).click();
  await button(page, /^Number format/).click();
  await radio(page, '1.234.567,89').click();
  await page.goBack();
  await expect(button(page, /^Number format/)).toContainText('1.234.567,89');

  await button(page, 'Messages from us').click();
  await radio(page, /^Everything/).click();
  await expect(radio(page, /^Everything/)).toBeChecked();
  await button(page, 'Choose each message').click();
  const offers = page.getByRole('switch', { name: 'Offers and rewards' });
  await offers.click();
  await expect(offers).not.toBeChecked();
  await page.goBack();
  await expect(radio(page, /^Your own selection/)).toBeChecked();

  await page.reload();
  await expect(radio(page, /^Your own selection/)).toBeChecked();
  await page.goBack();
  await expect(button(page, /^Number format/)).toContainText('1.234.567,89');

  await page.getByRole('switch', { name: 'Force Right to Left layout' }).click();
  await button(page, 'OK').click();
  await expect(page.locator('html')).not.toHaveAttribute('dir', 'rtl');
  await page.reload();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  const [icon, label] = await Promise.all(
    [/^Language/, 'English'].map((text) => page.getByText(text).first().boundingBox()),
  );
  expect(icon?.x).toBeGreaterThan(label?.x ?? Number.NaN);
});

test('customers and visitors can give feedback, and read what is new', async ({ page }) => {
  const giveFeedback = async () => {
    await button(page, 'Give feedback').click();
    const survey = page.frameLocator('iframe[title="Give feedback"]');
    await survey.getByLabel('How do you like the app?').fill('Well');
    // A click inside a frame doesn't see that the frame itself still moves.
    await takesPresses(page);
    await survey.getByRole('button', { name: 'Send' }).click();
    await expect(survey.getByText('Thank you')).toBeVisible();
    await page.goBack();
  };
  await openAs(page, 'demo', '/account');
  await giveFeedback();
  await button(page, 'What’s new').click();
  await button(page, 'Got it').click();
  await button(page, 'Sign out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  await page.getByRole('button', { name: 'Account', exact: true }).click();
  await giveFeedback();
  await button(page, 'Create account').click();
  await expect(page).toHaveURL('/sign-up');
});
