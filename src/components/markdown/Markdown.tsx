// biome-ignore-all lint/suspicious/noArrayIndexKey: text grows at its end, so a place keeps its piece
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Divider, Text } from '@frontend/design-system-ui-kit-mobile';
import { lexer, type MarkedToken, type Token, type Tokens } from 'marked';
import { memo, use } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  MarkdownContext,
  MarkdownItemContext,
  type MarkdownLook,
  type MarkdownNode,
  type MarkdownRule,
} from './context';
import { Runs } from './Inline';
import { openWebAddress } from './links';
import { MarkdownTable } from './Table';

/**
 * By depth, from 1. Depths 4 to 6 lie past the end and fall back to `label1` in `Lines`, so they
 * look like depth 3.
 */
const HEADINGS = ['heading5', 'heading6', 'label1'] as const;

/**
 * One `Text` around all runs, so that they flow and wrap as one paragraph. Without a `heading` it
 * is body text and has no role.
 */
function Lines({ tokens, ...props }: { tokens: readonly Token[]; heading?: number }) {
  const { selectable } = use(MarkdownContext);
  const { heading } = props;
  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      selectable={selectable}
      type={heading ? (HEADINGS[heading - 1] ?? 'label1') : 'body1'}
    >
      <Runs tokens={tokens} />
    </Text>
  );
}

/**
 * These two come straight from a list item and are drawn as bare runs, which need a `Text` around
 * them.
 */
const isLoose = ({ type }: Token) => type === 'text' || type === 'checkbox';

/**
 * Keeps the promise made to rules: loose text comes as runs, and any other piece, such as a nested
 * list, within a `View`. Blank space is dropped first, so that it doesn't count in the keys.
 */
const toItemPieces = (tokens: readonly Token[]) =>
  tokens
    .filter(({ type }) => type !== 'space')
    .map((token, place) => {
      const key = `${place}-${token.type}`;
      if (isLoose(token)) return <Runs key={key} tokens={[token]} />;
      return (
        <View key={key}>
          <Block token={token} />
        </View>
      );
    });

/**
 * Hands each item to the rule along with its list, and provides the item's node to what is drawn
 * inside it. A nested list reads that node as `around`, so a rule can follow `parent` from an
 * inner item to its list, then to the outer item, and so on up.
 */
function RuledList({ list, rule }: { list: Tokens.List; rule: MarkdownRule }) {
  const around = use(MarkdownItemContext);
  const type = list.ordered ? 'ordered_list' : 'bullet_list';
  const parent: MarkdownNode = { type, key: type, parent: around };
  return list.items.map(({ tokens }, place) => {
    const key = `${place}-item`;
    // A bullet list has an empty `start`, which counts as 1. In a list that starts at 3, the first
    // item gets 3 - 1 + 0 = 2 and the second 3, each one less than the number shown.
    const index = Number(list.start || 1) - 1 + place;
    const node: MarkdownNode = { type: 'list_item', key, index, parent };
    return (
      <MarkdownItemContext key={key} value={node}>
        {rule(node, toItemPieces(tokens), parent)}
      </MarkdownItemContext>
    );
  });
}

/**
 * Draws an item's content with `Blocks`, so nested lists, code and quotes come back through
 * `Block`. A list that starts at 3 shows `3.`, then `4.`.
 */
const PlainList = ({ list }: { list: Tokens.List }) =>
  list.items.map((item, place) => (
    <View key={`${place}-item`} role="listitem" style={styles.item}>
      <Text tone="neutral" type="body1">
        {list.ordered ? `${Number(list.start || 1) + place}.` : '•'}
      </Text>
      <View style={styles.itemBody}>
        <Blocks tokens={item.tokens} />
      </View>
    </View>
  ));

/**
 * A rule replaces the items only; the view with the role of a list stays around them either way.
 */
