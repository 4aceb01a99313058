/*
 * Checks which button is offered for a choice of programmes, and then the settings screen as a
 * whole against a sandbox backend. The helpers find controls by role and accessible name, so the
 * tests depend on the labels that the components set. All tests share one backend, and those that
 * need a failure put it in place themselves.
 */
import { RewardTypes } from '@frontend/earn-sdk';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { AutoEarnProgramButtons } from './AutoEarnProgramButtons';
import { getLearnMoreArticle } from './learnMore';

const backend = runSandbox();
const { Staking, OptInRewards, Defi } = RewardTypes;

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const stakingSwitch = () => screen.findByRole('switch', { name: 'Staking rewards' });
/**
 * Gives the attribute as text, so it is compared with 'true' and 'false', not with booleans.
 */
const isOn = async () => (await stakingSwitch()).getAttribute('aria-checked');

// The columns are: skipping allowed, required, chosen, the button's text, and whether it can be
// pressed. The first two rows differ only in the choice, which shows that an empty requirement
// still needs one programme chosen.
test.each<[boolean, RewardTypes[] | undefined, RewardTypes[], string, boolean]>([
  [false, [], [], 'Turn on', false],
  [false, [], [Staking], 'Turn on', true],
  [false, undefined, [Staking], 'Turn on', false],
  [true, [Staking], [Staking, OptInRewards], 'Turn on', true],
  [true, [Staking], [OptInRewards], 'Not now', true],
  [true, undefined, [Staking], 'Not now', true],
])(
  'with skipping allowed: %s, required: %j and chosen: %j the button is "%s"',
  (allowContinueWithoutSelections, requiredToContinue, rewardsToActivate, name, isEnabled) => {
    // One mock serves both handlers. The name already tells which button is shown, so the count
    // only has to tell whether it reacts: one call if enabled, none if disabled.
    const done = jest.fn();
    render(
      <AutoEarnProgramButtons
        {...{ allowContinueWithoutSelections, requiredToContinue, rewardsToActivate }}
        isLoading={false}
        onAgree={done}
        onSkip={done}
      />,
    );
    fireEvent.click(screen.getByRole('button', { name }));
    expect(done).toHaveBeenCalledTimes(isEnabled ? 1 : 0);
  },
);

test('a programme is paused only by its panel, and switched on again at once', async () => {
  await backend.beUnkind();
  await renderRoute('AutoEarnSettings', { customer: 'totp@vorlan.test' });
  await waitFor(async () => expect(await isOn()).toBe('true'));
  fireEvent.click(await stakingSwitch());
  await press('Keep earning');
  await waitFor(async () => expect(await isOn()).toBe('true'));
  // Opening the panel and keeping the programme must not send anything, though the switch was
  // shown as off meanwhile.
  expect(await backend.calls('PUT /earn/auto/set')).toBe(0);

  fireEvent.click(await stakingSwitch());
  await press('Pause');
  // The panel goes back only after a successful update, so its absence shows that the pause went
  // through.
  await waitFor(() => expect(screen.queryByTestId('AutoEarnPausePanel')).toBeNull());
  expect(await isOn()).toBe('false');
  fireEvent.click(await stakingSwitch());
  await waitFor(async () => expect(await isOn()).toBe('true'));
  // One request for the pause and one for switching on again, which opens no panel.
  await waitFor(async () => expect(await backend.calls('PUT /earn/auto/set')).toBe(2));
  expect(getLearnMoreArticle(Defi, false)).toBeUndefined();
});

test('where no programme is offered, nothing leads to turning one on', async () => {
  // An empty result stands for a customer to whom no programme is offered, as opposed to one who
  // has them all switched off.
  await backend.fault({ route: 'GET /earn/auto/set', body: { result: {}, errors: [] } });
  await renderRoute('AutoEarnSettings', { customer: 'totp@vorlan.test' });
  await screen.findByText('Not available to you');
  expect(screen.queryByText('See how it works')).toBeNull();
  // Takes the fault away again, so that the next test can load its programmes.
  await backend.endFaults();
});

test('a pause of which nobody knows is not told as refused', async () => {
  await renderRoute('AutoEarnSettings', { customer: 'totp@vorlan.test' });
  await waitFor(async () => expect(await isOn()).toBe('true'));
  fireEvent.click(await stakingSwitch());
  // Put in place only after the programme was seen to be on; earlier, the screen could not have
  // loaded it. Both methods fail, so neither the update nor a fresh read can tell whether the
  // pause took effect.
  for (const method of ['GET', 'PUT'])
    await backend.fault({ route: `${method} /earn/auto/set`, status: 503 });
  await press('Pause');
  // Matches only the beginning, which is what sets this message apart from a plain refusal.
  await screen.findByText(/^We can’t tell yet/);
});
