import { TextLink } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { useTranslation } from '../two-factor/texts';

/** For who can't get in by any way on offer, such as after losing a phone. */
export function SignInTrouble() {
  const { t } = useTranslation();
  return (
    <TextLink
      onPress={() => void openSupportService.openSupport()}
      text={t('SIGN_IN_TROUBLE')}
      textAlign="center"
    />
  );
}
