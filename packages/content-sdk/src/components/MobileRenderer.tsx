/*
 * Turns resolved content components into React Native elements. `renderComponent` picks a function
 * from a table by `_type`, and containers such as groups and experiments call back into it through
 * `renderContent`, so nesting may go to any depth. Field values arrive as unknown and pass through
 * small readers that replace a wrong type by undefined or an empty list. A hole among the children
 * still throws, which the boundary around the document catches.
 */
import { Foundation } from '@frontend/design-system-core';
import { Button, Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { Fragment, isValidElement, type ReactNode } from 'react';
import { Image } from 'react-native';
import type { ContentComponent } from '../client/content';
import { ContentExperiment, type ContentVariation } from '../experiments/ContentExperiment';
import type { ContentRenderer, EventTriggerProps } from './CmsComponent';
import { EventTrigger } from './EventTrigger';
import { Icon } from './Icon';
import {
  getContentSdkPortableTextComponents,
  getPortableTextLinkOnPress,
  PortableText,
} from './PortableText';
import { ResponsiveContentRenderer } from './ResponsiveContentRenderer';
import { isPortableText } from './resolveComponent';

const TEXT_TYPES = new Map<unknown, TextProps['type']>([
  ['title', 'heading3'],
  ['subtitle', 'heading5'],
  ['small', 'body3'],
]);

interface ComponentProps {
  component: ContentComponent;
}

const readText = (value: unknown) => (typeof value === 'string' ? value : undefined);
/**
 * The item type is the caller's claim: the list is checked, its entries are not.
 */
const readList = <Item = ContentComponent>(value: unknown): readonly Item[] =>
  Array.isArray(value) ? value : [];

function ContentText({ component: { text, style } }: ComponentProps) {
  const type = TEXT_TYPES.get(style) ?? 'body1';
  // Text that is neither rich text nor a string leaves an empty line of the chosen type.
  if (!isPortableText(text)) return <Text type={type}>{readText(text)}</Text>;
  return <PortableText value={text} components={getContentSdkPortableTextComponents({ type })} />;
}

/** Editors give the proportions, since an image has no size of its own before it is loaded. */
function ContentImage({ component: { url, alt, aspectRatio } }: ComponentProps) {
  const uri = readText(url);
  // Another scheme could show a file of the device.
  if (!uri || !/^https?:\/\//.test(uri)) return null;
  // A proportion of "1.5" is used as 1.5. A missing or unreadable one gives NaN, which like 0
  // falls back to 16 / 9.
  return (
    <Image
      source={{ uri }}
      accessibilityLabel={readText(alt)}
      style={{
        width: '100%',
        aspectRatio: Number(aspectRatio) || 16 / 9,
        borderRadius: Foundation.borderRadius[5],
      }}
    />
  );
}

/**
 * A resolved callback wins over `url`. It is called without arguments, or the press event would
 * end up in the list that the callback receives.
 */
const ContentButton = ({ component: { label, onPress, url } }: ComponentProps) => (
  <Button
    text={readText(label) ?? ''}
    onPress={
      typeof onPress === 'function' ? () => onPress() : getPortableTextLinkOnPress(readText(url))
    }
  />
);

/** A child with a condition stays only while its template says "true". */
const isKept = ({ condition }: ContentComponent) =>
  condition === undefined || String(condition) === 'true';

/** Draws content with the components of the design system. */
export class MobileRenderer implements ContentRenderer {
  /**
   * These functions read `this.renderContent` when they are called, so it does not matter that the
   * field is set after this one.
   */
  private readonly types: Readonly<Record<string, (component: ContentComponent) => ReactNode>> = {
    contentText: (component) => <ContentText component={component} />,
    contentImage: (component) => <ContentImage component={component} />,
    contentButton: (component) => <ContentButton component={component} />,
    contentIcon: ({ icon }) => <Icon icon={readText(icon) ?? ''} />,
    contentSlot: ({ content }) => (isValidElement(content) ? content : null),
    contentGroup: ({ children, direction }) => (
      <Layout gap={5} horizontal={direction === 'row'}>
        {this.renderContent(readList(children))}
      </Layout>
    ),
    contentResponsive: ({ children_sm, children_md, children_lg, children_xl }) => (
      <ResponsiveContentRenderer
        children_sm={this.renderContent(readList(children_sm))}
        children_md={this.renderContent(readList(children_md))}
        children_lg={this.renderContent(readList(children_lg))}
        children_xl={this.renderContent(readList(children_xl))}
      />
    ),
    // The filtered list must stay the direct children of the outermost element: `CmsComponent`
    // reads its length to learn whether a condition kept anything. Another element around it would
    // make an empty block count as shown.
    contentConditionalContent: ({ children }) => (
      <Layout gap={5}>{this.renderContent(readList(children).filter(isKept))}</Layout>
    ),
    contentExperiment: ({ flagKey, variations }) => (
      <ContentExperiment
        flagKey={readText(flagKey) ?? ''}
        variations={readList<ContentVariation>(variations)}
        renderContent={this.renderContent}
      />
    ),
  };

  /**
   * An arrow function, because `ContentExperiment` receives it detached from the renderer and it
   * still needs `this`.
   */
  readonly renderContent = (children: readonly ContentComponent[]): ReactNode[] =>
    children.map((child) => <Fragment key={child._key}>{this.renderComponent(child)}</Fragment>);

  /**
   * React takes `key` apart from the other props, so `_key` is split off and the two events are
   * spread without it.
   */
  renderEventTrigger({ _key, ...events }: EventTriggerProps): ReactNode {
    return <EventTrigger key={_key} {...events} />;
  }

  renderDefaultWrapper(content: ReactNode): ReactNode {
    return <Layout gap={5}>{content}</Layout>;
  }

  /** Nothing for a type that this version of the app does not know. */
  renderComponent(component: ContentComponent): ReactNode {
    const { _type } = component;
    // The test for an own entry keeps a `_type` such as "toString" from finding a method that the
    // table inherits.
    return Object.hasOwn(this.types, _type) ? this.types[_type]?.(component) : null;
  }
}
