import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { ownValue } from '@frontend/templating-engine';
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

const TEXT_TYPES = {
  title: 'heading3',
  subtitle: 'heading5',
  body: 'body1',
  small: 'body3',
} as const;

interface ComponentProps {
  component: ContentComponent;
}

const readText = (value: unknown) => (typeof value === 'string' ? value : undefined);
const readList = (value: unknown): readonly ContentComponent[] =>
  Array.isArray(value) ? value : [];

function ContentText({ component: { text, style } }: ComponentProps) {
  const type =
    typeof style === 'string' && Object.hasOwn(TEXT_TYPES, style)
      ? TEXT_TYPES[style as keyof typeof TEXT_TYPES]
      : TEXT_TYPES.body;
  if (!isPortableText(text)) return <Text type={type}>{readText(text)}</Text>;
  return <PortableText value={text} components={getContentSdkPortableTextComponents({ type })} />;
}

/** Editors give the proportions, since an image has no size of its own before it is loaded. */
const ContentImage = ({ component: { url, alt, aspectRatio } }: ComponentProps) => (
  <Image
    source={{ uri: readText(url) }}
    accessibilityLabel={readText(alt)}
    style={{ width: '100%', aspectRatio: Number(aspectRatio) || 16 / 9 }}
  />
);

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
  private readonly types: Readonly<Record<string, (component: ContentComponent) => ReactNode>> = {
    contentText: (component) => <ContentText component={component} />,
    contentImage: (component) => <ContentImage component={component} />,
    contentButton: (component) => <ContentButton component={component} />,
    contentIcon: ({ icon }) => <Icon icon={readText(icon) ?? ''} />,
    contentSlot: ({ content }) => (isValidElement(content) ? content : null),
    contentGroup: ({ children, direction }) => (
      <Layout gap={4} horizontal={direction === 'row'}>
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
    contentConditionalContent: ({ children }) => (
      <Layout gap={4}>{this.renderContent(readList(children).filter(isKept))}</Layout>
    ),
    contentExperiment: ({ flagKey, variations }) => (
      <ContentExperiment
        flagKey={readText(flagKey) ?? ''}
        variations={readList(variations) as unknown as readonly ContentVariation[]}
        renderContent={this.renderContent}
      />
    ),
  };

  readonly renderContent = (children: readonly ContentComponent[]): ReactNode[] =>
    children.map((child) => <Fragment key={child._key}>{this.renderComponent(child)}</Fragment>);

  renderEventTrigger({ _key, ...events }: EventTriggerProps): ReactNode {
    return <EventTrigger key={_key} {...events} />;
  }

  renderDefaultWrapper(content: ReactNode): ReactNode {
    return <Layout gap={4}>{content}</Layout>;
  }

  /** Nothing for a type that this version of the app does not know. */
  renderComponent(component: ContentComponent): ReactNode {
    const render = ownValue(this.types, component._type) as
      | ((known: ContentComponent) => ReactNode)
      | undefined;
    return render?.(component);
  }
}