function List({ list }: { list: Tokens.List }) {
  const rule = use(MarkdownContext).rules?.list_item;
  return (
    <View role="list" style={styles.list}>
      {rule ? <RuledList list={list} rule={rule} /> : <PlainList list={list} />}
    </View>
  );
}

/**
 * Long lines scroll sideways instead of wrapping. The text can be selected even where the
 * context's `selectable` is false.
 */
function CodeBlock({ code }: { code: string }) {
  const backgroundColor = readColor('container', useTheme(), 'DEFAULT');
  return (
    <ScrollView horizontal style={[styles.code, { backgroundColor }]}>
      <Text selectable type="bodyMono3">
        {code}
      </Text>
    </ScrollView>
  );
}

function Quote({ tokens }: { tokens: readonly Token[] }) {
  const borderColor = readColor('divider', useTheme(), 'DEFAULT');
  return (
    <View style={[styles.quote, { borderColor }]}>
      <Blocks tokens={tokens} />
    </View>
  );
}

/** Where a link leads may be told further down, after the block that holds it. */
const isSame = (one: Token, other: Token) =>
  one.type === other.type &&
  one.raw === other.raw &&
  (!one.raw.includes('[') || JSON.stringify(one) === JSON.stringify(other));

/** While text streams in, only the last block is drawn again. */
const Block = memo(
  function Block({ token }: { token: Token }) {
    // The lexer gives no others without extensions.
    const block = token as MarkedToken;
    switch (block.type) {
      case 'heading':
        return <Lines heading={block.depth} tokens={block.tokens} />;
      case 'list':
        return <List list={block} />;
      case 'table':
        return <MarkdownTable table={block} />;
      case 'code':
        return <CodeBlock code={block.text} />;
      case 'blockquote':
        return <Quote tokens={block.tokens} />;
      case 'hr':
        return <Divider />;
      // Blank space and link definitions draw nothing. The lexer has already put a definition's
      // address into the links that use it.
      case 'space':
      case 'def':
        return null;
      case 'paragraph':
        return <Lines tokens={block.tokens} />;
      // HTML blocks and the plain text of list items come here. The token itself is passed as the
      // only run, so `Run` decides how it looks.
      default:
        return <Lines tokens={[block]} />;
    }
  },
  (one, other) => isSame(one.token, other.token),
);

/**
 * Appended text leaves the keys of earlier blocks as they are. A block whose type changes is
 * mounted anew: `|A|B|` is a paragraph until the line `|-|-|` makes it a table.
 */
const Blocks = ({ tokens }: { tokens: readonly Token[] }) =>
  tokens.map((token, place) => <Block key={`${place}-${token.type}`} token={token} />);

export interface MarkdownProps extends Partial<MarkdownLook> {
  children: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Text that others have written, with the app's own pieces. Nothing in it runs or is fetched: HTML
 * is shown as it is written, pictures by their description, and only web pages can be opened.
 */
export function Markdown({
  children,
  style,
  selectable = true,
  onLinkPress = openWebAddress,
  rules,
}: MarkdownProps) {
  // The context spares passing the look through each level of nesting. `rules` has no default, and
  // without a rule the built-in drawing is used.
  return (
    <MarkdownContext value={{ selectable, onLinkPress, rules }}>
      <View style={[styles.blocks, style]}>
        <Blocks tokens={lexer(children)} />
      </View>
    </MarkdownContext>
  );
}

const { spacing, borderRadius } = Foundation;

/**
 * Distances come from `gap`, not from margins, so a block that draws nothing leaves no double
 * space.
 */
const styles = StyleSheet.create({
  blocks: { gap: spacing[4], maxWidth: '100%' },
  list: { gap: spacing[3] },
  item: { flexDirection: 'row', gap: spacing[3] },
  itemBody: { flex: 1, gap: spacing[3] },
  code: { flexGrow: 0, padding: spacing[4], borderRadius: borderRadius[4] },
  quote: { borderStartWidth: 2, paddingStart: spacing[4], gap: spacing[3] },
});
