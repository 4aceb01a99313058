/*
 * Explains a bank transfer before the details are shown: currency and method, the sender's own
 * name, and the time it takes. The frame's instructions builder makes the screen, and this hook
 * then adds the other ways to deposit at its bottom.
 */
import { Bank, Clock, User } from '@frontend/design-system-icons';
import type { InstructionItem, OneFundingScreenProps } from '../../../core/kit';
import { useDepositFrame } from '../deposits';
import { OtherWays } from '../shared';
import { useTranslation } from './texts';

const PREFIX = 'OneFunding.FiatDeposit.Instructions';

export function useFiatDepositInstructionsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { method, asset, loading, instructions } = useDepositFrame();
  if (!method) return loading;
  const items: InstructionItem[] = [
    {
      icon: { type: 'VDSIcon', vdsIcon: Bank },
      title: t(`${PREFIX}.Currency.Title`, { asset, method: method.texts.displayName }),
      text: t(`${PREFIX}.Currency.Text`),
    },
    {
      icon: { type: 'VDSIcon', vdsIcon: User },
      title: t(`${PREFIX}.OwnName.Title`),
      text: t(`${PREFIX}.OwnName.Text`),
    },
    {
      icon: { type: 'VDSIcon', vdsIcon: Clock },
      title: method.texts.processingTime,
      text: t(`${PREFIX}.Time.Text`),
    },
  ];
  // A method without a processing time has an empty title there, so that item is left out.
  const screen = instructions(
    'methodInstructions',
    items.filter(({ title }) => title),
  );
  // The builder's own bottom content is kept first; replacing it would lose whatever it put there.
  return {
    ...screen,
    bodyBottomContent: (
      <>
        {screen.bodyBottomContent}
        <OtherWays />
      </>
    ),
  };
}
