import { BottomSheet, InfoContent, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface MessageSheetProps {
  title: string;
  text: string;
  onDismiss?: () => void;
  /** The buttons, and what stands above them. */
  children: ReactNode;
  testID: string;
}

/** A route shown as a sheet that tells or asks one thing. */
export const MessageSheet = ({ title, text, onDismiss, children, testID }: MessageSheetProps) => (
  <BottomSheet isScreensPanel onDismiss={onDismiss}>
    <Layout gap={7} spacing={5} testID={testID}>
      <InfoContent body={text} title={title} />
      {children}
    </Layout>
  </BottomSheet>
);
