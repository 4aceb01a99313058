/*
 * Lists where a plan is available in a bottom sheet, one bullet for each country. The region
 * strings are grouped by country first, and each Country then looks up its province names and
 * words them as "only" or "except", whichever list is shorter. The sheet also tracks that it was
 * displayed.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  BulletGroup,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { getCountryDisplayName } from '@frontend/monorepo-intl-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useGetCountryInfoV2 } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { useTranslation } from '../texts';

/** The provinces by country; none for a country that counts whole. */
export function groupRegions(regions: readonly string[]): ReadonlyMap<string, readonly string[]> {
  // A Map keeps the order of insertion, so countries appear in the order in which the regions
  // first name them.
  const groups = new Map<string, string[]>();
  for (const region of regions) {
    // 'US:NY' splits into 'US' and 'NY', while 'DE' leaves the province undefined.
    const [country = '', province] = region.split(':');
    const provinces = groups.get(country) ?? [];
    // 'US:NY', 'US:CA' and 'DE' end up as US with NY and CA, and DE with an empty list.
    groups.set(country, province ? [...provinces, province] : provinces);
  }
  return groups;
}

/** Most plans leave out a few states, which are then shorter to name than all the others. */
function Country({ code, provinces }: { code: string; provinces: readonly string[] }) {
  const { t } = useTranslation();
  // Province names are requested only where the plan names provinces; a country that counts whole
  // needs none.
  const { data } = useGetCountryInfoV2({
    params: { path: { countryCode: code } },
    options: { enabled: provinces.length > 0 },
  });
  const country = getCountryDisplayName(code) ?? code;
  const known = Object.values(data?.provinces ?? {});
  const namesOf = (wanted: boolean) =>
    known.filter(({ abbr }) => provinces.includes(abbr) === wanted).map(({ name }) => name);
  // Codes are matched against the known provinces, so one that the country data lacks appears in
  // neither list.
  const [open, closed] = [namesOf(true), namesOf(false)];
  // The bare country name is shown while the data is loading, and also when all or none of the
  // known provinces are open.
  if (open.length === 0 || closed.length === 0) return country;
  // With 50 known provinces of which 47 are open, the 3 closed ones are named. A tie names the
  // open ones.
  return closed.length < open.length
    ? t('referrals.availableRegions.except', { country, provinces: closed.join(', ') })
    : t('referrals.availableRegions.only', { country, provinces: open.join(', ') });
}

interface AvailableRegionsPanelProps {
  eligibleRegions: readonly string[];
  trackingDisplayedIn: string;
}

export function AvailableRegionsPanel({
  eligibleRegions,
  trackingDisplayedIn,
}: AvailableRegionsPanelProps) {
  const { t } = useTranslation();
  // Tracks once on opening, and again only if trackingDisplayedIn changes.
  useEffect(() => {
    void trackingPlan.messageComponentDisplayed({
      context: 'General',
      displayedIn: trackingDisplayedIn,
      title: 'Available Regions',
      type: 'Sheet',
    });
  }, [trackingDisplayedIn]);
  return (
    <BottomSheet isScreensPanel scrollable title={t('referrals.availableRegions.title')}>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Text tone="neutral">{t('referrals.availableRegions.body')}</Text>
        <BulletGroup>
          {[...groupRegions(eligibleRegions)].map(([code, provinces]) => (
            <BulletGroup.Item
              body={
                <Text type="body1">
                  <Country code={code} provinces={provinces} />
                </Text>
              }
              key={code}
            />
          ))}
        </BulletGroup>
      </Layout>
    </BottomSheet>
  );
}
