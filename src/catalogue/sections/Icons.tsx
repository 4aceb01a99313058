/*
 * Shows one icon in every tone, disabled and in every size, then all icons with their names. The
 * list is read from the exports of the icon package, so a new icon appears without a change here.
 */
import { SIZE_NAMES, TONE_KEYS } from '@frontend/design-system-core';
import * as icons from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The package exports more than icons, `iconByName` for one, so only names that the lookup
 * resolves are kept. Sorting makes the order independent of that of the exports.
 */
const names = Object.keys(icons)
  .filter((name) => icons.iconByName(name))
  .sort();

export default function IconsSection() {
  return (
    <>
      <Example title="Tones and disabled" horizontal wrap>
        {TONE_KEYS.map((tone) => (
          <icons.Bell key={tone} tone={tone} />
        ))}
        <icons.Bell disabled />
      </Example>
      <Example title="Sizes" horizontal wrap align="end">
        {SIZE_NAMES.map((size) => (
          <icons.Bell key={size} size={size} />
        ))}
      </Example>
      <Example title={`All ${names.length}`} horizontal wrap gap={0}>
        {names.map((name) => {
          // Looked up again by name, since `names` holds only strings; the check before rendering
          // covers a lookup without a result. The capital letter matters, because JSX takes a
          // lower-case tag for a built-in element.
          const Icon = icons.iconByName(name);
          return (
            <Layout key={name} align="center" gap={2} width="25%" spacingBottom={5}>
              {Icon && <Icon />}
              <Text type="caption2" tone="neutral" textAlign="center">
                {name}
              </Text>
            </Layout>
          );
        })}
      </Example>
    </>
  );
}
