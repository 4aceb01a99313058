/*
 * Checks that the submit button of `Form` is still rendered for the browser, yet hidden from
 * assistive technology and skipped by the Tab key.
 */
import { render, screen } from '@testing-library/react';
import { Form } from './Form';

test('a browser can press what sends a form, and nobody else finds it', () => {
  const { container } = render(<Form>{null}</Form>);
  const send = container.querySelector('button') as HTMLElement;
  expect(getComputedStyle(send).display).not.toBe('none');
  expect(screen.queryByRole('button')).toBeNull();
  expect(send.tabIndex).toBe(-1);
});
