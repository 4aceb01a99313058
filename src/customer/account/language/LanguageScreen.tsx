/*
 * Lists the available languages as one radio group and switches the app when a row is pressed. The
 * list and the current choice come from useSelectLanguage, so a new choice returns through the
 * store and redraws both the title and the selected row. For some languages a disclaimer sheet
 * then opens on top.
 */
import { Container, ListItem, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { SupportedLanguage } from '@frontend/monorepo-intl-legacy';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { shouldShowLanguageDisclaimer } from './LanguageDisclaimer';
import { useSelectLanguage } from './useSelectLanguage';

export function LanguageScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { availableLanguages, selectedLanguage, selectLanguage } = useSelectLanguage();
  const title = t('PREFERENCES.ITEMS.LANGUAGE');

  // The switch comes first and depends on nothing that follows, so closing the disclaimer leaves
  // the new language in place. The sheet is given the phraseCode, the same code that is dispatched
  // as the locale.
  function choose(language: SupportedLanguage) {
    selectLanguage(language);
    if (shouldShowLanguageDisclaimer(language.phraseCode)) {
      navigation.navigate('LanguageDisclaimerSheet', { language: language.phraseCode });
    }
  }

  return (
    <Screen
      header={<Screen.NavBar title={title} onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      spacingTop={4}
      testID="LanguageScreen"
    >
      <Screen.ScrollView>
        <Container accessibilityLabel={title} paddingSize="none" role="radiogroup">
          {availableLanguages.map((language) => (
            <ListItem
              key={language.fullCode}
              selected={language === selectedLanguage}
              spacingHorizontal={5}
              verticalPaddingSize="xl"
              onPress={() => choose(language)}
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{language.displayName}</ListItem.LeftPrimaryLabel>
              </ListItem.Left>
            </ListItem>
          ))}
        </Container>
      </Screen.ScrollView>
    </Screen>
  );
}
