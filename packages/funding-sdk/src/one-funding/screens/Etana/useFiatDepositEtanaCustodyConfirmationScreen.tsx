/*
 * Sends the customer to Etana's page to release funds, with their reference ready to copy, and
 * reports how the visit ended. The link comes from the method's flow-specific info. Pressing the
 * button runs openEtana, whose result lands in the ending state, and that state selects both the
 * text and the tone of the notice.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { openProviderPage } from '@frontend/linking';
import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getMethodFirstInfoItem } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { DepositNotices, useDepositFrame } from '../deposits';
import { Body, OtherWays } from '../shared';
import { useTranslation } from './texts';

/**
 * Each key is also the last part of a text key under OneFunding.Etana.Custody, so the two lists
 * have to change together.
 */
const TONES = {
  approved: 'info',
  refused: 'neutral',
  left: 'neutral',
  blocked: 'negative',
} as const;
type Ending = keyof typeof TONES;

/** The amount is chosen at Etana, so the deposit shows here only once it is on its way. */
export function useFiatDepositEtanaCustodyConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Notification, SDKGroupedInfoItems, SDKIcon, Text } = useOneFundingDepComponents();
  const { store, method, frame, loading } = useDepositFrame();
  const { withMutex } = useAsyncMutex();
  // Undefined until a visit has ended, and then no notice is shown.
  const [ending, setEnding] = useState<Ending>();
  const url = method?.flowSpecificInfo.EtanaCustodyDeposit?.goToEtanaReflinkURL;
  if (!method || !url) return loading;

  async function openEtana() {
    // The check above does not narrow url inside this nested function, so TypeScript needs it
    // again.
    if (!url) return;
    // Clears the notice of the previous visit, so that an old "refused" does not stand there while
    // Etana is open.
    setEnding(undefined);
    // A rejected promise becomes an ordinary answer, so the function still reaches the line that
    // sets the ending.
    const answer = await openProviderPage(url).catch(() => 'blocked');
    // An answer that is missing or not in TONES counts as "left", the ending that claims nothing
    // about the funds. "approved" stays "approved", while undefined becomes "left". Object.hasOwn
    // ignores inherited names such as "toString".
    setEnding(answer && Object.hasOwn(TONES, answer) ? (answer as Ending) : 'left');
  }

  const reference =
    getMethodFirstInfoItem(method)?.reference ?? method.models.readSettings?.account_id ?? '';
  const row = { label: t('OneFunding.Etana.Custody.Reference'), secondaryLabel: reference };
  // The reference is already the row's secondary label, so text stays empty and copyText carries
  // it.
  const value = { text: '', copyText: reference, required: false };
  return {
    ...frame,
    bodyMiddleContent: (
      <Layout gap={5}>
        <DepositNotices method={method} />
        <Layout align="center" gap={4}>
          <SDKIcon icon={{ type: 'EtanaCustody' }} size="xxl" />
          <Text textAlign="center" tone="neutral" type="body2">
            {t('OneFunding.Etana.Custody.Text')}
          </Text>
        </Layout>
        <SDKGroupedInfoItems
          sdkGroupedInfoItems={[
            { groupTitle: '', items: [{ ...row, value }] },
            ...store.getSDKGroupedInfoItems('DepositDetails'),
          ]}
        />
      </Layout>
    ),
    bodyBottomContent: (
      <>
        {ending && (
          <Notification text={t(`OneFunding.Etana.Custody.${ending}`)} tone={TONES[ending]} />
        )}
        <Body.BottomButton
          onPress={() => void withMutex(openEtana)}
          text={t('OneFunding.Etana.Custody.Continue')}
        />
        <OtherWays />
      </>
    ),
  };
}
