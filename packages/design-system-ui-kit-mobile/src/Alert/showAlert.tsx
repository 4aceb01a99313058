import { Foundation } from '@frontend/design-system-core';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { InfoContent } from '../InfoContent';
import { Layout } from '../Layout';
import { ModalFrame, showOverlay } from '../Overlay';
import { useBottomSheetBackgroundColor } from '../Screen/useScreenBackgroundColor';
import { useTranslation } from '../texts';
import { closeAlert, shownAlert } from './closeAlert';

export interface AlertButton {
  text: string;
  /** Escape, the back button and a press beside the dialog count as the "cancel" button. */
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  title: string;
  body?: string;
  /** Without any, one that only closes. A destructive one always has a "Cancel" beside it. */
  buttons?: AlertButton[];
  /** Closed without a button, where there is no "cancel" one. */
  onDismiss?: () => void;
  /** Taken away before anybody answered it: by `closeAlert`, or by the next alert. */
  onTakenAway?: () => void;
}

type AlertDialogProps = AlertOptions & { close: (then?: () => void) => void };

function AlertDialog({ title, body, buttons = [], onDismiss, close }: AlertDialogProps) {
  const { t } = useTranslation();
  const backgroundColor = useBottomSheetBackgroundColor();
  const choices = buttons.filter(({ style }) => style !== 'cancel');
  const isRisky = choices.some(({ style }) => style === 'destructive');
  const ownCancel = {
    text: t(isRisky ? 'COMMON.CANCEL' : 'designSystem.gotIt'),
    onPress: onDismiss,
  };
  const cancel =
    buttons.find(({ style }) => style === 'cancel') ??
    (isRisky || choices.length === 0 ? ownCancel : undefined);
  const dismiss = () => close(cancel ? cancel.onPress : onDismiss);

  return (
    <ModalFrame accessibilityLabel={title} onDismiss={dismiss} testID="Alert">
      <View style={styles.centre}>
        <ScrollView bounces={false} style={[styles.card, { backgroundColor }]}>
          <Layout gap={7} spacing={7}>
            <InfoContent align="center" body={body} title={title} />
            <Layout gap={3}>
              {choices.map(({ text, style, onPress }, place) => (
                <Button
                  key={text}
                  emphasis={place === 0 ? 'high' : 'medium'}
                  onPress={() => close(onPress)}
                  size="xl"
                  text={text}
                  tone={style === 'destructive' ? 'negative' : undefined}
                />
              ))}
              {cancel && (
                <Button
                  emphasis={choices.length > 0 ? 'none' : 'high'}
                  onPress={dismiss}
                  size="xl"
                  text={cancel.text}
                />
              )}
            </Layout>
          </Layout>
        </ScrollView>
      </View>
    </ModalFrame>
  );
}

/** A dialog over whatever is showing, from any code. A new one replaces the last. */
export function showAlert(options: AlertOptions): void {
  closeAlert();
  const takeAway = () => close(options.onTakenAway);
  const close = (then?: () => void) => {
    if (shownAlert.close !== takeAway) return;
    shownAlert.close = undefined;
    overlay.remove();
    then?.();
  };
  const overlay = showOverlay('menu', <AlertDialog {...options} close={close} />);
  shownAlert.close = takeAway;
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 340,
    borderRadius: Foundation.borderRadius[7],
    borderCurve: 'continuous',
  },
  centre: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Foundation.spacing[7],
    pointerEvents: 'box-none',
  },
});
