/*
 * Renders one sheet built by `infoSheets` inside a hand-made navigation object, with the
 * parameters supplied through the route context, and taps its action twice.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { infoSheets } from '.';

test('a row shows its parameters, and a double tap closes the sheet and then acts once', async () => {
  // `goBack` and the action write to the same list, so it shows their order as well as their
  // number.
  const steps: string[] = [];
  const navigation = {
    goBack: () => steps.push('closed'),
    addListener: () => () => {},
    isFocused: () => true,
    getState: () => ({ type: 'stack' }),
  };
  const { Bonus } = infoSheets({
    Bonus: ({ asset }: { asset: string }) => ({
      title: `Your ${asset} bonus`,
      actions: [
        { text: 'Leads nowhere', onPress: undefined },
        { text: 'Add money', onPress: () => steps.push('opened') },
      ],
    }),
  });
  render(
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={{ key: '1', name: 'Bonus', params: { asset: 'BTC' } }}>
        <Bonus />
      </NavigationRouteContext>
    </NavigationContext>,
  );
  screen.getByRole('dialog', { name: 'Your BTC bonus' });
  expect(screen.queryByText('Leads nowhere')).toBeNull();
  fireEvent.click(screen.getByText('Add money'));
  // This tap must do nothing: the first has already set the `isClosing` ref in `InfoSheet`, which
  // takes effect without waiting for a new render.
  fireEvent.click(screen.getByText('Add money'));
  await waitFor(() => expect(steps).toEqual(['closed', 'opened']));
});
