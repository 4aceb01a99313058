import { themes } from '@frontend/design-system-core';
import { sections } from './sections';

export const ALL_SECTIONS = 'All';

/** What can be switched, by its name in the address: `/catalogue?section=Button&theme=dark`. */
export const OPTIONS = {
  section: [ALL_SECTIONS, ...sections.map(({ name }) => name)],
  theme: ['light', 'dark'],
  text: themes.text,
  shape: themes.shape,
  direction: ['ltr', 'rtl'],
} as const;

export type SettingName = keyof typeof OPTIONS;
export type Settings = { [Name in SettingName]: (typeof OPTIONS)[Name][number] };

/** Whatever is missing or unknown stays as the app has it. */
export function readSettings(values: Partial<Record<string, string>>): Settings {
  const among = <Option>(options: readonly Option[], name: SettingName) =>
    options.find((option) => option === values[name]);
  return {
    section: among(OPTIONS.section, 'section') ?? ALL_SECTIONS,
    theme: among(OPTIONS.theme, 'theme') ?? 'light',
    text: among(OPTIONS.text, 'text') ?? 'trade',
    shape: among(OPTIONS.shape, 'shape') ?? 'trade',
    direction: among(OPTIONS.direction, 'direction') ?? 'ltr',
  };
}
