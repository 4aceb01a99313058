import { isPro } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { useOneFundingDepComponents } from '../../data/context';
import { InfoContentLayout } from './Body';

export const INFO_TITLE_TYPE = isPro ? 'editorial3' : 'heading3';

interface InfoMessageProps {
  picture?: ReactNode;
  title: string;
  text?: string;
  children?: ReactNode;
}

/** The middle of a screen that has one thing to say. */
export function InfoMessage({ picture, title, text, children }: InfoMessageProps) {
  const { Text } = useOneFundingDepComponents();
  return (
    <InfoContentLayout>
      {picture}
      <Text textAlign="center" type={INFO_TITLE_TYPE}>
        {title}
      </Text>
      {text ? (
        <Text textAlign="center" tone="neutral" type="body2">
          {text}
        </Text>
      ) : null}
      {children}
    </InfoContentLayout>
  );
}
