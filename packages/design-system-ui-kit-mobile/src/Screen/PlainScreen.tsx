import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { ScreenFooter } from './ScreenFooter';
import { type PlainScreenProps, ScreenFrame } from './ScreenFrame';
import { useScrollViewLayout } from './useScrollViewLayout';

const FramedScreen = ({ footer, ...props }: PlainScreenProps) => (
  <ScreenFrame {...props} footer={footer && <ScreenFooter>{footer}</ScreenFooter>} />
);

const PlainScrollView = (props: ScrollViewProps) => <ScrollView {...useScrollViewLayout(props)} />;

/** In the middle, and scrolls where large text needs more room. */
const CentredBody = ({ children }: { children: ReactNode }) => (
  <PlainScrollView contentContainerStyle={styles.centred}>{children}</PlainScrollView>
);

/**
 * For the few screens that are part of the app's start: a `Screen` without a header, lists, or
 * anything that moves with the scrolling or the keyboard.
 */
export const PlainScreen = Object.assign(FramedScreen, {
  ScrollView: PlainScrollView,
  CentredBody,
  Footer: ScreenFooter,
});

const styles = StyleSheet.create({ centred: { flexGrow: 1, justifyContent: 'center' } });
