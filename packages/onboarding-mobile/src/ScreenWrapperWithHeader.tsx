import { KeyboardAwareScreen, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ScreenWrapperProps } from '@frontend/kyc-flows-ui-mobile';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';

/** For the package's own screens. Unlike a form's frame, it never shows a title that is no key. */
export function ScreenWrapperWithHeader({
  onBack,
  onClose,
  isKeyboardAware,
  titleTx = '',
  ...screen
}: ScreenWrapperProps) {
  const { t } = loadedTexts.useTranslation();
  const Frame = isKeyboardAware ? KeyboardAwareScreen : Screen;
  const title = loadedTexts.exists(titleTx) ? t(titleTx) : undefined;
  return (
    <Frame
      {...screen}
      header={<Screen.NavBar onBack={onBack} onClose={onClose} title={title} />}
      tone="neutral"
    />
  );
}
