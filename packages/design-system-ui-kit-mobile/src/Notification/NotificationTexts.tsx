import { getFoundationalComponent, type TextType } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { Text } from '../Text';

const FoundationText = getFoundationalComponent(Text);

export interface NotificationTextsProps {
  title?: ReactNode;
  text?: ReactNode;
  /** Draws the body itself, with a link among its words. */
  renderTextWithLink?: () => ReactNode;
  allowFontScaling?: boolean;
  skeleton?: boolean;
}

interface Look {
  titleColor: string;
  titleType: TextType;
  textColor: string;
  textType: TextType;
}

/** The title and the body; whatever is not a plain text is shown as it is. */
export function NotificationTexts({
  title,
  text,
  renderTextWithLink,
  allowFontScaling,
  skeleton,
  look,
}: NotificationTextsProps & { look: Look }) {
  const shared = { allowFontScaling, skeleton };
  return (
    <>
      {typeof title === 'string' ? (
        <FoundationText color={look.titleColor} type={look.titleType} {...shared}>
          {title}
        </FoundationText>
      ) : (
        title
      )}
      {typeof text === 'string' ? (
        <FoundationText color={look.textColor} type={look.textType} skeletonWidth={200} {...shared}>
          {text}
        </FoundationText>
      ) : (
        text
      )}
      {renderTextWithLink?.()}
    </>
  );
}
