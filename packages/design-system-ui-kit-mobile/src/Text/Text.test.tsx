/*
 * Checks Text in a browser-like page: what nested runs inherit, how links are pressed, and how a
 * figure shrinks to its line.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from './Text';

it('lets a run inside a paragraph keep the font and colour around it, or set its own', () => {
  render(
    <Text type="body2" tone="neutral">
      You pay <Text type="label2">$1</Text> <Text tone="brand">a week</Text>
    </Text>,
  );
  // Reads inline styles, where an empty string means the run sets nothing itself and inherits.
  const look = (text: string) => {
    const { color, fontFamily } = screen.getByText(text).style;
    return { color, fontFamily };
  };
  expect(look('$1')).toEqual({ color: '', fontFamily: 'Vorlan-Product-600' });
  expect(look('a week')).toEqual({ color: 'rgb(69, 55, 224)', fontFamily: '' });
});

it('presses a link by mouse and by keyboard, and not the paragraph around it', () => {
  const onPress = jest.fn();
  render(
    <Text>
      Read the <Text onPress={onPress}>terms</Text>
    </Text>,
  );
  const link = screen.getByRole('link', { name: 'terms' });
  fireEvent.click(link);
  fireEvent.keyDown(link, { key: 'Enter' });
  fireEvent.click(screen.getByText('Read the', { exact: false }));
  // One click and one Enter make two; the click on the paragraph must add none.
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('shrinks a figure to its line, and gives it its size back for a shorter one', async () => {
  // The test page has no real layout, so both widths are made up: a line of 100, and letters half
  // as wide as their size. "$1,234" at 40 would need 6 * 40 / 2 = 120 and has to shrink.
  jest.spyOn(Element.prototype, 'clientWidth', 'get').mockReturnValue(100);
  jest.spyOn(Element.prototype, 'scrollWidth', 'get').mockImplementation(function width(
    this: Element,
  ) {
    const { fontSize } = (this as HTMLElement).style;
    return Math.max(100, ((this.textContent?.length ?? 0) * Number.parseFloat(fontSize)) / 2);
  });
  const figure = (text: string) => (
    <Text adjustsFontSizeToFit numberOfLines={1} testID="figure" type="heading1">
      {text}
    </Text>
  );
  const { rerender } = render(figure('$1'));
  const sizeOf = () => Number.parseFloat(screen.getByTestId('figure').style.fontSize);
  const usual = sizeOf();
  rerender(figure('$1,234'));
  // The change of text is noticed by an observer that answers later, hence the waiting.
  await waitFor(() => expect(sizeOf()).toBeLessThan(usual));
  expect(screen.getByTestId('figure').scrollWidth).toBe(100);
  rerender(figure('$2'));
  await waitFor(() => expect(sizeOf()).toBe(usual));
});
