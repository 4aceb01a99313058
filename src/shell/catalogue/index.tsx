/*
 * Builds the catalogue page: settings start from the URL's query, live in one state, and feed the
 * theme providers, the layout direction, the toolbar and the list of sections. A change in the
 * toolbar therefore rerenders everything below the providers.
 */
import {
  ColorThemeProvider,
  ShapeThemeProvider,
  TextThemeProvider,
} from '@frontend/design-system-core';
import { DesignSystemProvider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LayoutDirection } from './LayoutDirection';
import { sections } from './sections';
import { ALL_SECTIONS, readSettings } from './settings';
import { Toolbar } from './Toolbar';

/**
 * Read once, when the module loads. Without a location the search is undefined and the result is
 * an empty object; of a repeated key, the last value stays.
 */
const query = Object.fromEntries(new URLSearchParams(globalThis.location?.search));

function Sections({ section }: { section: string }) {
  // A name that matches no section leaves the list empty.
  const shown = sections.filter(({ name }) => section === ALL_SECTIONS || name === section);
  return (
    <ScrollView>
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
  );
}

/** Every component of the design system in its states, for people and for the browser test. */
export default function Catalogue() {
  // The query only seeds the state; later picks aren't written back to the URL.
  const [settings, setSettings] = useState(() => readSettings(query));
  return (
    <ColorThemeProvider theme={`trade-${settings.theme}`}>
      <TextThemeProvider theme={settings.text}>
        <ShapeThemeProvider theme={settings.shape}>
          <LayoutDirection direction={settings.direction}>
            <DesignSystemProvider>
              <Toolbar settings={settings} onChange={setSettings} />
              <Sections key={settings.section} section={settings.section} />
            </DesignSystemProvider>
          </LayoutDirection>
        </ShapeThemeProvider>
      </TextThemeProvider>
    </ColorThemeProvider>
  );
}
