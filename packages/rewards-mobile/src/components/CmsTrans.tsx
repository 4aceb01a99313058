import { getLogger } from '@frontend/logger';
import { renderString } from '@frontend/templating-engine';

export type CmsTextValues = Readonly<Record<string, string | number>>;

/** A text of the content service with its placeholders filled in. */
export function fillCmsText(text: string, values: CmsTextValues = {}): string {
  try {
    return renderString(text, values, {}, { autoescape: false });
  } catch (error) {
    // An editor's slip of the pen is still better read than missed.
    getLogger('rewards').error('A text of the content service has a fault', { error });
    return text;
  }
}

/** Stands inside a `Text`. */
export const CmsTrans = ({ text, values }: { text: string; values?: CmsTextValues }) =>
  fillCmsText(text, values);
