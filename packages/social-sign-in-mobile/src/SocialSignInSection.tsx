/*
 * Lays out a labelled divider and, below it, a button for each provider in `availableProviders`,
 * in that order. A press goes to the parent's callback for that provider.
 */
import { Divider, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { StyleProp, ViewStyle } from 'react-native';
import { availableProviders } from './providers/proveIdentity';
import { SocialSignInButton } from './SocialSignInButton';
import { useTranslation } from './texts';

interface SocialSignInSectionProps {
  onPressSignInWithGoogle: () => void;
  onPressSignInWithApple: () => void;
  translations?: { socialSignInDividerText?: string };
  style?: StyleProp<ViewStyle>;
}

export function SocialSignInSection({
  onPressSignInWithGoogle,
  onPressSignInWithApple,
  translations,
  style,
}: SocialSignInSectionProps) {
  const { t } = useTranslation();
  // Keyed by provider, so the loop below can look up each handler. A new provider needs an entry
  // here as well.
  const onPress = { google: onPressSignInWithGoogle, apple: onPressSignInWithApple };
  // `??` falls back only when no text was given, so an empty string from the caller is kept.
  const label = translations?.socialSignInDividerText ?? t('SOCIAL_SIGN_IN_DIVIDER_TEXT');
  return (
    <Layout gap={3} spacingTop={3} style={style}>
      <Divider label={label} labelType="body2" />
      <Layout gap={3} horizontal justify="center">
        {availableProviders.map((provider) => (
          <SocialSignInButton icon={provider} key={provider} onPress={onPress[provider]} />
        ))}
      </Layout>
    </Layout>
  );
}
