/*
 * Builds the props of a screen that confirms a removal. The red button runs the caller's `remove`
 * under a mutex, which also drives its loading state. Success needs no handling here, because
 * `remove` itself sends the event that leaves the screen. A failure either goes to the machine as
 * an error or stays on the screen as a notice, where the customer can try again.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { readSecurityProblem } from '@frontend/security-mobile';
import { type ReactNode, useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { fundingSDKTexts } from '../../../core/texts';
import { useOneFundingDepComponents } from '../../context';
import { Body } from './Body';
import {
  useOneFundingLogger,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from './screenActions';

interface Removal extends Pick<OneFundingScreenProps, 'title' | 'subtitle'> {
  content?: ReactNode;
  buttonText: string;
  /**
   * Its text is handed to `failureText` together with the error, which makes the notice from both.
   */
  describeFailure: (error: unknown) => string;
  /** Sends the event that leaves the screen; rejects when nothing was removed. */
  remove: () => Promise<unknown>;
}

/** Asks once more before something that is saved goes. */
export function useRemovalScreen({
  content,
  buttonText,
  describeFailure,
  remove,
  ...texts
}: Removal): OneFundingScreenProps {
  const { t } = fundingSDKTexts.useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [failure, setFailure] = useState<string>();

  function attempt() {
    // Takes away the notice of the last attempt, so it doesn't stand beside a running one.
    setFailure(undefined);
    return remove().catch((error: unknown) => {
      // A locked customer can't succeed by trying again, so the flow moves to its error screen,
      // with no notice and no log entry from here.
      if (readSecurityProblem(error) === 'locked')
        return send({ type: 'ERROR', routeParams: { error } });
      // Any other failure is logged with the state of the flow and then shown, and the screen
      // stays.
      logErrorWithExtras(error, 'Something saved could not be removed');
      setFailure(failureText(error, describeFailure(error)));
    });
  }

  return {
    ...callbacks,
    ...texts,
    settingsLock: 'holds',
    bodyMiddleContent: (
      <>
        {content}
        {failure && <Notification text={failure} tone="negative" />}
      </>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: buttonText,
            tone: 'negative',
            loading: isExecuting,
            // The mutex wraps the whole attempt, including the handling of its failure, so the
            // button stays loading until both are done.
            onPress: () => void withMutex(attempt),
          },
          { text: t('COMMON.CANCEL'), emphasis: 'none', onPress: callbacks.onBack },
        ]}
      />
    ),
  };
}
