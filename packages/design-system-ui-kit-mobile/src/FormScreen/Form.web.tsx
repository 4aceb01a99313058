import { createElement, type FormEvent, type ReactNode } from 'react';

/**
 * Password managers of browsers fill in and save what stands in one form. Enter in a field that has
 * no use of its own for it sends the form, which needs a button of the form's own for that.
 */
export function Form({ onSubmit, children }: { onSubmit?: () => void; children: ReactNode }) {
  const send = (event: FormEvent) => {
    event.preventDefault();
    onSubmit?.();
  };
  return createElement(
    'form',
    { noValidate: true, onSubmit: send, style: { display: 'contents' } },
    children,
    createElement('button', { hidden: true, type: 'submit' }),
  );
}
