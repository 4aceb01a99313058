import { CheckCircle, WarningCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import type { SecurityProblem } from '../problems';
import { tfaTexts } from '../two-factor/texts';

export const showSuccessToast = (title: string, text?: string) =>
  ToastService.show({ tone: 'positive', icon: CheckCircle, title, text });

/**
 * A problem that has words of its own takes the place of the general `text`, and nothing is called a
 * failure that may have worked.
 */
export function showFailureToast(title: string, text: string, problem?: SecurityProblem): void {
  const isGeneral = !problem || problem === 'unknown' || problem === 'unreachable';
  ToastService.show({
    tone: 'negative',
    icon: WarningCircle,
    title: problem === 'outcomeUnknown' ? undefined : title,
    text: isGeneral ? text : tfaTexts.t(`SECURITY_PROBLEM.${problem}`),
  });
}
