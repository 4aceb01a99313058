/*
 * Checks by rendering which theme `EnforceTheme` gives its children and how much lower padding
 * `RewardsScreen.ScrollView` sets. The expected names begin with `trade-`, so the theme cases hold
 * only where the app counts as neither Pro nor pay.
 */
import { useColorTheme } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { EnforceTheme, RewardsScreen } from '.';

/**
 * Renders the surrounding theme's name as text, for `textContent` to be compared.
 */
const ThemeName = () => useColorTheme();

test.each<[Omit<ComponentProps<typeof EnforceTheme>, 'children'>, string]>([
  [{ theme: null, dark: true }, 'trade-light'],
  [{ theme: 'light', dark: true }, 'trade-light'],
  [{ dark: true }, 'trade-dark'],
  [{}, 'trade-light'],
])('%j shows its children in the theme %s', (props, theme) => {
  const { container } = render(
    <EnforceTheme {...props}>
      <ThemeName />
    </EnforceTheme>,
  );
  expect(container.textContent).toBe(theme);
});

type ScrollViewProps = ComponentProps<typeof RewardsScreen.ScrollView>;

// With a lower inset of 34, a single style with 16 gives 16 + 34 = 50. In an array the 16 isn't
// read, and the 34 comes last and replaces it.
test.each<[string, ScrollViewProps, string]>([
  ['to the room that the caller gives', { contentContainerStyle: { paddingBottom: 16 } }, '50px'],
  ['alone below several styles', { contentContainerStyle: [{ paddingBottom: 16 }, {}] }, '34px'],
  ['not at all when skipped', { skipBottomInset: true }, ''],
])('the lower safe area is added %s', (_case, props, room) => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
      <RewardsScreen.ScrollView {...props}>
        <Text>Content</Text>
      </RewardsScreen.ScrollView>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByText('Content').parentElement?.style.paddingBottom).toBe(room);
});
