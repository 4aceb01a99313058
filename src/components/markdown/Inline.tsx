// biome-ignore-all lint/suspicious/noArrayIndexKey: text grows at its end, so a place keeps its piece
import { readColor, useTheme } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { MarkedToken, Token } from 'marked';
import { type ReactNode, use } from 'react';
import { Text as PlatformText } from 'react-native';
import { MarkdownContext } from './context';
import { isWebAddress } from './links';

/**
 * An address that is no web page leaves just its children, as plain text without the role of a
 * link. This check comes before the rule, so that a custom `link` rule gets web addresses only,
 * too.
 */
function Link({ address, children }: { address: string; children: ReactNode }) {
  const { onLinkPress, rules } = use(MarkdownContext);
  if (!isWebAddress(address)) return children;
  if (rules?.link) {
    return rules.link({ type: 'link', key: address, attributes: { href: address } }, [children]);
  }
  return (
    <Text
      accessibilityRole="link"
      textDecorationLine="underline"
      tone="brand"
      onPress={() => onLinkPress(address)}
    >
      {children}
    </Text>
  );
}

function Code({ children }: { children: string }) {
  const backgroundColor = readColor('divider', useTheme(), 'DEFAULT');
  return (
    <PlatformText style={{ backgroundColor }}>
      <Text type="bodyMono2">{children}</Text>
    </PlatformText>
  );
}

const ENTITIES: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': '’',
  '&nbsp;': ' ',
};

/**
 * Goes over the text once, so what a replacement yields isn't decoded again: `&amp;lt;` becomes
 * `&lt;`, not `<`.
 */
const decode = (text: string) =>
  text.replace(/&(?:amp|lt|gt|quot|#39|nbsp);/g, (one) => ENTITIES[one] ?? one);

/**
 * Calls `Runs` for the tokens inside a token, and `Runs` calls this for each of them, so bold
 * within a link within italics nests to any depth.
 */
function Run({ token }: { token: Token }) {
  // The lexer gives no others without extensions.
  const run = token as MarkedToken;
  switch (run.type) {
    case 'strong':
      return (
        <Text type="label1">
          <Runs tokens={run.tokens} />
        </Text>
      );
    case 'em':
      return (
        <PlatformText style={{ fontStyle: 'italic' }}>
          <Runs tokens={run.tokens} />
        </PlatformText>
      );
    case 'del':
      return (
        <Text textDecorationLine="line-through">
          <Runs tokens={run.tokens} />
        </Text>
      );
    case 'link':
      return (
        <Link address={run.href}>
          <Runs tokens={run.tokens} />
        </Link>
      );
    case 'codespan':
      // Not decoded, unlike plain text: `&amp;` within code stays as it was written.
      return <Code>{run.text}</Code>;
    case 'br':
      return '\n';
    case 'checkbox':
      return run.checked ? '☑ ' : '☐ ';
    case 'html':
      // Only a line break has an effect. Any other tag is returned as a string, which React draws
      // as text.
      return /^<br\s*\/?>$/i.test(run.raw) ? '\n' : run.raw;
    // A picture would tell its host that, and when, the customer has read this.
    case 'image':
      return run.text;
    case 'text':
      // The text of a list item has tokens of its own, which may hold bold or links; a text
      // without them is a leaf.
      return run.tokens ? <Runs tokens={run.tokens} /> : decode(run.text);
    default:
      // An escaped sign ends here: `\*` has the text `*`.
      return 'text' in run ? run.text : run.raw;
  }
}

/** The pieces of a line, inside a `Text`. */
export const Runs = ({ tokens }: { tokens: readonly Token[] }) =>
  tokens.map((token, place) => <Run key={`${place}-${token.type}`} token={token} />);
