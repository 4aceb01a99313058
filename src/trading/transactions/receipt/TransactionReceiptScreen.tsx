/*
 * The frame around a receipt: a bar with the way back and the button for balance visibility, and
 * below it a scrolling column for the content.
 */
import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { BalancesVisibilityButton } from '../../../components/balances';

/**
 * Lets short content fill the height of the view, while longer content still grows and scrolls.
 */
const FILL = { flexGrow: 1 };

export function TransactionReceiptScreen({
  title,
  children,
}: {
  title?: string;
  children: ReactNode;
}) {
  const navigation = useRootNavigation();
  return (
    <Screen
      header={
        <Screen.NavBar
          headerRight={<BalancesVisibilityButton />}
          onBack={navigation.goBack}
          title={title}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="TransactionReceiptScreen"
    >
      <Screen.ScrollView contentContainerStyle={FILL}>
        <Layout gap={5} grow>
          {children}
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
