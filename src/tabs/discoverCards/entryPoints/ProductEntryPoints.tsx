/*
 * Lists rows that lead to loans, the card and the pay app, and leaves out those that can't be used
 * now. For each row `useEntries` folds the questions whether it applies and whether it can be
 * opened into one value, which is either falsy or the function to call. The component then needs
 * to look at `open` alone.
 */
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Container, Text } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../../../base/navigation';
import { PAY_SCHEME, useIsPayAppMigrationEnabled, useOpenBixo } from '../../../money/pay';
import { useVorlanCardEntrypoint } from '../../../money/vorlanCard';

import { DiscoverIcon } from '../cards/ProductCard';
import { DiscoverabilityListItem } from './DiscoverabilityListItem';
import { useTranslation } from './texts';
import { useBorrowDiscoveryVisibility } from './useBorrowDiscoveryVisibility';

/** An entry has `open` only while it applies to the customer and leads somewhere. */
function useEntries() {
  const borrow = useBorrowDiscoveryVisibility();
  const openLoans = useOptionalRoute('LoanCentre');
  const card = useVorlanCardEntrypoint();
  const openCardHub = useOptionalRoute('VorlanCardHub');
  const openCardOnboarding = useOptionalRoute('VorlanCardOnboarding');
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // The hook stands on the left of `&&` so that it runs on each render. The other way round it
  // would be skipped for a signed-out customer and change the order of hooks.
  const hasPayApp = useIsPayAppMigrationEnabled() && isAuthenticated;
  const openBixo = useOpenBixo();
  // `card` has one value at a time, so the hub and the onboarding never show together. `as const`
  // keeps the names literal, as the text keys are built from them.
  return [
    { name: 'BORROW', icon: 'Borrow', open: borrow.isVisible && openLoans },
    { name: 'CARD_HUB', icon: 'PaymentCard', open: card === 'hub' && openCardHub },
    {
      name: 'CARD_ONBOARDING',
      icon: 'PaymentCard',
      open: card === 'onboarding' && openCardOnboarding,
    },
    { name: 'PAY', icon: 'BixoApp', open: hasPayApp && (() => openBixo(PAY_SCHEME)) },
  ] as const;
}

/** The ways to the products that have no tab. */
export function ProductEntryPoints() {
  const { t } = useTranslation();
  // `flatMap` filters and maps in one pass: an empty array adds no row, and the rest keep the
  // order of the entries.
  const rows = useEntries().flatMap(({ name, icon, open }) =>
    open ? (
      <DiscoverabilityListItem
        description={
          <Text tone="neutral" type="body3">
            {t(`HOME.ENTRY_POINTS.${name}.DESCRIPTION`)}
          </Text>
        }
        icon={<DiscoverIcon name={icon} />}
        key={name}
        onPress={() => void open()}
        rightElement={<ChevronForwardSmall size="sm" tone="neutral" />}
        title={<Text type="label1">{t(`HOME.ENTRY_POINTS.${name}.TITLE`)}</Text>}
      />
    ) : (
      []
    ),
  );
  // Returning before the container also keeps its top spacing off the screen.
  if (rows.length === 0) return null;
  return (
    <Container paddingSize="none" spacingHorizontal={5} spacingTop={6}>
      {rows}
    </Container>
  );
}
