/*
 * Shows a captured or picked file for a last look, with one button to use it and one for the
 * caller's alternative. It keeps no state: the file and both handlers come from the caller, which
 * swaps the file or leaves this view in response. A PDF differs from a photo in the button's text
 * and in having its name shown below the preview.
 */
import { Foundation } from '@frontend/design-system-core';
import {
  Actions,
  Layout,
  MainAction,
  OtherAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { useKycNavigation } from '../../navigation';
import { FilePreview } from '../FilePreview';
import { type CapturedFile, PDF } from '../files/restrictions';
import { getTextFor, useTranslation } from '../texts';

interface ConfirmationProps {
  file: CapturedFile;
  documentType: string;
  documentName: string;
  remindsOfBack?: boolean;
  otherText: string;
  /**
   * Runs without the focus check that guards onConfirm.
   */
  onOther: () => void;
  /**
   * Called only while the screen has focus, so a press that lands after the flow has moved on does
   * not confirm the file again.
   */
  onConfirm: () => void;
}

export function Confirmation({ file, remindsOfBack, ...props }: ConfirmationProps) {
  const { t } = useTranslation();
  const navigation = useKycNavigation();
  const isPdf = file.type === PDF;
  // A missing or zero side would give no usable ratio, so the frame is then twice as wide as high;
  // 3000 by 2000 gives 1.5.
  const aspectRatio = file.width && file.height ? file.width / file.height : 2;
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={() => navigation.isFocused() && props.onConfirm()}
            text={t(`ONBOARDING.Docs.Capture.${isPdf ? 'UseFile' : 'UsePhoto'}`)}
          />
          <OtherAction onPress={props.onOther} text={props.otherText} />
        </Actions>
      }
      header={<Screen.NavBar onBack={() => navigation.goBack()} title={props.documentName} />}
      spacingHorizontal={6}
      tone="neutral"
    >
      <Layout flex gap={5} justify="center" spacingVertical={4}>
        <Layout style={[styles.picture, { aspectRatio }]}>
          <FilePreview file={file} fit="contain" />
        </Layout>
        {isPdf && (
          <Text numberOfLines={2} textAlign="center" type="label1">
            {file.name}
          </Text>
        )}
        <Text textAlign="center" tone="neutral" type="body2">
          {getTextFor(props.documentType, 'ONBOARDING.Docs.Capture.Check')}
          {remindsOfBack && ` ${t('ONBOARDING.Docs.Capture.BackRequired')}`}
        </Text>
      </Layout>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    flexShrink: 1,
    borderRadius: Foundation.borderRadius[5],
    overflow: 'hidden',
  },
});
