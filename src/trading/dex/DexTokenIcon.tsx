/*
 * Draws a token's icon from its id alone, looking the token up itself so that callers need not
 * have it loaded. A round picture is used if the token has one, otherwise the general asset icon.
 */
import { useDexTokenById } from '@frontend/dex-trading';
import { Image } from 'expo-image';
import { TradeFoundationAssetIcon } from '../../markets/markets';

/** The token's own picture, or its letter. The size is in points. */
export function DexTokenIcon({ tokenId, size }: { tokenId: string; size: number }) {
  const { data, isLoading } = useDexTokenById(tokenId);
  const token = data?.token;
  if (token?.iconUrl) {
    const style = { width: size, height: size, borderRadius: size / 2 };
    return <Image accessibilityLabel="" source={token.iconUrl} style={style} />;
  }
  // Until the token is known its id takes the place of the symbol, under a skeleton while loading.
  return (
    <TradeFoundationAssetIcon
      asset={token?.symbol ?? tokenId}
      assetClass="onchain"
      size={size}
      skeleton={isLoading}
    />
  );
}
