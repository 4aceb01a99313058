/*
 * Shows a bottom sheet laid out in place, as a panel's route would hold it, and two that open over
 * the screen: a modal sheet and a floating panel. Each of those two keeps its own isOpen, is
 * mounted only while that is true, and is taken away by its onDismiss.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  IconButton,
  Layout,
  NaturalFloatingPanel,
  Overlay,
  Text,
  useBottomSheetRef,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * Gives the help button a handler to call, with no effect.
 */
const nothing = () => undefined;

/**
 * The side spacing is the sheet's own constant, the same one the footer button uses, so that text
 * and button line up.
 */
const Explanation = () => (
  <Layout spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={3}>
    <Text tone="neutral">
      You pay a fee for each trade. It depends on what you trade and how you pay, and you always see
      it before you confirm.
    </Text>
  </Layout>
);

/**
 * The button in the footer doesn't touch isOpen. It asks the sheet to dismiss itself through the
 * ref, and onDismiss then unmounts it; setting isOpen there would remove the sheet at once.
 */
function ModalExample() {
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useBottomSheetRef();
  return (
    <>
      <Button text="Open a sheet" emphasis="medium" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <BottomSheet
          ref={sheet}
          footer={
            <Button
              size="xl"
              spacingHorizontal={BOTTOM_SHEET_SPACING}
              spacingVertical={3}
              text="Got it"
              onPress={() => void sheet.current?.dismiss()}
            />
          }
          title="Fees"
          onDismiss={() => setIsOpen(false)}
        >
          <Explanation />
        </BottomSheet>
      )}
    </>
  );
}

/**
 * The panel is placed in an Overlay on the sheet layer here, which the modal example does without.
 */
function FloatingExample() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button text="Open a floating panel" emphasis="medium" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <Overlay layer="sheet">
          <NaturalFloatingPanel onDismiss={() => setIsOpen(false)}>
            <Layout spacing={BOTTOM_SHEET_SPACING}>
              <Text>As high as its content</Text>
            </Layout>
          </NaturalFloatingPanel>
        </Overlay>
      )}
    </>
  );
}

export default function BottomSheetSection() {
  return (
    <>
      <Example title="The content of a panel's route">
        <BottomSheet
          isScreensPanel
          description="What a trade costs"
          headerRight={<IconButton accessibilityLabel="Help" icon={InfoCircle} onPress={nothing} />}
          title="Fees"
        >
          <Explanation />
        </BottomSheet>
        <BottomSheet isScreensPanel>
          <Explanation />
        </BottomSheet>
      </Example>
      <Example title="Over the screen">
        <ModalExample />
        <FloatingExample />
      </Example>
    </>
  );
}
