/*
 * Lists the second factors to choose from, in the order of `inListOrder`, with the master key
 * last. A pressed row passes the type and id of its option to `selectTFA`.
 */
import { Group, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { inListOrder } from './methodLists';
import {
  TFA_METHODS_LIST_OPTION_ICONS,
  type TfaListLabelKey,
  type TfaMethodType,
  type TfaOption,
} from './methods';

export type TfaListLabels = Record<TfaListLabelKey, string>;

interface TfaMethodListPanelItemProps {
  icon: (typeof TFA_METHODS_LIST_OPTION_ICONS)[TfaListLabelKey];
  label: string;
  onPress: () => void;
}

export const TfaMethodListPanelItem = ({ icon, label, onPress }: TfaMethodListPanelItemProps) => (
  <ListItem icon={<ListItem.CircleIcon icon={icon} />} onPress={onPress} showNavigationHint>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{label}</ListItem.LeftPrimaryLabel>
    </ListItem.Left>
  </ListItem>
);

interface TfaMethodListPanelProps {
  /**
   * Hides only the row of the master key; the other methods stay listed even when one of them is
   * current.
   */
  currentTfaId?: string;
  selectTFA: (type: TfaMethodType, id: string) => void;
  tfaMasterOptions?: readonly TfaOption[];
  tfaOptions: readonly TfaOption[];
  translations: { listLabels: TfaListLabels };
}

export function TfaMethodListPanel({
  currentTfaId,
  selectTFA,
  tfaMasterOptions,
  tfaOptions,
  translations: { listLabels },
}: TfaMethodListPanelProps) {
  // The key picks the icon and the label while the option gives what is selected, so the master
  // key's row still reports its real type.
  const row = (key: TfaListLabelKey, { type, id }: TfaOption) => (
    <TfaMethodListPanelItem
      key={key}
      icon={TFA_METHODS_LIST_OPTION_ICONS[key]}
      label={listLabels[key]}
      onPress={() => selectTFA(type, id)}
    />
  );
  // Only the first is offered; an absent or empty list gives no row.
  const masterKey = tfaMasterOptions?.[0];
  return (
    <Group allowed={[TfaMethodListPanelItem]}>
      {inListOrder(tfaOptions).map((option) => option.type !== 'none' && row(option.type, option))}
      {masterKey && masterKey.id !== currentTfaId && row('masterKey', masterKey)}
    </Group>
  );
}
