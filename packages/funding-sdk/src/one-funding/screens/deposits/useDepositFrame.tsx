/*
 * Prepares the parts that deposit screens have in common. The shared callbacks and the title form
 * `frame`, which the loading, failure and instructions screens all spread before adding their own
 * body. The hook also returns the store and the selected method, so a screen can take both from
 * here.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import type { InstructionItem, OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKContext,
  useFundingSDKPrivateStore,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { acknowledgeInstructions, type InstructionsKind } from '../../context/instructions';
import {
  Body,
  InfoContentLayout,
  InfoMessage,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useTranslation } from './texts';

/** The header of a deposit's screen, and what the screen shows while it has no details. */
export function useDepositFrame() {
  const { t } = useTranslation();
  const { Illustrations, InstructionItems, Spinner } = useOneFundingDepComponents();
  const { sdkLocalStorage } = useFundingSDKContext();
  const send = useOneFundingSend();
  const store = useFundingSDKPrivateStore(undefined, useIsFocused());
  // Falls back to an empty string while no asset is chosen.
  const asset = getCommonAssetName(store.basePublicStore.asset ?? '');
  // The title comes after the spread, so it wins over one from the shared callbacks.
  const frame = {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.Deposit.Title', { asset }),
  };

  const loading: OneFundingScreenProps = {
    ...frame,
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoContentLayout>
        <Spinner size="lg" />
      </InfoContentLayout>
    ),
  };

  // A function, unlike `loading`, because the caller has to say what to retry.
  const failure = (onRetry: () => void): OneFundingScreenProps => ({
    ...frame,
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        picture={<Illustrations.WarningExclMark />}
        text={t('OneFunding.Deposit.LoadFailed.Text')}
        title={t('OneFunding.Deposit.LoadFailed.Title')}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButton onPress={() => onRetry()} text={t('OneFunding.Deposit.TryAgain')} />
    ),
  });

  /** Read once for each method or network. */
  const instructions = (
    kind: InstructionsKind,
    items: InstructionItem[],
  ): OneFundingScreenProps => ({
    ...frame,
    bodyMiddleContent: <InstructionItems items={items} />,
    bodyBottomContent: (
      <Body.BottomButton
        onPress={() => {
          // Acknowledged before NEXT is sent, so the call has been made by the time the flow moves
          // on.
          acknowledgeInstructions(store.basePublicStore, sdkLocalStorage, kind);
          send({ type: 'NEXT' });
        }}
        text={t('OneFunding.Deposit.Continue')}
      />
    ),
  });

  // `asset` is the converted name used in the title; the store's own value stays in
  // `store.basePublicStore.asset`.
  return { store, method: store.selectedSDKMethod, asset, frame, loading, failure, instructions };
}
