/*
 * Ties the route names of the documents feature to the components that draw them, so the keys here
 * must match those in feature.ts. The info sheet has no component of its own: infoSheets makes it
 * from a description.
 */
import { QuestionMarkCircle } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { DocumentsScreen } from './DocumentsScreen';
import { ExportHistoryScreen } from './export/ExportHistoryScreen';
import { AccountStatementsScreen, OtherDocumentsScreen, TaxDocumentsScreen } from './listScreens';
import { t } from './texts';

const TAX_FORMS_ARTICLE = '360001184966-Tax-forms-Frequently-asked-questions';

const openDocumentsFAQ = () => openSupportService.openArticle(TAX_FORMS_ARTICLE);

export const screens = {
  Documents: DocumentsScreen,
  AccountStatements: AccountStatementsScreen,
  TaxDocuments: TaxDocumentsScreen,
  OtherDocuments: OtherDocumentsScreen,
  ExportHistory: ExportHistoryScreen,
  ...infoSheets({
    // A function, so the texts are looked up when the sheet is described and not when this module
    // loads.
    DocumentsInfoBottomSheet: () => ({
      icon: QuestionMarkCircle,
      title: t('DOCUMENTS.LEARN_MORE.TITLE'),
      body: t('DOCUMENTS.LEARN_MORE.TEXT'),
      actions: [{ text: t('DOCUMENTS.LEARN_MORE.CTA'), onPress: openDocumentsFAQ }],
    }),
  }),
};
