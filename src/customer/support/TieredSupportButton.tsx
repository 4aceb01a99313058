/*
 * Shows a small button that opens the support portal, with an icon and a label that depend on the
 * customer's support tier. It renders nothing while the feature flag is off or nobody is signed
 * in.
 */
import { Lightning, QuestionMarkCircle, Sparkle2 } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { InAppSupportCenterRouteName, useSupportTier } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

/**
 * Needs an entry for each tier that useSupportTier can give, as destructuring a missing one would
 * throw. The texts are keys, translated on render.
 */
const LOOKS = {
  vip: { icon: Sparkle2, text: 'INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.VIP_SUPPORT.TITLE' },
  xl: { icon: Lightning, text: 'INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.PRIORITY_SUPPORT.TITLE' },
  s: { icon: QuestionMarkCircle, text: 'INAPP_SUPPORT_CENTER.SUPPORT_TITLE' },
} as const;

/** Leads to support, under the name of what the customer gets there. */
export function TieredSupportButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isEnabled = useBooleanFlag('tierSupportEnabled');
  const isSignedIn = useSelector(isAuthenticatedSelector);
  // The hooks all run before the early return, because React needs the same hooks on every render.
  const { icon, text } = LOOKS[useSupportTier().tier];
  if (!isEnabled || !isSignedIn) return null;
  return (
    <Button
      emphasis="medium"
      iconStart={icon}
      onPress={() => {
        navigation.navigate(InAppSupportCenterRouteName.SUPPORT_PORTAL_SCREEN);
        onPress?.();
      }}
      size="xxs"
      text={t(text)}
      tone="neutral"
    />
  );
}
