/*
 * Lists the fraud warnings as numbered items, with a bulleted list of situations nested under one
 * of them. The variant picks both lists, and each entry is the last part of a text key, so a new
 * entry needs a matching text.
 */
import { Fragment } from 'react';
import { useOneFundingDepComponents } from '../../context';
import { BulletListItem, NumberedListItem } from './listItems';
import { useTranslation } from './texts';

/**
 * The order here is the order on screen. Numbers come from the position, so the extra first entry
 * of the US variant moves NeverTransferToStranger from 1 to 2, and the warning that carries the
 * situations from 2 to 3.
 */
const WARNINGS = [
  'NeverTransferToStranger',
  'NeverSendMoneyInFollowing',
  'NeverSendWithoutChecking',
  'TooGoodToBeTrue',
] as const;

/** The United States ask for more to be said. */
const VARIANTS = {
  general: {
    warnings: WARNINGS,
    situations: ['Situation1', 'Situation2', 'Situation3', 'Situation4'],
  },
  US: {
    warnings: ['USIntro', ...WARNINGS],
    situations: ['Situation1', 'Situation2', 'Situation3US', 'Situation4US', 'Situation5US'],
  },
} as const;

export function FraudWarningList({ variant }: { variant: keyof typeof VARIANTS }) {
  const { t } = useTranslation();
  const { Layout } = useOneFundingDepComponents();
  const { warnings, situations } = VARIANTS[variant];
  return (
    <Layout gap={4}>
      {warnings.map((warning, index) => (
        <Fragment key={warning}>
          <NumberedListItem number={index + 1} type="body3">
            {t(`OneFunding.MoneyGram.FraudWarning.${warning}`)}
          </NumberedListItem>
          {warning === 'NeverSendMoneyInFollowing' && (
            <Layout gap={2} spacingStart={4}>
              {situations.map((situation) => (
                <BulletListItem key={situation} type="body3">
                  {t(`OneFunding.MoneyGram.FraudWarning.${situation}`)}
                </BulletListItem>
              ))}
            </Layout>
          )}
        </Fragment>
      ))}
    </Layout>
  );
}
