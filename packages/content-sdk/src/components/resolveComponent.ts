import { isTemplate, ownValue, renderString } from '@frontend/templating-engine';
import type { ReactNode } from 'react';

export type InterpolationData = Readonly<Record<string, unknown>>;

/** Called with what the pressed or shown element passes, and with what the content says. */
export type HostCallback = (
  callArguments: readonly unknown[],
  contentArguments: Readonly<Record<string, unknown>>,
) => unknown;

/** What a screen offers to the content it shows. */
export interface ContentHost {
  callbacks?: Readonly<Record<string, HostCallback>>;
  slots?: Readonly<Record<string, ReactNode>>;
}

export interface PortableTextSpan {
  _key?: string;
  text: string;
  marks?: readonly string[];
}

export interface PortableTextBlock {
  _key?: string;
  _type: 'block';
  listItem?: string;
  markDefs?: readonly { _key: string; _type: string; href?: string }[];
  children: readonly PortableTextSpan[];
}

/** "function_onPress" becomes `onPress`, a callback of the host; "slot_footer" its element. */
const PLACEHOLDER = /^(?:function|slot)_/;

const isContentList = (value: unknown): value is readonly object[] =>
  Array.isArray(value) && String(ownValue(value[0], '_type')).startsWith('content');

export const isPortableText = (value: unknown): value is readonly PortableTextBlock[] =>
  Array.isArray(value) && ownValue(value[0], '_type') === 'block';

const renderText = (template: string, data: InterpolationData) =>
  renderString(template, data, {}, { autoescape: false });

const fillTemplate = (value: unknown, data: InterpolationData) =>
  isTemplate(value) ? renderText(value, data) : value;

const interpolatePortableText = (
  blocks: readonly PortableTextBlock[],
  data: InterpolationData,
): PortableTextBlock[] =>
  blocks.map((block) => ({
    ...block,
    children: (block.children ?? []).map((span) => ({
      ...span,
      text: renderText(span.text ?? '', data),
    })),
  }));

/** The arguments are worked out here, once, and not again at each call. */
export function addArgumentsToCallback(
  callback: HostCallback | undefined,
  componentKey: unknown,
  argumentList: readonly { key: string; value: unknown }[] | undefined,
  data: InterpolationData,
) {
  const contentArguments = Object.fromEntries([
    ['_key', componentKey],
    ...(argumentList ?? []).map(({ key, value }) => [key, fillTemplate(value, data)]),
  ]);
  return (...callArguments: unknown[]) => callback?.(callArguments, contentArguments);
}

/** Replaces what content can only name (callbacks, slots, values) by what the host has for it. */
export function resolveComponentPlaceholders<Component>(
  component: Component,
  host: ContentHost,
  data: InterpolationData,
): Component {
  if (typeof component !== 'object' || component === null || Array.isArray(component)) {
    return component;
  }
  const resolveField = ([key, value]: [string, unknown]): [string, unknown] => {
    if (PLACEHOLDER.test(key)) {
      const name = key.replace(PLACEHOLDER, '');
      if (!key.startsWith('function_')) return [name, ownValue(host.slots, String(value))];
      const callback = ownValue(host.callbacks, String(value)) as HostCallback | undefined;
      const argumentList = ownValue(component, `arguments_${key}`) as
        | { key: string; value: unknown }[]
        | undefined;
      const componentKey = ownValue(component, '_key');
      return [name, addArgumentsToCallback(callback, componentKey, argumentList, data)];
    }
    if (isContentList(value)) {
      return [key, value.map((child) => resolveComponentPlaceholders(child, host, data))];
    }
    return [
      key,
      isPortableText(value) ? interpolatePortableText(value, data) : fillTemplate(value, data),
    ];
  };
  return Object.fromEntries(
    Object.entries(component)
      .filter(([key]) => !key.startsWith('arguments_'))
      .map(resolveField),
  ) as Component;
}
