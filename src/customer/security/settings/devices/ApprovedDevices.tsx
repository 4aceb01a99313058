/*
 * Shows the approved devices held in the Redux store. useDevices requests the list on mount and
 * shapes the store's state into the data, isError and refetch that QueryState works with. The
 * screen itself removes nothing: a row hands its id and name to RemoveDevicePanel, and the last
 * action opens SignOutEverywherePanel. A changed list in the store reaches the rows through the
 * selector.
 */
import { Devices, Trash } from '@frontend/design-system-icons';
import {
  IconButton,
  Layout,
  OtherAction,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { createLoadingSelector } from '@frontend/monorepo-user-account-legacy';
import {
  SecurityManageTfaItem,
  SecuritySection,
  SecuritySectionSkeletonLoader,
} from '@frontend/security-mobile';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  currentDeviceIdSelector,
  devicesByLastLoginSelector,
  getApprovedDevices,
} from '../../../../base/appLoading';
import { useStackNavigation } from '../../../../base/navigation';

import { useTranslation } from './texts';

const isLoadingSelector = createLoadingSelector(getApprovedDevices.type);

/** The store's list as a query. Nobody is here without a device, so an empty list is none yet. */
function useDevices() {
  const dispatch = useDispatch();
  const devices = useSelector(devicesByLastLoginSelector);
  const isLoading = useSelector(isLoadingSelector);
  // On the first render nothing is loading yet, since the effect runs after it. Without this flag,
  // an empty store would count as an error before the request was even sent.
  const [hasAsked, setHasAsked] = useState(false);
  const refetch = () => dispatch(getApprovedDevices());
  useEffect(() => {
    dispatch(getApprovedDevices());
    setHasAsked(true);
  }, [dispatch]);
  // Once asked and no longer loading, isError is true whatever data holds, so it tells of a
  // failure only together with undefined data. With 0 devices after loading, data is undefined and
  // isError true.
  return {
    data: devices.length > 0 ? devices : undefined,
    isError: hasAsked && !isLoading,
    refetch,
  };
}

export function ApprovedDevices() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SecuritySettings'>();
  const devices = useDevices();
  // The row with this id says that it is in use now, in place of its last sign-in date.
  const currentId = useSelector(currentDeviceIdSelector);
  const formatDate = useDateTimeFormatter('medium', 'date');
  // A device without a sign-in time gets no text. The check is for undefined, so a time of 0 would
  // still be formatted.
  const tellUse = (time: number | undefined) =>
    time === undefined
      ? undefined
      : t('APPROVED_DEVICES.LAST_LOGIN', { date: formatDate({ unixTimestamp: time }) });
  // A device without a name takes the unnamed text where the row is destructured, so the title,
  // the button's label and the panel's param agree.
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('APPROVED_DEVICES.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="ApprovedDevices"
    >
      <Screen.ScrollView>
        <Layout gap={6} spacingVertical={4}>
          <Text tone="neutral">{t('APPROVED_DEVICES.TEXT')}</Text>
          <QueryState
            name="ApprovedDevices"
            query={devices}
            skeleton={<SecuritySectionSkeletonLoader numberOfItems={2} />}
          >
            {(list) => (
              <SecuritySection>
                {list.map(({ id, name = t('APPROVED_DEVICES.UNNAMED'), last_login }) => (
                  <SecurityManageTfaItem
                    key={id}
                    actionIconButton={
                      <IconButton
                        accessibilityLabel={t('APPROVED_DEVICES.REMOVE', { name })}
                        emphasis="none"
                        icon={Trash}
                        onPress={() => navigation.navigate('RemoveDevicePanel', { id, name })}
                      />
                    }
                    icon={Devices}
                    text={id === currentId ? t('APPROVED_DEVICES.CURRENT') : tellUse(last_login)}
                    title={name}
                  />
                ))}
              </SecuritySection>
            )}
          </QueryState>
          <OtherAction
            onPress={() => navigation.navigate('SignOutEverywherePanel')}
            text={t('SIGN_OUT_EVERYWHERE.CONFIRM')}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
