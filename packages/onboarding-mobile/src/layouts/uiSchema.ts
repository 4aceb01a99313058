import { isPro } from '@frontend/design-system-core';
import type { Operation, ScreenOptions, UiNode, UiSchema } from '@frontend/kyc-flows';

// The builders that all local layouts are written with. Each gives plain data, in the form in
// which the server describes its own steps.

type Props = UiNode['props'];
type Fields = UiSchema['fields'];

export const EMPTY_ARRAY: readonly never[] = [];

export const CENTRED = { textAlign: 'center' };
export const TITLE_ALIGNED = { textAlign: '$text_titleAlign' };
export const SCREEN_TITLE = { type: isPro ? 'editorial3' : 'heading3' };
export const NO_CONTINUE = { hideContinue: true };
/** For a step whose own buttons give its answers. */
export const BUTTONS_ONLY = { hideContinue: true, hideOrphans: true };

const MARGIN = { spacingHorizontal: '$screen_spacingHorizontal' };

export const keysUnder = (prefix: string) => (suffix: string) => prefix + suffix;

// Structure

export const layout = (nodes: UiNode[], fields?: Fields): UiSchema => ({
  'ui:layout': nodes,
  ...(fields && { fields }),
});

export const screen = (options: ScreenOptions, ...children: UiNode[]): UiNode => ({
  type: 'screen',
  props: { ...options },
  children,
});

export const group = (props: Props, ...children: UiNode[]): UiNode => ({
  type: 'group',
  props,
  children,
});

export const marginGroup = (...children: UiNode[]) => group({ ...MARGIN, gap: '3' }, ...children);

/** Fields keep their own distance from each other. */
export const inputs = (...children: UiNode[]) => group({ ...MARGIN, spacingTop: 5 }, ...children);

/** Stands at the bottom of the screen, or below the content where that is longer. */
export const foot = (...children: UiNode[]) =>
  group({ ...MARGIN, grow: 1, justify: 'end', spacingTop: 6 }, ...children);

export const buttons = (...children: UiNode[]) => foot(group({ gap: '3' }, ...children));

export const shownWhile = (dependsOn: UiNode['dependsOn'], node: UiNode): UiNode => ({
  ...node,
  dependsOn,
});

// Texts and pictures

export const text = (value: string, props?: Props): UiNode => ({ type: 'text', value, props });

export const title = (value: string, props?: Props) =>
  text(value, { type: '$text_titleHeading', ...props });

export const body = (value: string, props?: Props) =>
  text(value, { type: 'body1', tone: 'neutral', ...props });

export const notification = (props: Props): UiNode => ({ type: 'notification', props });

/** An entry of a notification that leaves the app. */
export const externalLink = (label: string, href: string) => ({
  text: label,
  href,
  as: 'a',
  target: '_blank',
});

const PICTURE_SPACING = { spacingTop: 4, spacingBottom: '$image_spacingBottom' };

export const picture = (src: string, alt: string, width: number, height = width): UiNode => ({
  type: 'image',
  props: { src, alt, width, height, ...PICTURE_SPACING },
});

export const warningPicture = (width = 300, alt = 'Vorlan warning image') =>
  picture('$image_warning', alt, width);

export const illustration = (asset: string, width: number, props?: Props): UiNode => ({
  type: 'illustration',
  props: { asset, width, ...PICTURE_SPACING, ...props },
});

export const countryRow = (caption: UiNode, country: string) =>
  group(
    { direction: 'row', align: 'center', gap: '3', spacingVertical: 3 },
    { type: 'circle-icon', props: { iconName: 'EarthGlobeWorld', size: 'md', tone: 'primary' } },
    group({ flex: true }, caption, text(country)),
  );

// Controls

export const field = (name: string, props?: Props): UiNode => ({ type: 'field', name, props });

/** An object, or each entry of a list, with a layout of its own. */
export const nestedField = (name: string, nodes: UiNode[], fields?: Fields): UiNode => ({
  type: 'field',
  name,
  uiSchema: layout(nodes, fields),
});

/** Counts as placed, so that the engine doesn't add an input for it. */
export const hiddenField = (name: string) => group({ hidden: true }, field(name));

export const button = (value: string, operation: Operation, props?: Props): UiNode => ({
  type: 'button',
  value,
  props: { text: value, operation, emphasis: 'high', size: '$button_size', ...props },
});

export const linkButton = (label: string, href: string, props?: Props): UiNode => ({
  type: 'link-button',
  props: { text: label, href, target: 'in-app', emphasis: 'high', size: '$button_size', ...props },
});

// Whole screens

interface Notice {
  options?: ScreenOptions;
  picture?: UiNode;
  texts: UiNode[];
  /** In place of the engine's continue button. */
  actions?: UiNode[];
}

export const noticeScreen = ({ options, picture: top, texts, actions }: Notice) =>
  screen(
    { ...(actions && NO_CONTINUE), ...options },
    ...(top ? [top] : EMPTY_ARRAY),
    marginGroup(...texts),
    ...(actions ? [buttons(...actions)] : EMPTY_ARRAY),
  );

export const notice = (parts: Notice) => layout([noticeScreen(parts)]);

/** The document's own section leads on. */
export const documentScreen = (name: string, props: Props = { grow: 1 }) =>
  screen(NO_CONTINUE, field(name, props));
