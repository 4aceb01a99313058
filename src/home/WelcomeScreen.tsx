import { Button, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from 'react-i18next';
import { useRootNavigation } from '../navigation';

export function WelcomeScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const signIn = () => navigation.navigate('SignInRouter', { screen: 'SignIn' });
  return (
    <Screen footer={<Button text={t('SIGN_IN.SUBMIT')} onPress={signIn} />} testID="WelcomeScreen">
      <Text type="editorial3">{t('START.TITLE')}</Text>
    </Screen>
  );
}
