import { createRuleTest } from '@frontend/explore-content';
import { getStatsigClient } from '@frontend/statsig';
import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useUserRules } from './useUserRules';

runSandbox();

function Offers() {
  const isShown = createRuleTest(useUserRules(), {
    statsigClient: getStatsigClient(),
    onExperimentStarted: undefined,
  });
  const inStates = (policy: string, state: string) =>
    isShown([{ rule: 'state', policy, states: [state] }]) ? `${policy} ${state}` : [];
  const shown = ['WY', 'NY'].flatMap((state) => [
    inStates('whitelist', state),
    inStates('blacklist', state),
  ]);
  return <Text>{shown.flat().join(', ')}</Text>;
}

test('an offer for some states shows to those who live there', async () => {
  await renderApp(Offers, { customer: 'demo' });
  expect(await screen.findByText('whitelist WY, blacklist NY')).toBeTruthy();
});
