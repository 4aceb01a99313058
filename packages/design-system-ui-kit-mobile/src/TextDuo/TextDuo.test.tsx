/*
 * Checks which shade each part of a TextDuo ends up with.
 */
import { render, screen } from '@testing-library/react';
import { TextDuo, type TextDuoProps } from '.';

const MAIN = 'rgb(20, 22, 31)';
const DUO = 'rgb(108, 112, 130)';
const POSITIVE = 'rgb(8, 115, 77)';

// The third row shows that useSameColor repeats the first part's colour after the swap; the last,
// that a tone without shades colours both alike.
it.each<[Partial<TextDuoProps>, string[]]>([
  [{}, [MAIN, DUO]],
  [{ inverted: true }, [DUO, MAIN]],
  [{ inverted: true, useSameColor: true }, [DUO, DUO]],
  [{ tone: 'positive' }, [POSITIVE, POSITIVE]],
])('colours its parts for %j', (props, colors) => {
  render(<TextDuo {...props} primaryText="1.5" secondaryText="BTC" />);
  expect(['1.5', 'BTC'].map((text) => getComputedStyle(screen.getByText(text)).color)).toEqual(
    colors,
  );
});
