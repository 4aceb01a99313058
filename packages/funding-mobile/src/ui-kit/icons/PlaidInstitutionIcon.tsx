/*
 * Shows a bank's logo by its institution id, loaded from the asset host and cached in memory. A
 * failed load sets a flag in Logo, which then draws the bank icon in a circle instead. The flag
 * lives as long as that Logo does, and the key set by the outer component ends it when the id
 * changes.
 */
import { VORLAN_URL } from '@frontend/app-core';
import { Bank } from '@frontend/design-system-icons';
import { CircleIcon, useDividerStyle } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKIconSize } from '@frontend/funding-sdk';
import { Image } from 'expo-image';
import { useState } from 'react';
import { View } from 'react-native';

const ASSET_HOST = process.env.EXPO_PUBLIC_ASSET_HOST || VORLAN_URL;

/**
 * The side of the square picture for each size, so md is 32 by 32. There is no entry for xxs or
 * 3xl; SDKIcon maps those two before it comes here.
 */
const PICTURE_SIZES = { xs: 20, sm: 28, md: 32, lg: 40, xl: 48, xxl: 56 };

interface PlaidInstitutionIconProps {
  institutionId: string;
  size?: FundingSDKIconSize;
}

function Logo({ institutionId, size = 'md' }: PlaidInstitutionIconProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const { backgroundColor: borderColor } = useDividerStyle();
  if (hasFailed) return <CircleIcon emphasis="low" icon={Bank} size={size} tone="primary" />;
  // The radius of 50 is more than half of even the largest side, 56 / 2 = 28, so the picture is
  // round at each size.
  const side = PICTURE_SIZES[size];
  return (
    // In a browser, the picture loses an empty "alt".
    <View aria-hidden>
      <Image
        cachePolicy="memory"
        onError={() => setHasFailed(true)}
        source={`${ASSET_HOST}/marketing/web/institutions/${encodeURIComponent(institutionId)}.webp`}
        style={{ width: side, height: side, borderRadius: 50, borderWidth: 1, borderColor }}
      />
    </View>
  );
}

/** A bank's logo, or the bank icon where there is none. The key forgets another bank's failure. */
export const PlaidInstitutionIcon = (props: PlaidInstitutionIconProps) => (
  <Logo key={`plaid-${props.institutionId}`} {...props} />
);
