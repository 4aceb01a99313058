import { Button, OverlayHost } from '@frontend/design-system-ui-kit-mobile';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Popover, PopoverProvider } from './index';

it('opens from either kind of trigger, and makes way when a button is pressed', async () => {
  const [ownPress, learnMore] = [jest.fn(), jest.fn()];
  render(
    <PopoverProvider>
      <Popover title="Fees" buttonPropsList={[{ text: 'Learn more', onPress: learnMore }]}>
        <Button text="Element" onPress={ownPress} />
      </Popover>
      <Popover title="Spread">
        {({ onPress }) => <Button text="Function" onPress={onPress} />}
      </Popover>
      <OverlayHost />
    </PopoverProvider>,
  );
  fireEvent.click(screen.getByText('Element'));
  fireEvent.click(await screen.findByText('Learn more'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect([ownPress.mock.calls.length, learnMore.mock.calls.length]).toEqual([0, 1]);

  fireEvent.click(screen.getByText('Function'));
  expect(screen.getByRole('dialog', { name: 'Spread' }).textContent).toBe('Spread');
});
