import { useMemo } from 'react';
import { type IncentiveContent, useCmsIncentivesDatasetV2 } from '../cms/incentives';
import { readText } from '../cms/readContent';
import { useListIncentivePlans } from '../operations';
import { requestOptions } from '../operations/requestOptions';

/** As customers know the plan; nothing before editors have named it. */
export const getPlanTitle = (content: IncentiveContent | undefined): string | undefined =>
  readText(content?.card.title) ?? readText(content?.details.title);

/** The titles by the plans' names. A plan without one, or a failed list, leaves the name itself. */
export function useDepositMatchPlanNameMapping(): Readonly<Record<string, string>> {
  const { data } = useListIncentivePlans({
    params: { options: requestOptions },
    options: { retry: false },
  });
  const { mergedData } = useCmsIncentivesDatasetV2({ data });
  return useMemo(
    () =>
      Object.fromEntries(
        (mergedData ?? []).flatMap(({ name, cmsData }) => {
          const title = getPlanTitle(cmsData);
          return name && title ? [[name, title]] : [];
        }),
      ),
    [mergedData],
  );
}
