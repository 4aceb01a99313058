/*
 * Plays the daily spin from the rewards hub to the result and the calendar, by dragging, tapping
 * and the keyboard. What matters throughout is how often the spin request reaches the backend: a
 * short pull must send none, and a lost answer or hurried taps must not lead to a second. Each
 * test picks a customer whose state fits it, and sets situations and faults before `openAs` loads
 * the page. `pull` is the gesture that the first test uses, once too short and once far enough.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, passTime, takesPresses, test } from './test';

const SPIN = 'PUT /rewards/spin_to_win/spin';
/**
 * 24 × 60 × 60 × 1000 ms.
 */
const DAY_MS = 86_400_000;

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** Down the track by so many points, and lets go. */
async function pull(page: Page, distance: number) {
  await takesPresses(page);
  const track = await page.getByTestId('RocketSwiper').boundingBox();
  if (!track) throw new Error('There is no swiper');
  // Starts in the middle of the track, 30 px below its upper edge. The pointer ends at `y +
  // distance`, so `distance` is the length of the pull and not a place on the track.
  const [x, y] = [track.x + track.width / 2, track.y + 30];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Twelve moves instead of one jump, so the swiper sees a drag: 220 px arrive in steps of about
  // 18 px.
  await page.mouse.move(x, y + distance, { steps: 12 });
  await page.mouse.up();
}

test('the hub leads to a first spin, which pays what the wheel stops at', async ({
  page,
  backend,
  camera,
}) => {
  await backend.situations({ 'lucky@vorlan.test': ['spinJackpot'] });
  await openAs(page, 'lucky', '/rewards');
  await press(page, 'Play now');
  await expect(page.getByText('Win up to $2,500 in crypto')).toBeVisible();
  await camera.take('Primer');
  await press(page, 'Play now');

  // 90 px is too short: the hint shows and the backend has had no call. The pull of 220 px below
  // launches.
  await pull(page, 90);
  await expect(page.getByText('Pull down and let go')).toBeVisible();
  expect(await backend.calls(SPIN)).toBe(0);
  await camera.take('Ready');
  await pull(page, 220);
  await expect(page.getByTestId('SpinGameWheel')).toBeVisible();
  await camera.take('Turning');
  await hurry(page, () => expect(page.getByText('Jackpot! You won $2,500')).toBeVisible());
  await camera.take('Jackpot');
  expect(await backend.calls(SPIN)).toBe(1);

  await press(page, 'See my calendar');
  const calendar = page.getByTestId('SpinGameCalendar');
  await expect(calendar.getByText('$2,500 won so far')).toBeVisible();
  await expect(calendar.getByText(/Next spin in/)).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Close');
  await expect(page.getByText('Rewards for you')).toBeVisible();
});

test('a lost answer shows the day’s result, and never spins again', async ({ page, backend }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await backend.fault({ route: SPIN, loseAnswer: true });
  await openAs(page, 'demo', '/rewards');
  await press(page, 'Spin now');
  const launch = page.getByRole('button', { name: 'Or launch with a tap' });
  await expect(launch).toBeEnabled();
  await launch.evaluate((button) => {
    // The three clicks run in one go inside the page, with no time between them for a new
    // rendering to disable the button. Clicks by Playwright would be separate round trips and
    // could miss this case.
    for (const _tap of [1, 2, 3]) (button as HTMLElement).click();
  });
  await hurry(page, () => expect(page.getByTestId('SpinGameTip')).toBeVisible());
  // Counts the taps and any retry after the lost answer together: one request in all.
  expect(await backend.calls(SPIN)).toBe(1);

  await press(page, 'Protect my account');
  await expect(page.getByText('Add a second factor')).toBeVisible();
});

test('a spin that never arrived is still there', async ({ page, backend }) => {
  // The request is dropped once, so no spin was used up, and after closing the message the hub
  // must offer it again.
  await backend.fault({ route: SPIN, drop: true, times: 1 });
  await openAs(page, 'demo', '/rewards');
  await press(page, 'Spin now');
  await press(page, 'Or launch with a tap');
  await hurry(page, () => expect(page.getByText('We lost sight of your rocket')).toBeVisible());
  await press(page, 'Close');
  await press(page, 'Spin now');
  await takesPresses(page);
  // Launches by keyboard, which has to work without the drag or the tap button.
  await page.getByRole('button', { name: 'Launch the rocket' }).press('Enter');
  await hurry(page, () => expect(page.getByTestId('SpinGameTip')).toBeVisible());
});

test('the next spin comes by itself', async ({ page }) => {
  await openAs(page, 'collector', '/rewards/spin-calendar');
  await expect(page.getByTestId('SpinGameCalendar').getByText(/Next spin in/)).toBeVisible();
  // Lets a day pass while the calendar stays open. The button must appear without a reload.
  await passTime(page, DAY_MS);
  await hurry(page, () => expect(page.getByRole('button', { name: 'Spin now' })).toBeVisible());
});

test('before the first trade, a link to the calendar says how to get a spin', async ({ page }) => {
  await openAs(page, 'empty', '/rewards/spin-calendar');
  await press(page, 'See how it works');
  await expect(page.getByRole('button', { name: 'Make a trade' })).toBeVisible();
});
