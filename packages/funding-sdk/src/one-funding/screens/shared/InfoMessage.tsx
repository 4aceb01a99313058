import { isPro } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import type { FundingSDKIcon } from '../../../core/constants/icon';
import { useOneFundingDepComponents } from '../../context';
import { InfoContentLayout } from './Body';

export const INFO_TITLE_TYPE = isPro ? 'editorial3' : 'heading3';

interface InfoMessageProps {
  icon?: FundingSDKIcon;
  /** In place of an icon. */
  picture?: ReactNode;
  title: string;
  text?: string;
  children?: ReactNode;
}

/** The middle of a screen that has one thing to say. */
export function InfoMessage({ icon, picture, title, text, children }: InfoMessageProps) {
  const { Layout, SDKIcon, Text } = useOneFundingDepComponents();
  return (
    <InfoContentLayout>
      {icon ? <SDKIcon icon={icon} size="xxl" /> : picture}
      {/* Read out: it may tell that money has gone, or change to that while nobody touches it. */}
      <Layout accessibilityRole="alert" align="center" gap={5}>
        <Text textAlign="center" type={INFO_TITLE_TYPE}>
          {title}
        </Text>
        {text ? (
          <Text textAlign="center" tone="neutral" type="body2">
            {text}
          </Text>
        ) : null}
      </Layout>
      {children}
    </InfoContentLayout>
  );
}
