import { createElement, type FormEvent, type MouseEvent, type ReactNode } from 'react';
import { focusNextField } from './nextField';

/** Not `hidden`: Safari may press no button that isn't drawn. */
const OUT_OF_SIGHT = {
  position: 'absolute',
  width: 1,
  height: 1,
  margin: -1,
  padding: 0,
  border: 0,
  clipPath: 'inset(50%)',
} as const;

/**
 * Password managers of browsers fill in, save and send what stands in one form. Enter in a field that
 * has no use of its own for it goes on to the next, and from the last one sends the form. For that,
 * browsers press a button of the form's own.
 */
export function Form({ onSubmit, children }: { onSubmit?: () => void; children: ReactNode }) {
  const send = (event: FormEvent) => {
    event.preventDefault();
    onSubmit?.();
  };
  // A press by a script is no Enter: a password manager has filled in all fields.
  const goOn = (event: MouseEvent) => {
    if (event.isTrusted && focusNextField()) event.preventDefault();
  };
  return createElement(
    'form',
    { noValidate: true, onSubmit: send, style: { display: 'contents' } },
    children,
    createElement('button', {
      'aria-hidden': true,
      onClick: goOn,
      style: OUT_OF_SIGHT,
      tabIndex: -1,
      type: 'submit',
    }),
  );
}
