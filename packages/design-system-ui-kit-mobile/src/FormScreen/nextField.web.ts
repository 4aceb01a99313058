const FIELDS =
  'input:not([type="checkbox"], [type="file"], [tabindex="-1"], :disabled), textarea:not(:disabled)';

/** Goes on from the focused field to the next one of its form, and tells whether there was one. */
export function focusNextField(): boolean {
  const { activeElement } = document;
  const fields = [...(activeElement?.closest('form')?.querySelectorAll<HTMLElement>(FIELDS) ?? [])];
  const current = fields.indexOf(activeElement as HTMLElement);
  const next = current < 0 ? undefined : fields[current + 1];
  next?.focus();
  return next !== undefined;
}
