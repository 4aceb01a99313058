import { useIsScreenShort } from '@frontend/design-system-core';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { FundingMode } from '../../../core/constants';
import { useFundingSelectedSDKAsset, useOneFundingDepComponents } from '../../context';
import { useOneFundingEntrypointDescriptor } from '../../context/useOneFundingEntrypointDescriptor';
import { Body } from './Body';
import { useOneFundingScreenCommonCallbacks, useOneFundingSend } from './screenActions';

const { useTranslation } = defineTexts({
  'OneFunding.OtherMethod': 'Use another method',
  'OneFunding.OtherAsset': 'Deposit something else',
});

function useActions() {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  return {
    method: { text: t('OneFunding.OtherMethod'), onPress: () => send({ type: 'LIST_METHODS' }) },
    asset: { text: t('OneFunding.OtherAsset'), onPress: () => send({ type: 'LIST_ASSETS' }) },
  };
}

/** For a method that turns out not to work here. */
export const OtherMethodButton = () => (
  <Body.BottomButton emphasis="none" {...useActions().method} />
);

/** For a refusal that another try won't change. */
export function OtherMethodNotice({ text }: { text: string }) {
  const { Notification } = useOneFundingDepComponents();
  return <Notification buttonPropsList={[useActions().method]} text={text} tone="warning" />;
}

interface Offered {
  /** The screen has its own way to the other methods. */
  hasMethods?: boolean;
}

/** Away from what the flow has chosen by itself: its first screen has no list to go back to. */
function useWays({ hasMethods = false }: Offered) {
  const { method, asset } = useActions();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const { entrypointDescriptor } = useOneFundingEntrypointDescriptor();
  const { mode, noOfMethods = 0 } = useFundingSelectedSDKAsset() ?? {};
  if (onBack || entrypointDescriptor?.type === 'depositFiatPlaidUSConnectBankAccount') return [];
  return [
    ...(noOfMethods > 1 && !hasMethods ? [method] : []),
    ...(mode === FundingMode.Deposit ? [asset] : []),
  ];
}

/** Belongs below the actions of each screen with which a deposit of money can begin. */
export const OtherWays = (offered: Offered) =>
  useWays(offered).map((way) => <Body.BottomButton key={way.text} emphasis="none" {...way} />);

/** For a screen that has nothing else there: nothing where there is no other way. */
export const useOtherWays = (offered: Offered) =>
  useWays(offered).length > 0 ? <OtherWays {...offered} /> : undefined;

/** The same above a keypad, where a taller screen also has a card that leads to the methods. */
export function useOtherWaysAboveKeypad() {
  const { Button, Layout } = useOneFundingDepComponents();
  const ways = useWays({ hasMethods: !useIsScreenShort() });
  if (ways.length === 0) return undefined;
  return (
    <Layout align="center">
      {ways.map((way) => (
        <Button key={way.text} emphasis="none" size="sm" tone="brand" {...way} />
      ))}
    </Layout>
  );
}
