import { useUnmount } from '@frontend/hooks';
import { watchOutcome } from '@frontend/money-action';
import { useState } from 'react';
import { readPaRes } from '../../../cards/readPaRes';
import { cardTexts } from '../../../cards/texts';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';

interface OpenCheck {
  url: string;
  isForProof: boolean;
  end: (proof?: string) => void;
}

/** Lets the customer answer on the page of their card's issuer. */
export function useIssuerCheck() {
  const { t } = cardTexts.useTranslation();
  const { CardIssuerPage } = useOneFundingDepComponents();
  const [check, setCheck] = useState<OpenCheck>();
  useUnmount(() => check?.end());

  function endWithProof(message: string) {
    const proof = readPaRes(message);
    if (proof && check?.isForProof) check.end(proof);
  }

  const page: OneFundingScreenProps | undefined = check && {
    title: t('ADD_CARD.CHECK.TITLE'),
    onClose: () => check.end(),
    middleContentFullSize: true,
    bodyMiddleContent: (
      <CardIssuerPage
        onError={() => check.end()}
        onMessage={({ nativeEvent }) => endWithProof(nativeEvent.data)}
        scrollEnabled
        title={t('ADD_CARD.CHECK.TITLE')}
        url={check.url}
      />
    ),
  };

  const open = (url: string, isForProof: boolean) =>
    new Promise<string | undefined>((resolve) =>
      setCheck({
        url,
        isForProof,
        end(proof) {
          setCheck(undefined);
          resolve(proof);
        },
      }),
    );

  return {
    /** The screen to show meanwhile. */
    page,
    /** Gives the proof with which the page ends; nothing when the customer has left it. */
    askForProof: (url: string) => open(url, true),
    /** For a payment, whose status tells when it is over. */
    async askUntil(isOver: () => Promise<boolean>, url: string) {
      const ending = await watchOutcome(isOver, open(url, false));
      setCheck(undefined);
      return ending;
    },
  };
}
