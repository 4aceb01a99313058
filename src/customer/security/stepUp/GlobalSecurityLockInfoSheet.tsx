/*
 * Explains why a change is barred while the settings lock is on, and links to a support article.
 * `useUnlessLocked` opens it by route name in place of the change.
 */
import { Lock } from '@frontend/design-system-icons';
import { InfoSheet, Text } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { Trans, useTranslation } from './texts';

const SETTINGS_LOCK_ARTICLE = '201396877';

export function GlobalSecurityLockInfoSheet() {
  const { t } = useTranslation();
  // Has no words of its own: `Trans` fills it with those between the text's Link tags, so this key
  // must match the tag's name.
  const Link = (
    <Text
      accessibilityRole="link"
      onPress={() => void openSupportService.openArticle(SETTINGS_LOCK_ARTICLE)}
      tone="brand"
      type="label1"
    />
  );
  return (
    <InfoSheet
      body={
        <Text textAlign="center" tone="neutral">
          <Trans components={{ Link }} i18nKey="INFO_PANEL.GLOBAL_SECURITY_LOCK.TEXT" />
        </Text>
      }
      closeText={t('INFO_PANEL.GLOBAL_SECURITY_LOCK.BUTTON_TEXT')}
      icon={Lock}
      testID="GlobalSecurityLockInfoSheet"
      title={t('INFO_PANEL.GLOBAL_SECURITY_LOCK.TITLE')}
    />
  );
}
