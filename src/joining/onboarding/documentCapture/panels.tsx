/*
 * Draws two sheets over the verification: one lists the accepted proofs of residence, the other
 * asks before leaving. Both build their text keys from parts, so a new proof or section needs
 * matching entries in `texts.ts`.
 */
import { BulletGroup, InfoSheet, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { Trans, useTranslation } from './texts';

const RESIDENCE = 'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL';
/**
 * The order here is the order on screen. `BANK` reads the key that ends in `LIST_ITEM_BANK`.
 */
const PROOFS = ['BANK', 'CREDIT', 'UTILITY', 'PAYROLL', 'INSURANCE', 'TAX', 'RESIDENCE'] as const;

export function ProofOfResidencePanelView() {
  const { t } = useTranslation();
  return (
    <InfoSheet closeText={null} title={t(`${RESIDENCE}.TITLE`)}>
      <Text tone="neutral" type="body1">
        <Trans components={{ strong: <Text type="label1" /> }} i18nKey={`${RESIDENCE}.BODY`} />
      </Text>
      <BulletGroup spacingTop={4}>
        {PROOFS.map((proof) => t(`${RESIDENCE}.LIST_ITEM_${proof}`))}
      </BulletGroup>
    </InfoSheet>
  );
}

export function ExitPanel() {
  const { t } = useTranslation();
  const { section } = useRouteParams<'ExitPanel'>();
  // The count of 2 holds only while the sheet lies directly on the verification's stack in the
  // root navigator. `leave` removes the sheet itself, hence `keepsOpen` on its action.
  const navigation = useRootNavigation();
  // This sheet, and the stack of the verification below it.
  const leave = () => navigation.pop(2);
  return (
    <InfoSheet
      actions={[{ text: t(`EXIT_PANEL.${section}.LEAVE`), onPress: leave, keepsOpen: true }]}
      body={t(`EXIT_PANEL.${section}.BODY`)}
      closeText={t(`EXIT_PANEL.${section}.STAY`)}
      title={t(`EXIT_PANEL.${section}.TITLE`)}
    />
  );
}
