/*
 * Explains cash pickup in three steps, each with an icon, a title and a text, and lets the
 * customer continue. Pressing the button first marks the instructions as acknowledged and then
 * moves the flow on.
 */
import { Cash, FileText, Pin } from '@frontend/design-system-icons';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKContext,
  useFundingSDKPrivateStore,
  useOneFundingDepComponents,
} from '../../context';
import { acknowledgeInstructions } from '../../context/instructions';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

const STEPS = { Send: Cash, Reference: FileText, Collect: Pin } as const;

/** Read once. */
export function useMoneyGramInstructionsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { InstructionItems } = useOneFundingDepComponents();
  const { sdkLocalStorage } = useFundingSDKContext();
  const { basePublicStore } = useFundingSDKPrivateStore();
  const send = useOneFundingSend();
  // This array sets the order on screen, while STEPS only supplies the icons. A further step needs
  // an entry in both, along with a Title and a Text under its name.
  const items = (['Send', 'Reference', 'Collect'] as const).map((step) => ({
    icon: { type: 'VDSIcon' as const, vdsIcon: STEPS[step] },
    title: t(`OneFunding.MoneyGram.Instructions.${step}.Title`),
    text: t(`OneFunding.MoneyGram.Instructions.${step}.Text`),
  }));
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.MoneyGram.Instructions.Title'),
    bodyMiddleContent: <InstructionItems items={items} />,
    bodyBottomContent: (
      <Body.BottomButton
        onPress={() => {
          // The acknowledgement comes before NEXT, so it is already made when the flow leaves this
          // screen.
          acknowledgeInstructions(basePublicStore, sdkLocalStorage, 'methodInstructions');
          send({ type: 'NEXT' });
        }}
        text={t('OneFunding.MoneyGram.Instructions.Continue')}
      />
    ),
  };
}
