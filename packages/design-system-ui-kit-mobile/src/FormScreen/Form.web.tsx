import { createElement, type FormEvent, type ReactNode } from 'react';

const stayOnPage = (event: FormEvent) => event.preventDefault();

/** Password managers of browsers fill in and save what stands in one form. */
export const Form = ({ children }: { children: ReactNode }) =>
  createElement(
    'form',
    { noValidate: true, onSubmit: stayOnPage, style: { display: 'contents' } },
    children,
  );
