import { useAssetFormatter } from '@frontend/formatting-core';

/** What a customer may move who was verified without a document. */
export function useFormattedNdvLimit({ flowTitle }: { flowTitle?: string }): string {
  const [amount, currency] =
    flowTitle === 'ndv_acknowledgement_ca' ? ['3000', 'CAD'] : ['4000', 'USD'];
  return useAssetFormatter(currency, { decimals: 0 })(amount);
}
