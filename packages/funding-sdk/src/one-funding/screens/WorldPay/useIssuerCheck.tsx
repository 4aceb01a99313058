import { useUnmount } from '@frontend/hooks';
import { useState } from 'react';
import { cardTexts } from '../../../cards/texts';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';

interface OpenCheck {
  url: string;
  end: (message?: string) => void;
}

/** Lets the customer answer on the page of their card's issuer. */
export function useIssuerCheck() {
  const { t } = cardTexts.useTranslation();
  const { CardIssuerPage } = useOneFundingDepComponents();
  const [check, setCheck] = useState<OpenCheck>();
  useUnmount(() => check?.end());

  const page: OneFundingScreenProps | undefined = check && {
    title: t('ADD_CARD.CHECK.TITLE'),
    onClose: () => check.end(),
    middleContentFullSize: true,
    bodyMiddleContent: (
      <CardIssuerPage
        onError={() => check.end()}
        onMessage={({ nativeEvent }) => check.end(nativeEvent.data)}
        scrollEnabled
        title={t('ADD_CARD.CHECK.TITLE')}
        url={check.url}
      />
    ),
  };
  return {
    /** The screen to show meanwhile. */
    page,
    /** Gives what the page ends with; nothing when the customer has left it. */
    askIssuer: (url: string) =>
      new Promise<string | undefined>((resolve) =>
        setCheck({
          url,
          end(message) {
            setCheck(undefined);
            resolve(message);
          },
        }),
      ),
  };
}
