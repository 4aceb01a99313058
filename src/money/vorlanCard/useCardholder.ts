import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useGetPaytag, useRecommendPaytag } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';

/** The pay tag that the card is made out to: the customer's own, or the one they would get. */
export function useCardholder(): string | undefined {
  const enabled = useSelector(isAuthenticatedSelector);
  const { data } = useGetPaytag({ options: { enabled } });
  const hasNone = data !== undefined && !data.paytag;
  const recommended = useRecommendPaytag({ options: { enabled: enabled && hasNone } });
  const paytag = data?.paytag || recommended.data?.paytag;
  return paytag && `@${paytag}`;
}
