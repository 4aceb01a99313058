/*
 * Renders the buttons to the DOM and checks what a customer or a screen reader would notice:
 * presses, the disabled and busy states, and the colours. The press cases run against both the
 * text button and the icon button, so the two must behave alike.
 */
import { ColorThemeProvider } from '@frontend/design-system-core';
import { fireEvent, render, screen } from '@testing-library/react';
import { IconButton } from '../IconButton';
import { Button } from './Button';

const Icon = () => null;

describe.each([
  ['Button', (props: object) => <Button text="Buy" {...props} />],
  ['IconButton', (props: object) => <IconButton icon={Icon} accessibilityLabel="Buy" {...props} />],
])('%s', (_, button) => {
  // The last column is the expected number of presses. Zero also means that `aria-disabled` must
  // be set, so a loading button counts as disabled although only `loading` was passed.
  it.each([
    ['calls back once when pressed', {}, 1],
    ['ignores presses while disabled', { disabled: true }, 0],
    ['ignores presses while loading', { loading: true }, 0],
  ])('%s', (_name, props, presses) => {
    const onPress = jest.fn();
    render(button({ ...props, onPress }));
    const element = screen.getByRole('button', { name: 'Buy' });
    fireEvent.click(element);
    expect(onPress).toHaveBeenCalledTimes(presses);
    expect(element.getAttribute('aria-disabled')).toBe(presses ? null : 'true');
    expect(element.getAttribute('aria-busy')).toBe('loading' in props ? 'true' : null);
  });
});

// The same tree is rendered again under another theme without unmounting, so a colour kept from
// the first render would fail here.
it('takes the colours of a new theme at once', () => {
  const label = (theme: 'trade-dark' | 'trade-light') => (
    <ColorThemeProvider theme={theme}>
      <Button text="Sell" emphasis="medium" />
    </ColorThemeProvider>
  );
  const { rerender } = render(label('trade-light'));
  const before = getComputedStyle(screen.getByText('Sell')).color;
  rerender(label('trade-dark'));
  const after = getComputedStyle(screen.getByText('Sell')).color;
  expect([before, after]).toEqual(['rgb(69, 55, 224)', 'rgb(161, 154, 255)']);
});

it('hands the default background to a custom one', () => {
  render(
    <Button
      text="Buy"
      renderBackground={(props) => <Button.Background {...props} backgroundColor="rgb(1, 2, 3)" />}
    />,
  );
  // The background has neither a role nor a text, so its inline border style finds it. The search
  // covers descendants only, so the button element itself can't match.
  const background = screen.getByRole('button').querySelector('[style*="border"]');
  expect(background && getComputedStyle(background).backgroundColor).toBe('rgb(1, 2, 3)');
});
