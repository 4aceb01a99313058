/*
 * Shows the design system's sections one below the other, with a switch between the light and the
 * dark theme. The query string can set the first theme and narrow the page to one section, which
 * also hides the heading and the switch. The query is read once, when the module loads; after that
 * only the switch changes anything. Each section carries its name in its `id` and `testID`, so a
 * test can find it.
 */
import { ColorThemeProvider } from '@frontend/design-system-core';
import { Button, DesignSystemProvider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { sections } from './sections';

/**
 * Where there is no `location`, this parses undefined and gives an empty query: every section, in
 * the light theme.
 */
const query = new URLSearchParams(globalThis.location?.search);
const onlySection = query.get('section');

/** Every component of the design system in its states, for people and for the browser test. */
export default function Catalogue() {
  // The query gives only the starting value; pressing the switch doesn't write back to it.
  const [isDark, setIsDark] = useState(query.get('theme') === 'dark');
  // The name must match exactly, capitals included. An unknown name leaves the page empty, while
  // an absent or empty one shows all.
  const shown = sections.filter(({ name }) => !onlySection || name === onlySection);
  return (
    <ColorThemeProvider theme={isDark ? 'trade-dark' : 'trade-light'}>
      <DesignSystemProvider>
        <ScrollView>
          {!onlySection && (
            <Layout horizontal align="center" justify="between" spacing={6}>
              <Text type="editorial3" accessibilityRole="header">
                Catalogue
              </Text>
              <Button
                text={isDark ? 'Light' : 'Dark'}
                size="sm"
                emphasis="medium"
                onPress={() => setIsDark(!isDark)}
                testID="switchTheme"
              />
            </Layout>
          )}
          {shown.map(({ name, Section }) => (
            <Layout key={name} id={name} testID={`section-${name}`}>
              <Layout spacing={6} gap={6}>
                <Text type="heading4" accessibilityRole="header">
                  {name}
                </Text>
                <Section />
              </Layout>
            </Layout>
          ))}
        </ScrollView>
      </DesignSystemProvider>
    </ColorThemeProvider>
  );
}
