import type { PortableTextBlock } from '@frontend/content-sdk';
import { isRecord } from '@frontend/guards';
import type { IncentiveContent } from './incentives';

// Editors leave fields out, and may one day send another kind of value.

export const readText = (value: unknown): string | undefined =>
  typeof value === 'string' && value !== '' ? value : undefined;

export const readRecord = (value: unknown): Record<string, unknown> =>
  isRecord(value) ? value : {};

export const readList = (value: unknown): Record<string, unknown>[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

/** Paragraphs, and between them blocks of kinds that only some screens draw. */
export type RichText = readonly (PortableTextBlock | { _type: string; _key?: string })[];

const isBlock = (value: Record<string, unknown>): boolean =>
  value._type === 'block' ? Array.isArray(value.children) : typeof value._type === 'string';

const readRichText = (value: unknown) => readList(value).filter(isBlock) as unknown as RichText;

/** What the details screen of any plan shows of its content. */
export function readIncentiveDetails(content: IncentiveContent | undefined) {
  const { card, details, cta, behavior } = content ?? {};
  const description = readRecord(details?.description);
  return {
    title: readText(details?.title) ?? readText(card?.title),
    imageURL: readText(readRecord(card?.image).url),
    description: {
      subtitle: readText(description.subtitle),
      subtitleRich: readRichText(description.subtitleRich),
      readMore: readRichText(description.readMore),
      /** Three lines until it is opened. */
      truncation: description.truncation === true,
      expandedForNotEnrolled: behavior?.expandedForNotEnrolled === true,
    },
    steps: readList(details?.steps).map(({ id, title, subtitle }) => ({
      id: readText(id),
      title: readText(title),
      subtitle: readText(subtitle),
    })),
    enrolledCtaButton: readText(details?.enrolledCtaButton),
    customCta: { label: readText(readRecord(cta?.customCta).label) },
  };
}
