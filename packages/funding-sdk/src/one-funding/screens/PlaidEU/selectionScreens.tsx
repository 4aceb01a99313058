/*
 * Holds two choices made before a European bank payment: the bank and the SEPA mode. The bank
 * screen keeps the search term and hands it to Banks, which loads the institutions for the
 * selected asset, filters them and puts the ones used before first. Choosing a bank remembers it
 * and sends it on with the schema of the selected mode. Both screens take the modes from the same
 * grouped list, and the confirmation screen later reads bank and schema from the flow state.
 */
import { matchesSearchTerm } from '@frontend/design-system-ui-kit-mobile';
import type { PlaidInstitution } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getSDKIconOfPlaidUSBank } from '../../../core/utils/plaidListItems';
import { useListPlaidInstitutions } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  useFundingSelectedSDKMethod,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { useSEPAGroupedListItems } from '../../data/selection/useSEPAGroupedListItems';
import {
  Body,
  InfoMessage,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
  useOtherWays,
} from '../shared';
import { useTranslation } from './texts';
import { useLastUsedPlaidEUInstitutionsIDs } from './useLastUsedPlaidEUInstitutionsIDs';

function Banks({ search }: { search: string }) {
  const { t } = useTranslation();
  const { BankList, Notification, Spinner } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const asset = useFundingSelectedSDKMethod(useIsFocused())?.asset;
  // The schema is read from the first group alone. Without a group or a selected item it is
  // undefined, and the confirmation screen then can't be submitted.
  const plaidSchema = useSEPAGroupedListItems()[0]?.items.find(
    ({ selected }) => selected,
  )?.plaidSchema;
  const { isInstitutionLastUsed, markInstitutionAsLastUsed } = useLastUsedPlaidEUInstitutionsIDs();
  // The query needs an asset, so it waits until a method is selected.
  const { data, isError, refetch } = useListPlaidInstitutions({
    params: { query: { asset }, options: requestOptions },
    options: { enabled: asset !== undefined },
  });

  // An error matters only as long as there is no list. Banks that are already loaded stay on
  // screen when a later load fails.
  if (!data && isError) {
    const retry = { text: t('COMMON.RETRY'), onPress: () => void refetch() };
    return (
      <Notification
        buttonPropsList={[retry]}
        text={t('OneFunding.PlaidEU.Banks.NotLoaded')}
        tone="negative"
      />
    );
  }
  // This also covers the time before an asset is known, when the query hasn't started.
  if (!data) return <Spinner size="lg" />;
  const found = data.filter(({ name }) => matchesSearchTerm(name, search));
  if (found.length === 0) return <InfoMessage title={t('OneFunding.PlaidEU.Banks.Empty')} />;

  const isKnown = ({ institution_id }: PlaidInstitution) => isInstitutionLastUsed(institution_id);
  // Two filters keep the order of the list within each half. If A, B and C are found and only C
  // was used before, the result is C, A, B.
  const items = [...found.filter(isKnown), ...found.filter((bank) => !isKnown(bank))].map(
    (bank) => ({
      label: bank.name,
      subLabel: isKnown(bank) ? t('OneFunding.PlaidEU.Banks.UsedBefore') : undefined,
      iconStart: getSDKIconOfPlaidUSBank(bank, 'md'),
      value: bank,
    }),
  );
  function choose(selectedBank: PlaidInstitution) {
    // Remembered on choice, not on payment: a bank counts as used even if the user never completes
    // the deposit.
    markInstitutionAsLastUsed(selectedBank.institution_id);
    send({
      type: 'NEXT',
      data: { flowSpecific: { PlaidEUDeposit: { selectedBank, plaidSchema } } },
    });
  }
  return <BankList items={items} onItemPress={choose} />;
}

export function useFiatDepositPlaidEUBankSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SearchInput } = useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  // The term lives here and not in Banks, because the search field sits in a different slot of the
  // screen from the list.
  const [search, setSearch] = useState('');
  return {
    ...callbacks,
    hasInputs: true,
    middleContentFullSize: true,
    title: t('OneFunding.PlaidEU.Banks.Title'),
    bodyTopContent: (
      <SearchInput
        onChange={setSearch}
        placeholder={t('OneFunding.PlaidEU.Banks.Search')}
        value={search}
      />
    ),
    bodyMiddleContent: <Banks search={search} />,
    bodyBottomContent: useOtherWays({}),
  };
}

/**
 * A press sends the whole list item as the new selection. Banks later looks for the item flagged
 * as selected to get its schema.
 */
export function useFiatDepositPlaidEUSEPAModeSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKGroupedListItems } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const modes = useSEPAGroupedListItems();
  return {
    hasInputs: false,
    title: t('Common.General.DepositMethod'),
    onBack,
    bodyMiddleContent: (
      <Body.MiddleLayout bottomContentEmpty flex topContentEmpty>
        <SDKGroupedListItems
          onItemPress={(sdkListItem) => send({ type: 'SELECT_SDK_LIST_ITEM', sdkListItem })}
          sdkGroupedListItems={modes}
        />
      </Body.MiddleLayout>
    ),
  };
}
