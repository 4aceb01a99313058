/*
 * Renders markdown to the DOM and checks what can be pressed, what ends up as an element and which
 * roles it has. `show` passes a mock for `onLinkPress`, so a press is recorded and opens nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Markdown } from './Markdown';

const show = (text: string, onLinkPress = jest.fn()) => {
  const { container } = render(<Markdown onLinkPress={onLinkPress}>{text}</Markdown>);
  return { container, onLinkPress };
};

test('what is written runs, fetches and opens nothing but web pages', () => {
  const { container, onLinkPress } = show(
    [
      '<script>alert(1)</script><img src=x onerror=alert(1)>',
      '[run](javascript:alert(1)) [data](data:text/html,x) [call](tel:1) [app](vorlan://orvax)',
      '![chart](https://spy.test/p.png) [page](https://vorlan.test/help) <https://auto.test>',
    ].join('\n\n'),
  );
  // The tags are there as text, so a search for elements finds none of them.
  expect(container.querySelectorAll('script, img, a, iframe')).toHaveLength(0);
  expect(container.textContent).toContain('<script>alert(1)</script>');
  const links = screen.getAllByRole('link');
  // The addresses with other schemes keep their words but lose the role of a link.
  expect(links.map(({ textContent }) => textContent)).toEqual(['page', 'https://auto.test']);
  for (const link of links) fireEvent.click(link);
  expect(onLinkPress.mock.calls).toEqual([['https://vorlan.test/help'], ['https://auto.test']]);
});

test('a link opens what is told of it further down, also if that arrives later', () => {
  const text = 'See [the report][1].';
  const whole = `${text}\n\n[1]: https://messari.io`;
  // The paragraph's source is the same in both renders and only the address in its tokens differs,
  // so comparing `raw` alone would keep the old drawing.
  render(<Markdown>{text}</Markdown>).rerender(<Markdown>{whole}</Markdown>);
  expect(screen.getByRole('link').textContent).toBe('the report');
});

test('lists, tables and headings are what they are for a screen reader, too', () => {
  const { container } = show(
    '## Plan\n\n3. First\n4. Second\n   - nested\n\n|A|B|\n|-|-|\n|1<br>2|3|',
  );
  expect(screen.getByRole('heading').textContent).toBe('Plan');
  expect(screen.getAllByRole('listitem')).toHaveLength(3);
  expect(screen.getAllByRole('columnheader')).toHaveLength(2);
  // The numbers go on from 3, the nested item has a bullet, and `<br>` breaks the line within its
  // cell, right before the next cell's 3.
  expect(container.textContent).toMatch(/3\.First4\.Second•nested.*1\n23/);
});
