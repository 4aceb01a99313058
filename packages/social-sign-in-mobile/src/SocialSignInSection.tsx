import { Divider, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { StyleProp, ViewStyle } from 'react-native';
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
  const label = translations?.socialSignInDividerText ?? t('SOCIAL_SIGN_IN_DIVIDER_TEXT');
  return (
    <Layout gap={3} spacingTop={3} style={style}>
      <Divider label={label} labelType="body2" />
      <Layout gap={3} horizontal justify="center">
        <SocialSignInButton icon="google" onPress={onPressSignInWithGoogle} />
        <SocialSignInButton icon="apple" onPress={onPressSignInWithApple} />
      </Layout>
    </Layout>
  );
}
