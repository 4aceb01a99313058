import { act, fireEvent, render, screen } from '@testing-library/react';
import { OverlayHost } from '../Overlay';
import { closeAlert, showAlert } from '.';

function ask() {
  const answers: string[] = [];
  render(<OverlayHost />);
  act(() =>
    showAlert({
      title: 'Remove this card?',
      buttons: [{ text: 'Remove', style: 'destructive', onPress: () => answers.push('remove') }],
      onDismiss: () => answers.push('cancel'),
      onTakenAway: () => answers.push('none'),
    }),
  );
  screen.getByRole('dialog', { name: 'Remove this card?' });
  return answers;
}

test.each([
  ['remove', () => screen.getByText('Remove')],
  ['cancel', () => screen.getByText('Cancel')],
  ['cancel', () => screen.getByTestId('ModalBackdrop')],
])('a double tap answers "%s" once, and closes it', (answer, find) => {
  const answers = ask();
  const target = find();
  act(() => {
    fireEvent.click(target);
    fireEvent.click(target);
  });
  expect([answers, screen.queryByRole('dialog')]).toEqual([[answer], null]);
});

test('one that is taken away has had no answer', () => {
  const answers = ask();
  act(closeAlert);
  act(closeAlert);
  expect(answers).toEqual(['none']);
});
