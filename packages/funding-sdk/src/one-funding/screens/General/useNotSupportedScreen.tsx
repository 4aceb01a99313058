/*
 * Describes a centered message that something is not supported, with a single button below it. The
 * common screen callbacks decide what that button does, and the hook keeps no state.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { Body, InfoContentLayout, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

export function useNotSupportedScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Illustrations, Text } = useOneFundingDepComponents();
  const { onBack, onClose } = useOneFundingScreenCommonCallbacks();
  // onBack may be missing. With it the button goes back and offers another choice; without it the
  // same button closes the screen and reads as an acknowledgement.
  return {
    variant: 'centered-info',
    onBack,
    onClose,
    bodyMiddleContent: (
      <InfoContentLayout>
        <Illustrations.WarningExclMark />
        <Text textAlign="center" type="heading3">
          {t('OneFunding.NotSupported.Title')}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {t('OneFunding.NotSupported.Description')}
        </Text>
      </InfoContentLayout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        onPress={onBack ?? onClose}
        text={t(onBack ? 'OneFunding.NotSupported.ChooseAnother' : 'COMMON.GOT_IT')}
      />
    ),
  };
}
