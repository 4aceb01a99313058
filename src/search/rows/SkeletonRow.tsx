import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { TradeListAssetIcon } from '../../markets';

export const SkeletonRow = () => (
  <ListItem icon={<TradeListAssetIcon asset="BTC" skeleton />} verticalPaddingSize="md">
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel skeleton skeletonWidth={150} />
    </ListItem.Left>
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton skeletonWidth={50} />
      <ListItem.SecondaryLabel skeleton skeletonWidth={40} />
    </ListItem.Right>
  </ListItem>
);
