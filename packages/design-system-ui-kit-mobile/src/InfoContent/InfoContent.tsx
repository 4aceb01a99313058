import { isRightToLeft } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { Layout, type LayoutProps } from '../Layout';
import {
  InfoContentBody,
  InfoContentIcon,
  InfoContentIllustration,
  InfoContentTitle,
} from './members';

export interface InfoContentProps extends LayoutProps {
  /** Usually `InfoContent.Icon` or `InfoContent.Illustration`. */
  decoration?: ReactNode;
  /** A text is styled here; an element is shown as it is. */
  title?: ReactNode;
  body?: ReactNode;
}

function textAlignment(align: LayoutProps['align']) {
  if (align === 'center') return 'center';
  // Browsers take "left" literally, while a text without alignment starts where its script does.
  return align === 'start' && !isRightToLeft() ? 'left' : undefined;
}

function InfoBlock({ decoration, title, body, children, ...layoutProps }: InfoContentProps) {
  const textAlign = textAlignment(layoutProps.align);
  return (
    <Layout {...layoutProps}>
      {decoration}
      {typeof title === 'string' ? (
        <InfoContentTitle spacingTop={decoration ? 5 : 0} textAlign={textAlign} title={title} />
      ) : (
        title
      )}
      {typeof body === 'string' ? <InfoContentBody body={body} textAlign={textAlign} /> : body}
      {children ? <Layout spacingTop={5} /> : null}
      {children}
    </Layout>
  );
}

/** The message of a sheet, a dialog or a whole screen: a picture, a title and some words. */
export const InfoContent = Object.assign(InfoBlock, {
  Body: InfoContentBody,
  Icon: InfoContentIcon,
  Illustration: InfoContentIllustration,
  Title: InfoContentTitle,
});
