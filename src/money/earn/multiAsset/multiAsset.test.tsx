/*
 * Drives the staking flow through rendered routes against one sandbox backend, which is reset
 * after each test. The helpers find controls by their visible names and wait for them, so a test
 * reads as a series of customer steps. Covered are a partial failure with its retry, a currency
 * change on the way, a fallen price and an unverified customer.
 */
import { setQuote } from '@frontend/app-core';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';

const backend = runSandbox();
afterEach(() => backend.reset());
const ALLOCATE = 'POST /earn/strategies/{strategyId}/allocate';

/**
 * Waits until the button is both present and enabled, because finding it by role also succeeds
 * while it is disabled.
 */
const findEnabled = (name: string) =>
  waitFor(() => {
    const button = screen.getByRole('button', { name });
    expect(button.getAttribute('aria-disabled')).not.toBe('true');
    return button;
  });
const press = async (name: string) => fireEvent.click(await findEnabled(name));
const enter = async (asset: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(`Amount of ${asset}`), { target: { value } });
/**
 * Reads the text of the whole body, so a pattern can span several elements.
 */
const shows = (text: string | RegExp) =>
  waitFor(() => expect(document.body.textContent).toMatch(text));

test('several assets are staked at once, and a retry repeats only the one that failed', async () => {
  await renderRoute('MultiAssetStaking', { customer: 'demo@vorlan.test' });
  await screen.findByLabelText('Amount of SOL');
  // Emptying the fields overrides the suggested amounts, so that just SOL and BTC are staked and
  // the calls can be counted.
  for (const field of screen.getAllByRole('textbox')) {
    fireEvent.change(field, { target: { value: '' } });
  }
  await enter('SOL', '1');
  await shows(/Enter at least/);
  await enter('SOL', '100');
  await enter('BTC', '100');
  await press('Review');
  // The fault is spent on one call, so the first stake fails while the run still goes on to the
  // second.
  await backend.fault({ route: ALLOCATE, status: 400, times: 1 });
  await press('Stake all');
  await shows(/Not staked.*Staked/);

  // Going back doesn't stake the others again.
  await press('Back');
  await press('Review');
  await backend.fault({ route: ALLOCATE, status: 400, times: 1 });
  await press('Stake all');
  await press('Stake the rest');
  await waitFor(() => expect(screen.queryByTestId('MultiAssetStakingReview')).toBeNull());
  // Two calls come from the first run, one from the failure after going back and one from the last
  // retry. A higher count would mean that a staked asset was sent again.
  expect(await backend.calls(ALLOCATE)).toBe(4);
});

test('what was typed in dollars is never staked as yen, when another tab changes the currency', async () => {
  const { store } = await renderRoute('MultiAssetStaking', { customer: 'demo@vorlan.test' });
  await enter('SOL', '100');
  const typed = () => screen.findByLabelText<HTMLInputElement>('Amount of SOL');
  act(() => void store.dispatch(setQuote('JPY')));
  // The stack shows typed amounts as 0 in another currency but keeps the draft itself, which is
  // why $100 returns with USD below.
  await waitFor(async () => expect((await typed()).value).toBe(''));
  act(() => void store.dispatch(setQuote('USD')));
  await waitFor(async () => expect((await typed()).value).toBe('$100'));
  await press('Review');
  const title = (await screen.findByText(/^Stake \$/)).textContent ?? '';
  act(() => void store.dispatch(setQuote('JPY')));
  // The title is looked up once the refetches have settled, as a late one could still change it.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  screen.getByText(title);
  act(() => void store.dispatch(setQuote('USD')));
});

test('who stakes all of an asset still does after its price has fallen', async () => {
  await renderRoute('MultiAssetStaking', { customer: 'demo@vorlan.test' });
  await enter('SOL', '100');
  await backend.control('movePrice', { asset: 'BTC', to: '50000' });
  // Invalidating makes the queries in use fetch again, which brings in the moved price.
  await act(() => queryClient.invalidateQueries());
  const { value } = await screen.findByLabelText<HTMLInputElement>('Amount of BTC');
  // The field leaves out the zeros at the end.
  expect(document.body.textContent).toMatch(new RegExp(`Bitcoin\\${value}[.0]* available`));
  await findEnabled('Review');
});

test('who has yet to verify their identity is led there before they choose amounts', async () => {
  await backend.situations({ 'demo@vorlan.test': ['unverified'] });
  await renderRoute('MultiAssetStaking', { customer: 'demo@vorlan.test' });
  await shows(/Tell us about yourself/);
});
