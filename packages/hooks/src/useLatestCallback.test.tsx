/*
 * Renders a memoised component twice with different names, then fires the app-state listeners by
 * hand. The one greeting expected has to carry the second name.
 */
import { render } from '@testing-library/react';
import { memo, useState } from 'react';
import { AppState } from 'react-native';
import { useListenAppActiveState } from './useListenAppActiveState';

const Listener = memo(function Listener(props: { name: string; heard: string[] }) {
  const [greeting] = useState('Hello');
  useListenAppActiveState(() => void props.heard.push(`${greeting}, ${props.name}`));
  return null;
});

test('what a memoised component hears, it answers with its latest values', () => {
  const listeners: ((state: 'active') => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener as (state: 'active') => void);
    return { remove: jest.fn() };
  });
  const heard: string[] = [];
  const { rerender } = render(<Listener heard={heard} name="first" />);
  rerender(<Listener heard={heard} name="second" />);
  // Calls whatever was ever registered. Had the second render subscribed again, two entries would
  // be heard; had the callback gone stale, "first" would be.
  for (const listener of listeners) listener('active');
  expect(heard).toEqual(['Hello, second']);
});
