/*
 * Offers to turn on earning for the asset of the trade, with one button to accept and one to pass.
 * The card keeps no state: its parent does the update, reports whether it is pending and decides
 * what follows.
 */
import { Earn } from '@frontend/design-system-icons';
import {
  Card,
  InfoContent,
  Layout,
  MainAction,
  OtherAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { useAutoEarnText } from './useAutoEarnText';

interface AutoEarnUpSellCardProps {
  asset: string;
  isPending: boolean;
  /**
   * Within this card it only adds the icon; the text and the buttons are the same in both forms.
   */
  shouldDisplayAutoEarnFullScreen: boolean;
  /**
   * Has to resolve to false on failure, as nothing here catches a rejection.
   */
  updateAutoEarnStateCallback: () => Promise<boolean>;
  onDone: () => void;
}

/** Has its own buttons, so the host shows none. */
export function AutoEarnUpSellCard(props: AutoEarnUpSellCardProps) {
  const { asset, isPending, updateAutoEarnStateCallback, onDone } = props;
  const { t } = useTranslation();
  const text = useAutoEarnText(asset);
  // Only a true result moves on. After false the card stays as it is, so the button can be pressed
  // again.
  const turnOn = async () => (await updateAutoEarnStateCallback()) && onDone();
  return (
    <Layout gap={3} spacingTop={6}>
      <Card gap={4}>
        <InfoContent
          align="center"
          body={text}
          decoration={
            props.shouldDisplayAutoEarnFullScreen && (
              <InfoContent.Icon icon={Earn} tone="positive" />
            )
          }
          title={t('PTL.SUCCESS.AUTO_EARN.TITLE', { asset })}
        />
        <Text textAlign="center" tone="neutral" type="body3">
          {t('PTL.SUCCESS.AUTO_EARN.DISCLAIMER')}
        </Text>
      </Card>
      <MainAction
        loading={isPending}
        onPress={() => void turnOn()}
        text={t('PTL.SUCCESS.AUTO_EARN.TURN_ON')}
      />
      <OtherAction onPress={() => onDone()} text={t('PTL.SUCCESS.NOT_NOW')} />
    </Layout>
  );
}
