/*
 * Shows one icon in its tones and sizes, a tint that animates, and then the whole icon set with
 * names. The set is read from the package's exports, so a new icon appears here without a change
 * to this section.
 */
import { getFoundationalComponent, SIZE_NAMES, TONE_KEYS } from '@frontend/design-system-core';
import * as icons from '@frontend/design-system-icons';
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { Example } from '../Example';

/**
 * Four cells of 25% fill a row exactly, so the grid needs a gap of 0; any gap would push the
 * fourth onto the next line.
 */
const cell = { width: '25%', paddingBottom: 16 } as const;
/** Lets a long name wrap before its capitals. */
const breakable = (name: string) => name.replace(/(?!^)[A-Z]/g, '\u200B$&');
/**
 * The package exports helpers as well as icons, and the lookup by name drops whatever is not an
 * icon.
 */
const names = Object.keys(icons)
  .filter((name) => icons.iconByName(name))
  .sort();

const FoundationBell = getFoundationalComponent(icons.Bell);

function AnimatedTint() {
  // A shared value can change without rendering the component again. The first press fades to the
  // second colour in 600 ms; later presses start from that colour and show no change.
  const color = useSharedValue('#B82732');
  return (
    <>
      <FoundationBell color={color} size={32} />
      <Button
        text="Tint"
        size="sm"
        emphasis="medium"
        onPress={() => color.set(withTiming('#08734D', { duration: 600 }))}
      />
    </>
  );
}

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
      <Example title="Animated tint" horizontal align="center">
        <AnimatedTint />
      </Example>
      <Example title={`All ${names.length}`} horizontal wrap gap={0}>
        {names.map((name) => {
          // The list holds names, so the component is looked up again here.
          const Icon = icons.iconByName(name);
          return (
            <Layout key={name} align="center" gap={2} style={cell}>
              {Icon && <Icon />}
              <Text type="caption2" tone="neutral" textAlign="center">
                {breakable(name)}
              </Text>
            </Layout>
          );
        })}
      </Example>
    </>
  );
}
