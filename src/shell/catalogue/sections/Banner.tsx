/*
 * Shows a critical banner with two actions and a default one with none. Title, description,
 * illustration and buttons are parts of Banner itself, put together by the caller.
 */
import { Identity, Staking } from '@frontend/design-system-mobile-illustrations';
import { Banner } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The buttons go in as an array, so each needs a key. Leaving out the variant gives the default
 * look.
 */
export default function BannerSection() {
  return (
    <>
      <Example title="Critical">
        <Banner
          buttons={[
            <Banner.Button key="verify" text="Verify now" />,
            <Banner.Button key="help" emphasis="medium" text="Get help" />,
          ]}
          image={<Banner.Illustration source={Identity} />}
          variant="critical"
        >
          <Banner.Title>Verify your identity</Banner.Title>
          <Banner.Description>
            It takes about two minutes, and then you can buy and sell.
          </Banner.Description>
        </Banner>
      </Example>
      <Example title="Default">
        <Banner image={<Banner.Illustration source={Staking} />}>
          <Banner.Title>Your rewards have started</Banner.Title>
          <Banner.Description>The first payout arrives on Thursday.</Banner.Description>
        </Banner>
      </Example>
    </>
  );
}
