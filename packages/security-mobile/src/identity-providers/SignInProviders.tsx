import { LogoGoogle } from '@frontend/design-system-icons';
import { QueryState } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useListIdentityProviderLinks } from '../operations';
import { AppleIcon } from '../settings/AppleIcon';
import {
  SecurityItem,
  SecuritySection,
  SecuritySectionSkeletonLoader,
} from '../settings/SecurityItem';
import { type IdentityProvider, isKnownProvider, PROVIDER_NAMES } from './identityProviders';
import { useTranslation } from './texts';

const ROWS = [
  { provider: 'google', icon: LogoGoogle },
  { provider: 'apple', iconRaw: <AppleIcon /> },
] as const;

interface SignInProvidersProps {
  /** Those that this build can connect. */
  available: readonly IdentityProvider[];
  onPressProvider: (provider: IdentityProvider, isConnected: boolean) => void;
}

/** A provider that is connected shows whatever the flag says: it must stay possible to end that. */
export function SignInProviders({ available, onPressProvider }: SignInProvidersProps) {
  const { t } = useTranslation();
  const areOffered = useBooleanFlag('socialSignInEnabled') && available.length > 0;
  const query = useListIdentityProviderLinks();
  if (!areOffered && !query.data?.some(isKnownProvider)) return null;
  const badge = { text: t('SIGN_IN_PROVIDER.BADGE'), tone: 'positive' } as const;
  return (
    <QueryState
      name="SignInProviders"
      query={query}
      skeleton={<SecuritySectionSkeletonLoader numberOfItems={ROWS.length} />}
    >
      {(links) => (
        <SecuritySection title={t('SIGN_IN_PROVIDER.SECTION')}>
          {ROWS.map(({ provider, ...picture }) => {
            const isConnected = links.some((link) => link.provider === provider);
            if (!isConnected && !(areOffered && available.includes(provider))) return null;
            return (
              <SecurityItem
                key={provider}
                {...picture}
                badge={isConnected ? badge : undefined}
                onPress={() => onPressProvider(provider, isConnected)}
                text={PROVIDER_NAMES[provider]}
              />
            );
          })}
        </SecuritySection>
      )}
    </QueryState>
  );
}
