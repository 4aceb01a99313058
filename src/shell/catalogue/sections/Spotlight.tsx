/*
 * Shows a spotlight around a list row, opened by pressing that row. The row's press sets the one
 * visibility flag and the spotlight's dismissal clears it, so it can be opened again.
 */
import { ListItem, Spotlight } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

const name = 'Bitcoin';

export default function SpotlightSection() {
  // Starts false, so the row is first seen without its explanation.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <Example title="Press the row to have it explained">
      <Spotlight
        onDismiss={() => setIsVisible(false)}
        text="Touch and hold an asset to buy it or to set an alert."
        title="A shortcut"
        visible={isVisible}
      >
        <ListItem
          icon={<ListItem.AssetIcon asset="BTC" />}
          onPress={() => setIsVisible(true)}
          spacingHorizontal={4}
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
          </ListItem.Left>
        </ListItem>
      </Spotlight>
    </Example>
  );
}
