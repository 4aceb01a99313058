/*
 * Presents navigation bars with different ways out, with uneven sides, and with custom content
 * around the row. The bars are static: their handlers do nothing. A provider supplies content to
 * show above a bar and encloses just the last example, so the bars before it are unaffected.
 */
import { Bell, Star } from '@frontend/design-system-icons';
import {
  IconButton,
  Layout,
  NavBar,
  NavBarProvider,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Passing a handler, even an empty one, is how these examples ask for a back or close button.
 */
const nothing = () => undefined;

/**
 * Two icon buttons that make the right side wider than the single back button on the left. They
 * are paired with a short and a long title to show how the centre copes. Icons have no text, hence
 * the accessibility labels.
 */
const Actions = () => (
  <Layout horizontal gap={6}>
    <IconButton accessibilityLabel="Set a price alert" icon={Bell} onPress={nothing} />
    <IconButton accessibilityLabel="Add to favourites" icon={Star} onPress={nothing} />
  </Layout>
);

/**
 * The last bar replaces the title with its own centre element and passes its children as the
 * content below the row.
 */
export default function NavBarSection() {
  return (
    <>
      <Example title="Way back, or a way out">
        <NavBar title="Review order" onBack={nothing} />
        <NavBar title="Buy Bitcoin" onClose={nothing} />
        <NavBar
          title="Verify your identity"
          subtitle="Step 2 of 4"
          onBack={nothing}
          onClose={nothing}
        />
      </Example>
      <Example title="Uneven sides and a long title">
        <NavBar title="Bitcoin" headerRight={<Actions />} onBack={nothing} />
        <NavBar
          title="Terms and conditions of the rewards programme"
          headerRight={<Actions />}
          onBack={nothing}
        />
      </Example>
      <Example title="Own centre, and content above and below">
        <NavBarProvider
          defaultTop={
            <Text textAlign="center" tone="warning" type="label3">
              Above every bar
            </Text>
          }
        >
          <NavBar headerCenter={<Text textAlign="center">$48,210.37</Text>} onBack={nothing}>
            <Text spacingHorizontal={5} tone="neutral">
              Below the row
            </Text>
          </NavBar>
        </NavBarProvider>
      </Example>
    </>
  );
}
