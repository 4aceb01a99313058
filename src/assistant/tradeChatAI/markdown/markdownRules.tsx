/*
 * Supplies the rules by which list items, links and tables in answers are drawn. A rule gets a
 * parsed node with its already drawn children and returns an element under the node's key. List
 * items set a marker beside their content, links hand their address to openWebPage, and tables go
 * to CollapsingTable, which sorts out its own parts.
 */
import { Foundation } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { MarkdownRule, MarkdownRules } from '../../../components/markdown';
import { ChatLayoutTransition } from '../list/layoutTransition';
import { openWebPage } from '../openWebPage';
import { CollapsingTable } from './CollapsingTable';

/**
 * Tells block children from text by their element type. Animated.View has to count too, since the
 * list items drawn here are of that type.
 */
const isView = (child: ReactNode) =>
  isValidElement(child) && (child.type === View || child.type === Animated.View);

/**
 * Wraps the text of an item, as React Native draws strings only inside a Text. An item without
 * views puts all its children in one Loose, so that they flow as one paragraph; beside views, each
 * other child gets its own.
 */
const Loose = ({ children }: { children: ReactNode }) => (
  <Text selectable tone="primary" type="body1">
    {children}
  </Text>
);

/**
 * An item's parent is its list, so the parent's parent shows whether that list lies within another
 * item. The index counts from 0: index 1 in an ordered list is marked '2.'.
 */
const drawListItem: MarkdownRule = ({ key, index, parent }, children, list) => {
  const number = index === undefined ? '' : index + 1;
  return (
    <Animated.View
      key={key}
      layout={ChatLayoutTransition}
      role="listitem"
      style={[styles.item, parent?.parent?.type === 'list_item' && styles.nested]}
    >
      <View style={styles.marker}>
        <Text tone="primary" type="body1">
          {list?.type === 'ordered_list' ? `${number}.` : '•'}
        </Text>
      </View>
      <View style={styles.content}>
        {children.some(isView) ? (
          children.map((child, place) =>
            // biome-ignore lint/suspicious/noArrayIndexKey: text grows at its end
            isView(child) ? child : <Loose key={place}>{child}</Loose>,
          )
        ) : (
          <Loose>{children}</Loose>
        )}
      </View>
    </Animated.View>
  );
};

/**
 * A link without attributes passes undefined, for which openWebPage opens nothing.
 */
const drawLink: MarkdownRule = ({ key, attributes }, children) => (
  <Text
    accessibilityRole="link"
    key={key}
    textDecorationLine="underline"
    tone="brand"
    type="body1"
    onPress={() => openWebPage(attributes?.href)}
  >
    {children}
  </Text>
);

const drawTable: MarkdownRule = ({ key }, children) => (
  <CollapsingTable key={key}>{children}</CollapsingTable>
);

/** How answers differ from other markdown in the app. */
export const createMarkdownRules = (): MarkdownRules => ({
  list_item: drawListItem,
  link: drawLink,
  table: drawTable,
});

const { spacing } = Foundation;

/**
 * The negative margin of nested items takes back as much as the marker's end padding, spacing[2].
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  nested: { marginStart: -spacing[2] },
  marker: { minWidth: 24, paddingEnd: spacing[2] },
  content: { flex: 1, gap: spacing[3] },
});
