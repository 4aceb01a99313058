import { createElement, type FormEvent, type ReactNode } from 'react';
import { focusNextField } from './nextField';

/**
 * Password managers of browsers fill in and save what stands in one form. Enter in a field that has
 * no use of its own for it goes on to the next, and from the last one sends the form, which needs a
 * button of the form's own for that.
 */
export function Form({ onSubmit, children }: { onSubmit?: () => void; children: ReactNode }) {
  const send = (event: FormEvent) => {
    event.preventDefault();
    if (!focusNextField()) onSubmit?.();
  };
  return createElement(
    'form',
    { noValidate: true, onSubmit: send, style: { display: 'contents' } },
    children,
    createElement('button', { hidden: true, type: 'submit' }),
  );
}
