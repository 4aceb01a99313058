/*
 * Guards the word list behind `useAgentWords` from two sides. The first test gathers the English
 * words that the status and portfolio labels produce and looks for their entries; the second
 * renders sample words and switches the language under them.
 */
import { setAppLocale } from '@frontend/app-core';
import { act, screen } from '@testing-library/react';
import { createElement } from 'react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getPortfolioGroupLabel } from './cards/portfolioBuilder/labels';
import { statusTextForTool } from './runtime/toolStatus';
import { hasText } from './texts';
import { useAgentWords } from './useAgentWords';

runSandbox();

const STATES =
  'streaming awaiting_response running completed failed declined cancelled timed_out unavailable stale';
const CLASSES = ['bundle', 'currency', 'equity', 'fcm', 'network', 'protocol', 'tokenized_asset'];

test('all that is put in English words is known', () => {
  // `spot` is added as a class outside the list. The label is then asked for no allocations, for
  // all eight together and for each alone.
  const allocations = [...CLASSES, 'spot'].map((assetClass) => ({ assetClass }) as never);
  const words = [
    ...STATES.split(' ').map(statusTextForTool),
    ...[[], allocations, ...allocations.map((each) => [each])].map(getPortfolioGroupLabel),
  ];
  // Comparing the leftovers with an empty list makes a failure show which words lack an entry.
  expect(words.filter((each) => !hasText(`ORVAX_CHAT.WORDS.${each.toLowerCase()}`))).toEqual([]);
});

/**
 * One sample for each path: a word found despite its capitals, a balance with an asset, a bare
 * `Balance` that is a word of its own, and one without an entry, which stays English.
 */
const SAID = ['COMPLETED', 'USD Balance', 'Balance', 'Bank account'];
const Words = () => createElement('p', null, SAID.map(useAgentWords()).join());

test('words follow the language, and others stay as the agent has put them', async () => {
  const { store } = await renderApp(Words);
  screen.getByText('Completed,USD Balance,Balance,Bank account');
  act(() => void store.dispatch(setAppLocale('de-DE')));
  try {
    await screen.findByText('Abgeschlossen,Guthaben in USD,Guthaben,Bank account');
  } finally {
    // Set back even if the German text never shows up.
    act(() => void store.dispatch(setAppLocale('en-US')));
  }
});
