/*
 * The entry to the customer's documents: a menu of document types, the account number for stocks
 * if there is one, and a button that leads to the export of the history. The menu is driven by a
 * table, while the account number loads on its own and doesn't hold up the rest.
 */
import {
  Bank,
  Download,
  File,
  QuestionMarkCircle,
  StocksEtfs,
  User,
} from '@frontend/design-system-icons';
import { Button, Container, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { AccountListItem, useAlpacaAccountNumber } from '../../customer/account';

import { useTranslation } from './texts';

/**
 * `as const` keeps the names and routes as literal types, so the text keys built from `name` and
 * the calls of `navigate` can be checked. A new entry needs a text under `DOCUMENTS.<name>.TITLE`
 * and a registered route.
 */
const MENU = [
  { icon: User, name: 'ACCOUNT_STATEMENTS', route: 'AccountStatements' },
  { icon: Bank, name: 'TAX_DOCUMENTS', route: 'TaxDocuments' },
  { icon: File, name: 'OTHER_DOCUMENTS', route: 'OtherDocuments' },
  { icon: QuestionMarkCircle, name: 'LEARN_MORE', route: 'DocumentsInfoBottomSheet' },
] as const;

/** Tax forms and statements of stocks name the customer by it. */
function StockAccountNumber() {
  const { t } = useTranslation();
  const { data, isLoading } = useAlpacaAccountNumber();
  const number = data?.alpaca_account_number;
  // While loading, the row is there with a placeholder. Once loading has ended without a number,
  // after a failure too, the whole container goes, as an empty one would still take up its
  // spacing.
  if (!isLoading && !number) return null;
  return (
    <Container horizontalPaddingSize="md" spacingTop={4} verticalPaddingSize="none">
      <AccountListItem
        icon={StocksEtfs}
        label={t('DOCUMENTS.STOCK_ACCOUNT.TITLE')}
        secondaryLabel={number}
        secondaryLabelSkeleton={isLoading}
      />
    </Container>
  );
}

/**
 * The `LEARN_MORE` entry is the one without a navigation hint.
 */
export function DocumentsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      footer={
        <Button
          emphasis="medium"
          iconStart={Download}
          onPress={() => navigation.navigate('ExportHistory')}
          size="xxl"
          spacing={5}
          text={t('DOCUMENTS.EXPORT.TITLE')}
        />
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t('DOCUMENTS.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="DocumentsScreen"
    >
      <Screen.ScrollView>
        <Container horizontalPaddingSize="md" spacingTop={3} verticalPaddingSize="none">
          {MENU.map(({ icon, name, route }) => (
            <AccountListItem
              icon={icon}
              key={route}
              label={t(`DOCUMENTS.${name}.TITLE`)}
              onPress={() => navigation.navigate(route)}
              showNavigationHint={name !== 'LEARN_MORE'}
            />
          ))}
        </Container>
        <StockAccountNumber />
      </Screen.ScrollView>
    </Screen>
  );
}
