/*
 * Draws a bank as a pressable row with its logo and name, plus a second line when a subname is
 * given; what a press does is left to the caller.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { PlaidInstitutionIcon } from './PaymentMethodMarks';

interface Props {
  institution_id: string;
  name: string;
  subname?: string;
  onPress: () => void;
}

export const PlaidBankListItem = ({ institution_id, name, subname, onPress }: Props) => (
  <ListItem
    icon={<PlaidInstitutionIcon institutionId={institution_id} size="md" />}
    onPress={onPress}
    showNavigationHint
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
      {subname ? <ListItem.SecondaryLabel>{subname}</ListItem.SecondaryLabel> : null}
    </ListItem.Left>
  </ListItem>
);
