/*
 * Checks that a screen reader hears each new text once, whichever way the platform speaks it. A
 * form holds an amount, a note in a live region and two kinds of error, and each step changes one
 * of them by a new render or by the note's own state. On Android the live regions are checked and
 * the app must announce nothing; on an iPhone its announcements are collected and compared.
 */
import { HeroAmount } from '@frontend/amount-input';
import { ErrorNotice, FieldError, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Set when `Note` renders, so it can be called only after the form is on the screen.
 */
let setNote: (note: string) => void;

/** Changes by itself, without a render of what stands around it. */
function Note() {
  const [note, set] = useState('You have $5.00');
  setNote = set;
  return <Text>{note}</Text>;
}

const Form = ({ error, amount }: { error?: string; amount: string }) => (
  <>
    <Text>Silent</Text>
    <HeroAmount
      parts={{ value: amount, currency: '$', currencyIsPrimary: true, decimalChar: '.' }}
    />
    <Layout aria-live="polite" testID="note">
      <Note />
    </Layout>
    <FieldError text={error} />
    <ErrorNotice text={error && 'Nothing was sent'} />
  </>
);

test('what appears or changes by itself is heard once', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  // Takes the recorded calls out as it reads them, so each answer holds only what was announced
  // since the last one.
  const heard = () => announce.mock.calls.splice(0).map(([words]) => words);
  render(<Form amount="1" />);
  if (Platform.OS === 'android') {
    screen.rerender(<Form amount="1" error="Too short" />);
    expect(screen.getByText('Too short').props.accessibilityLiveRegion).toBe('polite');
    expect(screen.getByTestId('note').props.accessibilityLiveRegion).toBe('polite');
    // Android speaks a live region by itself, and an announcement on top of it would be heard
    // twice.
    expect(heard()).toEqual([]);
    return;
  }
  // The amount and the note are spoken as they appear, while the plain text beside them is not.
  expect(heard()).toEqual(['$1', 'You have $5.00']);
  screen.rerender(<Form amount="12" />);
  expect(heard()).toEqual(['$12']);
  // Renders `Note` alone. The live region around it gets no new props and must still notice the
  // change.
  act(() => setNote('You have only $5.00'));
  expect(heard()).toEqual(['You have only $5.00']);
  screen.rerender(<Form amount="12" error="Too short" />);
  expect(heard()).toEqual(['Too short', 'Nothing was sent']);
  // The same props once more: a render without a change must not repeat the errors.
  screen.rerender(<Form amount="12" error="Too short" />);
  expect(heard()).toEqual([]);
});
