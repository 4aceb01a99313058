/*
 * Lays out a closure step: back button above, title, body and content in the middle, error and
 * buttons below. The module in screens.tsx registers it as the wrapper that the steps render
 * through.
 */
import {
  Actions,
  ErrorNotice,
  FormFrame,
  MainAction,
  OtherAction,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import type { AccountClosureFrameProps } from '@frontend/onboarding-mobile/accountClosure';
import { hasText, useTranslation } from './texts';

export function ClosureFrame({ intlPrefix, ...screen }: AccountClosureFrameProps) {
  const { t } = useTranslation();
  // Gives undefined for a key without a text, so that the fallbacks below apply: the checklist has
  // no BODY entry, for one.
  const read = (key = '') => (hasText(key) ? t(key) : undefined);
  // The second button depends on this text, and a handler alone doesn't bring it up.
  const secondaryText = read(screen.secondaryButtonText);
  return (
    <FormFrame
      footer={
        <Actions>
          <ErrorNotice text={screen.error} />
          <MainAction
            disabled={screen.isPrimaryDisabled}
            loading={screen.isLoading}
            onPress={screen.onPrimaryPress}
            text={read(screen.primaryButtonText) ?? ''}
            tone={screen.isDestructive ? 'negative' : undefined}
          />
          {secondaryText && (
            <OtherAction
              disabled={screen.isLoading}
              onPress={screen.onSecondaryPress}
              text={secondaryText}
            />
          )}
        </Actions>
      }
      header={<Screen.NavBar onBack={screen.onBack} />}
      testID={screen.route}
      text={screen.text ?? read(`${intlPrefix}.BODY`)}
      title={read(`${intlPrefix}.TITLE`) ?? ''}
    >
      {screen.children}
    </FormFrame>
  );
}
