/*
 * Shows the chosen country and region as fields that open a search panel instead of taking text.
 * PanelField lays a touchable over a read-only input, and the two inputs built on it supply the
 * labels, values and panel names. The store holds codes and ids, and the names to display are
 * looked up here.
 */
import { ChevronDown } from '@frontend/design-system-icons';
import { type TextInputProps, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OnboardingTextInput } from '../components/slots';
import { usePhase1RedesignExperiment } from '../experiments/serviceExperiments';
import { isRegionSkipped } from '../localeInfo/isRegionSkipped';
import { useSignUpNavigation } from '../navigation';
import { countrySelector, regionSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { useRegions } from './search';

/**
 * The panel is the route to open. The testID and accessibilityLabel go to the touchable, the other
 * props to the text input.
 */
type PanelFieldProps = Pick<
  TextInputProps,
  'label' | 'value' | 'groupPosition' | 'testID' | 'accessibilityLabel'
> & { panel: string };

/**
 * Lets presses pass the drawn input by. With aria-hidden for screen readers and tabIndex -1 for
 * the keyboard, the touchable is the one control to reach.
 */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });

/**
 * The spoken label joins the name and the value, as in 'Country, France'. Before a choice the
 * filter drops the blank value, so no comma trails.
 */
function PanelField({ panel, testID, accessibilityLabel, ...field }: PanelFieldProps) {
  const navigation = useSignUpNavigation();
  return (
    <View>
      <View aria-hidden style={styles.untouchable}>
        <OnboardingTextInput
          {...field}
          addon={<ChevronDown size="sm" tone="neutral" />}
          readOnly
          tabIndex={-1}
        />
      </View>
      {/* Over the field and not around it, since a button may hold no other control. */}
      <Touchable
        accessibilityLabel={[accessibilityLabel, field.value].filter(Boolean).join(', ')}
        onPress={() => navigation.navigate(panel)}
        style={StyleSheet.absoluteFill}
        testID={testID}
      />
    </View>
  );
}

/**
 * With a region field below it, this one is 'first' in a group and the other 'last'.
 * OnboardingCountry hides the region field by the same isRegionSkipped test, so both places have
 * to keep using it.
 */
export function CountryInput({ countryCode = '' }: { countryCode: string | undefined }) {
  const { t } = useTranslation();
  return (
    <PanelField
      accessibilityLabel={t('ONBOARDING.COUNTRY.COUNTRY_SELECTOR')}
      groupPosition={isRegionSkipped(countryCode) ? undefined : 'first'}
      label={t('ONBOARDING.COUNTRY.LABEL')}
      panel="OnboardingCountrySelectPanel"
      testID="countryDropdown"
      value={useCountriesIndex().countries[countryCode] ?? ''}
    />
  );
}

/**
 * The experiment's wording wins for every country; without it, CA gets the province text and the
 * others the state text. The region panel takes its title from here too, so the field and the
 * panel agree.
 */
export function useUserRegionStateCopy(): string {
  const { t } = useTranslation();
  const country = useSelector(countrySelector);
  if (usePhase1RedesignExperiment().isEnabled) return t('ONBOARDING.COUNTRY.STATE_V2');
  return t(country === 'CA' ? 'ONBOARDING.COUNTRY.PROVINCE' : 'ONBOARDING.COUNTRY.STATE');
}

/**
 * The name needs a stored region and a loaded list that holds it; until then the field stays
 * blank.
 */
export function RegionInput({ countryCode }: { countryCode: string | undefined }) {
  const { t } = useTranslation();
  const region = useSelector(regionSelector);
  const { regions } = useRegions(countryCode);
  return (
    <PanelField
      accessibilityLabel={t('ONBOARDING.COUNTRY.REGION_SELECTOR')}
      groupPosition="last"
      label={useUserRegionStateCopy()}
      panel="OnboardingRegionSelectPanel"
      testID="regionDropdown"
      value={(region && regions?.[region]?.name) || ''}
    />
  );
}
