/*
 * Builds the crypto deposit instructions from the chosen method: network, minimum amount and
 * processing time. Until the deposit frame has a method its loading screen is returned; after that
 * the items go to the frame's own instructions builder.
 */
import { Chain, Clock, Coins } from '@frontend/design-system-icons';
import type { InstructionItem, OneFundingScreenProps } from '../../../core/kit';
import { useDepositFrame } from '../deposits';
import { useTranslation } from './texts';

const PREFIX = 'OneFunding.CryptoDeposit.Instructions';

export function useCryptoDepositInstructionsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { method, asset, loading, instructions } = useDepositFrame();
  if (!method) return loading;
  const network = method.crypto?.networkName ?? method.texts.displayName;
  // Number() of a missing minimum is NaN and of "0" is 0, both falsy, so the explanation appears
  // only for a real minimum.
  const items: InstructionItem[] = [
    {
      icon: { type: 'VDSIcon', vdsIcon: Chain },
      title: t(`${PREFIX}.Network.Title`, { network }),
      text: t(`${PREFIX}.Network.Text`, { asset }),
    },
    {
      icon: { type: 'VDSIcon', vdsIcon: Coins },
      title: method.texts.minAmountTag,
      text: Number(method.models.method.limits?.minimum) ? t(`${PREFIX}.Minimum.Text`) : undefined,
    },
    {
      icon: { type: 'VDSIcon', vdsIcon: Clock },
      title: method.texts.processingTime,
      text: t(`${PREFIX}.Time.Text`),
    },
  ];
  // An item whose title is empty, such as a method without a processing time, is dropped whole,
  // text included.
  return instructions(
    'networkInstructions',
    items.filter(({ title }) => title),
  );
}
