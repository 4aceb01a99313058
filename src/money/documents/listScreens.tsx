/*
 * Shows the customer's documents one kind to a screen. The exported screens share ListScreen and
 * differ only in the report type, which decides both the title and the list below it.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { Documents } from './Documents';
import { ReportType, textsOf } from './reportType';
import { useTranslation } from './texts';

function ListScreen({ reportType }: { reportType: ReportType }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // For 'statement' the key is DOCUMENTS.ACCOUNT_STATEMENTS.TITLE; 'tax-form' has no entry of its
  // own and gets TAX_DOCUMENTS.
  const title = t(`${textsOf(reportType)}.TITLE`);
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={title} />}
      scrollable
      spacingHorizontal={5}
    >
      <Documents reportType={reportType} />
    </Screen>
  );
}

export const AccountStatementsScreen = () => <ListScreen reportType={ReportType.statement} />;

export const TaxDocumentsScreen = () => <ListScreen reportType={ReportType.taxForm} />;

export const OtherDocumentsScreen = () => <ListScreen reportType={ReportType.document} />;
