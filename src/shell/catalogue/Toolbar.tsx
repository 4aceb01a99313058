/*
 * Renders a row of dropdowns, one per setting, above a divider, and holds no state of its own. A
 * pick is merged over the current settings and passed through readSettings, so the caller's
 * onChange receives a complete settings object.
 */
import { Divider, DropdownButtonNew, Layout } from '@frontend/design-system-ui-kit-mobile';
import { OPTIONS, readSettings, type SettingName, type Settings } from './settings';

/**
 * Sets the order on screen; each name also indexes OPTIONS and ends the testID, as in
 * setting-theme.
 */
const LABELS: [SettingName, string][] = [
  ['section', 'Section'],
  ['theme', 'Theme'],
  ['text', 'Text'],
  ['shape', 'Shape'],
  ['direction', 'Direction'],
];

interface ToolbarProps {
  settings: Settings;
  onChange: (settings: Settings) => void;
}

export const Toolbar = ({ settings, onChange }: ToolbarProps) => (
  <>
    <Layout gap={5} horizontal spacingHorizontal={6} spacingVertical={4} wrap>
      {LABELS.map(([name, label]) => (
        <DropdownButtonNew
          key={name}
          emphasis="none"
          items={OPTIONS[name].map((id) => ({ id, label: id }))}
          label={label}
          onChange={(id: string) => onChange(readSettings({ ...settings, [name]: id }))}
          size="xxs"
          testID={`setting-${name}`}
          value={settings[name]}
        />
      ))}
    </Layout>
    <Divider />
  </>
);
