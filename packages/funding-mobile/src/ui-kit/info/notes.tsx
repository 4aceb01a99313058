/*
 * Draws the notes that stand before and after info items. Either kind has a plain form, which is
 * the body alone, and a framed one: a card before the items, a notification after them. Missing
 * notes give undefined, which React draws as nothing, so callers can pass them on unchecked.
 */
import { Card, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKPostNote, FundingSDKPreNote } from '@frontend/funding-sdk';
import {
  FundingSDKInfoBannerCardType,
  FundingSDKInfoBannerType,
} from '@frontend/funding-sdk/constants';
import { Fragment, type ReactNode } from 'react';
import { Notification } from './pieces';
import { SDKInfoValue } from './SDKInfoValue';

/**
 * Only a string gets the muted body style. A node passes through as it is, since it may be more
 * than text.
 */
export const NoteText = ({ children }: { children: ReactNode }) =>
  typeof children === 'string' ? (
    <Text tone="neutral" type="body2">
      {children}
    </Text>
  ) : (
    children
  );

export function PreNoteCard({ title, body }: Pick<FundingSDKPreNote, 'body' | 'title'>) {
  // A string becomes a heading without a value, so that one layout serves both forms; SDKInfoValue
  // draws nothing for the missing value.
  const heading = typeof title === 'string' ? { label: title } : title;
  return (
    <Card gap={3} variant="on-container">
      {heading && (
        <Layout gap={3} horizontal justify="between">
          <Text type="label2">{heading.label}</Text>
          <SDKInfoValue type="label2" value={heading.value} />
        </Layout>
      )}
      {body ? <NoteText>{body}</NoteText> : null}
    </Card>
  );
}

/**
 * A plain note shows its body but not its title. The divider follows either form, even after the
 * last note.
 */
export const PreNotes = ({ notes }: { notes?: readonly FundingSDKPreNote[] }) =>
  notes?.map(({ type, title, body, separatorAfter }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a note is known by its place
    <Fragment key={index}>
      {type === FundingSDKInfoBannerCardType.Plain ? (
        <NoteText>{body}</NoteText>
      ) : (
        <PreNoteCard body={body} title={title} />
      )}
      {separatorAfter && <Divider spacingVertical={5} />}
    </Fragment>
  ));

/**
 * Whatever is left beside type and body is spread on the notification, which takes the body as its
 * text.
 */
export const PostNotes = ({ notes }: { notes?: readonly FundingSDKPostNote[] }) =>
  notes?.map(({ type, body, ...notification }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a note is known by its place
    <Fragment key={index}>
      {type === FundingSDKInfoBannerType.Plain ? (
        <NoteText>{body}</NoteText>
      ) : (
        <Notification {...notification} text={body} />
      )}
    </Fragment>
  ));
