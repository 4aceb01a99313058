/*
 * Draws a sheet with two buttons and a text link, whose presses go through marginActions and share
 * one handler for failures. After mounting it asks once whether the Pro app's link can be opened,
 * and the answer decides both the first button's label and what its press does.
 */
import { CandleChart } from '@frontend/design-system-icons';
import { InfoSheet, Layout, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { getLogger } from '@frontend/logger';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../base/navigation';
import { canOpenLink } from '../../base/platform';

import {
  handleDownload,
  handleLearnMore,
  handleRegulatoryDisclaimer,
  PRO_MARKETS_LINK,
} from './marginActions';
import { useTranslation } from './texts';

/**
 * The press handlers don't wait for the promise, so a rejection ends here as a logged warning
 * instead of going unhandled.
 */
const run = (action: Promise<void>) =>
  void action.catch((error) =>
    getLogger('margin-sheet').warn('An address could not be opened', { error }),
  );

/** Margin trading is for the Pro app; this explains it and leads there. */
export function MarginInfoSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const [isProInstalled, setIsProInstalled] = useState(false);
  // Until the answer is in, the state is false and the sheet offers the download. The void keeps
  // the promise from being returned to React, which expects a cleanup function or nothing.
  useEffect(() => void canOpenLink(PRO_MARKETS_LINK).then(setIsProInstalled), []);
  return (
    <InfoSheet
      actions={[
        {
          keepsOpen: true,
          // goBack is passed on, not called here, because the sheet may close only after the link
          // or the store has opened.
          onPress: () => run(handleDownload(isProInstalled, navigation.goBack)),
          text: t(isProInstalled ? 'MARGIN_SHEET.OPEN_PRO' : 'MARGIN_SHEET.GET_PRO'),
        },
        {
          keepsOpen: true,
          onPress: () => run(handleLearnMore()),
          text: t('MARGIN_SHEET.LEARN_MORE'),
        },
      ]}
      body={t('MARGIN_SHEET.BODY')}
      icon={CandleChart}
      testID="MarginInfoSheet"
      title={t('MARGIN_SHEET.TITLE')}
    >
      <Layout align="center">
        <TextLink
          onPress={() => run(handleRegulatoryDisclaimer())}
          text={t('MARGIN_SHEET.ELIGIBILITY')}
        />
      </Layout>
    </InfoSheet>
  );
}
