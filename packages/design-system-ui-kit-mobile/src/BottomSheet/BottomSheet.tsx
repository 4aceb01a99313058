import { Foundation, isPro } from '@frontend/design-system-core';
import { type ReactNode, type Ref, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressShield, useArrival } from '../Arrival';
import { Overlay } from '../Overlay';
import { useInsets } from '../Screen/safeArea';
import { useTakesBottom } from '../Screen/takenBottom';
import { useBottomSheetBackgroundColor } from '../Screen/useScreenBackgroundColor';
import { FloatingPanelPanHandle } from './FloatingPanelContext';
import { PanelFrame } from './PanelFrame';
import { panelBottomPadding } from './panelPadding';
import { SheetHeader, type SheetHeaderProps } from './SheetHeader';
import { type PanelHandle, SlidingPanel } from './SlidingPanel';
import { BottomSheetContext } from './sheetContext';
import { usePanelDismissal } from './usePanelDismissal';

export interface BottomSheetProps extends SheetHeaderProps {
  /** The content of a route that the navigator presents as a sheet (`getPanelLayout`). */
  isScreensPanel?: boolean;
  /** What a screen reader calls the sheet; its `title` unless given. */
  accessibilityLabel?: string;
  /** In a screens panel: the content is expected to scroll. Any other only does where it must. */
  scrollable?: boolean;
  scrollBounces?: boolean;
  style?: StyleProp<ViewStyle>;
  onDismiss?: () => void;
  /** Without `isScreensPanel`: below the content, which scrolls behind it. */
  footer?: ReactNode;
  disableFooterSpacing?: boolean;
  /** False: the customer cannot close it. On iOS, a panel's route must turn its gesture off too. */
  dismissible?: boolean;
  children?: ReactNode;
  ref?: Ref<PanelHandle>;
}

/** For the `ref` of a sheet that is not a screens panel. */
export const useBottomSheetRef = () => useRef<PanelHandle>(null);

/** A sheet from the lower edge: over the screen while it is mounted, or the content of a panel's route. */
export const BottomSheet = ({ isScreensPanel = false, ref, ...props }: BottomSheetProps) =>
  isScreensPanel ? <ScreensPanel {...props} /> : <ModalSheet {...props} ref={ref} />;

function ModalSheet({
  title,
  accessibilityLabel = title,
  footer,
  disableFooterSpacing = false,
  dismissible,
  onDismiss,
  style,
  ref,
  children,
  ...headerProps
}: Omit<BottomSheetProps, 'isScreensPanel'>) {
  const [isOpen, setIsOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <Overlay layer="sheet">
      <SlidingPanel
        accessibilityLabel={accessibilityLabel}
        dismissible={dismissible}
        onDismissed={() => {
          setIsOpen(false);
          onDismiss?.();
        }}
        ref={ref}
      >
        <FloatingPanelPanHandle>
          <SheetHeader {...headerProps} title={title} />
        </FloatingPanelPanHandle>
        <SheetBody {...{ footer, disableFooterSpacing, style }}>{children}</SheetBody>
      </SlidingPanel>
    </Overlay>
  );
}

/** Reads the safe area in the overlay: where the sheet is opened, a screen may have used it up. */
function SheetBody({
  footer,
  disableFooterSpacing,
  style,
  children,
}: Pick<BottomSheetProps, 'children' | 'disableFooterSpacing' | 'footer' | 'style'>) {
  const { bottom } = useInsets();
  const footerSpacing = disableFooterSpacing ? 0 : Foundation.spacing[3];
  return (
    <>
      <ScrollView
        bounces={false}
        contentContainerStyle={[!footer && { paddingBottom: panelBottomPadding(bottom) }, style]}
        keyboardShouldPersistTaps="handled"
        style={styles.shrinking}
      >
        {children}
      </ScrollView>
      {footer && (
        <View style={{ paddingTop: footerSpacing, paddingBottom: bottom + footerSpacing }}>
          {footer}
        </View>
      )}
    </>
  );
}

function ScreensPanel({
  title,
  accessibilityLabel = title,
  scrollable = false,
  scrollBounces = true,
  dismissible,
  style,
  onDismiss,
  children,
  ...headerProps
}: Omit<BottomSheetProps, 'isScreensPanel' | 'ref'>) {
  const { bottom } = useInsets();
  const backgroundColor = useBottomSheetBackgroundColor();
  const onLayout = useTakesBottom();
  useArrival();
  const contentStyle = [
    isPro && !title ? styles.untitledProPanel : styles.panel,
    { paddingBottom: panelBottomPadding(bottom) },
    style,
  ];
  return (
    <PanelFrame accessibilityLabel={accessibilityLabel} dismissible={dismissible}>
      {/* Large text can make any sheet taller than the screen. */}
      <ScrollView
        alwaysBounceVertical={scrollable}
        bounces={scrollable && scrollBounces}
        contentContainerStyle={contentStyle}
        keyboardShouldPersistTaps="handled"
        onLayout={onLayout}
        style={{ backgroundColor }}
      >
        <BottomSheetContext value={true}>
          <FloatingPanelPanHandle>
            <SheetHeader {...headerProps} title={title} />
          </FloatingPanelPanHandle>
          {children}
          {onDismiss && <DismissHandler onDismiss={onDismiss} />}
          <PressShield />
        </BottomSheetContext>
      </ScrollView>
    </PanelFrame>
  );
}

function DismissHandler({ onDismiss }: { onDismiss: () => void }) {
  usePanelDismissal(onDismiss);
  return null;
}

const styles = StyleSheet.create({
  panel: { paddingTop: 0 },
  untitledProPanel: { paddingTop: Foundation.spacing[3] },
  shrinking: { flexShrink: 1 },
});
