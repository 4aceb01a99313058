/*
 * Runs useUserRules inside the rendered app and passes its result to createRuleTest, as content
 * does. The first test changes flags and experiment state while the app is open and expects the
 * offers to follow; the second covers a customer without stored preferences.
 */
import { setFeatureFlags } from '@frontend/app-core';
import { createRuleTest } from '@frontend/explore-content';
import { getStatsigClient } from '@frontend/statsig';
import { act, screen } from '@testing-library/react';
import { useMemo } from 'react';
import { Text } from 'react-native';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useUserRules } from './useUserRules';

const backend = runSandbox();

/**
 * One offer for each way a rule can decide. The demo customer counts as being in WY, so "elsewhere
 * only" and "not here" must never appear.
 */
const OFFERS = {
  'here only': { rule: 'state', policy: 'whitelist', states: ['WY'] },
  'elsewhere only': { rule: 'state', policy: 'whitelist', states: ['NY'] },
  'not here': { rule: 'state', policy: 'blacklist', states: ['WY'] },
  released: { rule: 'featureFlag', policy: 'whitelist', list: 'default, new-offer' },
  tried: {
    rule: 'experiment',
    policy: 'whitelist',
    experiment: { name: 'offer_v1', variant: 'B' },
  },
};

/**
 * The memo depends on rules alone, so the test fails if useUserRules returns the same object after
 * a relevant change.
 */
function Offers() {
  const rules = useUserRules();
  // As content does: it is filtered anew only for new rules.
  const shown = useMemo(() => {
    const statsigClient = getStatsigClient();
    const isShown = createRuleTest(rules, { statsigClient, onExperimentStarted: undefined });
    return Object.entries(OFFERS).flatMap(([name, rule]) => (isShown([rule]) ? name : []));
  }, [rules]);
  return <Text>{shown.join(', ')}</Text>;
}

test('an offer shows to those in its states, with its flag and in its experiment', async () => {
  const client = getStatsigClient();
  const loadingStatus = jest.spyOn(client, 'loadingStatus', 'get').mockReturnValue('Loading');
  // Spied on before the app renders, so that the listeners it registers are recorded and can be
  // called by hand below.
  const on = jest.spyOn(client, 'on');
  const { store } = await renderApp(Offers, { customer: 'demo' });
  expect(await screen.findByText('here only, released')).toBeTruthy();
  act(() => void store.dispatch(setFeatureFlags({ 'new-offer': false })));
  expect(await screen.findByText('here only')).toBeTruthy();
  // The status has to change before the listeners are called, since they lead the hook to read it
  // again. The flag is still off, so the last expectation has "tried" but not "released".
  loadingStatus.mockReturnValue('Ready');
  jest.spyOn(client, 'getExperiment').mockReturnValue({ get: () => 'B' });
  act(() => {
    for (const [, tellOfNewValues] of on.mock.calls) tellOfNewValues();
  });
  expect(await screen.findByText('here only, tried')).toBeTruthy();
});

function Advertisement() {
  const inputs = { statsigClient: getStatsigClient(), onExperimentStarted: undefined };
  const isShown = createRuleTest(useUserRules(), inputs);
  return isShown([{ rule: 'subscription', policy: 'blacklist' }]) && <Text>Join</Text>;
}

test('a membership is advertised to a customer of whom no facts are kept', async () => {
  // An empty result stands for a customer with no stored facts. It is set before rendering so that
  // the first request already gets it.
  await backend.fault({ route: 'GET /preferences', body: { errors: [], result: {} } });
  await renderApp(Advertisement, { customer: 'demo' });
  expect(await screen.findByText('Join')).toBeTruthy();
});
