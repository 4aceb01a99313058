/*
 * Draws one info item as a table row and works out from its content what the row can do: open its
 * children, explain itself, or have its value copied. The item then gets one of two layouts, with
 * the value under the label or beside it. The copy button stands outside the pressable row, so
 * copying doesn't also open a panel.
 */
import { ChevronForwardSmall, Copy, InfoCircle } from '@frontend/design-system-icons';
import {
  Badge,
  IconButton,
  Layout,
  TableRow,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKInfoItem } from '@frontend/funding-sdk';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useTranslation } from '../texts';
import { CountdownBadge } from './DurationRemaining';
import { SDKInfoValue } from './SDKInfoValue';

/**
 * A row can be pressed only if it has both the content and the handler for it.
 */
export interface InfoRowHandlers {
  onPressChildren?: (items: NonNullable<FundingSDKInfoItem['children']>) => void;
  onPressDescription?: (description: ReactNode) => void;
}

interface InfoRowProps extends InfoRowHandlers {
  item: FundingSDKInfoItem;
  horizontal: boolean;
}

/**
 * Gives back the whole value rather than its text, because the "required" flag is read from it
 * too. A plain string or an empty copyText counts as not copyable.
 */
const copyableOf = ({ value }: FundingSDKInfoItem) =>
  typeof value === 'object' && 'copyText' in value && value.copyText ? value : undefined;

/**
 * The label goes into the accessible name, so that a screen reader can tell the copy buttons of
 * several rows apart.
 */
function CopyButton({ label, text }: { label: string; text: string | undefined }) {
  const { t } = useTranslation();
  const { copyToClipboard } = useCopyToClipboard({ showToast: true });
  return (
    <IconButton
      accessibilityLabel={t('FUNDING.INFO.COPY', { label })}
      alignSelf="center"
      icon={Copy}
      onPress={() => void copyToClipboard(text)}
      size="sm"
      tone="brand"
    />
  );
}

/**
 * Both layouts draw their values through this and differ only in the alignment. One loading flag
 * serves both values.
 */
const Values = ({ item, textAlign }: { item: FundingSDKInfoItem; textAlign: 'left' | 'right' }) => (
  <>
    <SDKInfoValue isLoading={item.isLoading} textAlign={textAlign} value={item.value} />
    {item.secondaryValue && (
      <SDKInfoValue
        isLoading={item.isLoading}
        isSecondary
        textAlign={textAlign}
        value={item.secondaryValue}
      />
    )}
  </>
);

/**
 * Below this width, a label that shares its row with a chevron is limited to 40 percent of the
 * screen: at 320 that is 320 * 0.4 = 128. From 360 on, or without a chevron, there is no limit.
 */
const NARROW_SCREEN = 360;

/** A label and its value. What can be copied has the whole width, under its label. */
export function InfoRow({ item, horizontal, onPressChildren, onPressDescription }: InfoRowProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { label, secondaryLabel, children, description } = item;
  const copyable = copyableOf(item);
  // An empty list has length 0, which is falsy, so such an item falls back on its description.
  const openChildren = children?.length && onPressChildren && (() => onPressChildren(children));
  const explain = description && onPressDescription && (() => onPressDescription(description));
  // A row has a single press, and children win over a description. The final undefined turns
  // leftovers such as 0 or an empty string into no handler.
  const onPress = openChildren || explain || undefined;
  // The info sign promises an explanation, so it is left out when the press opens the children;
  // the chevron stands for that.
  const infoIcon = explain && !openChildren && (
    <InfoCircle size="xs" spacingTop={1} tone="neutral" />
  );
  const chevron = openChildren ? <ChevronForwardSmall size="sm" tone="dimmed" /> : null;
  // An object is a countdown and a string is a note, so at most one of the two is shown.
  const countdown = typeof secondaryLabel === 'object' && <CountdownBadge {...secondaryLabel} />;
  const note = typeof secondaryLabel === 'string' && secondaryLabel;

  // A copyable item takes this layout even if "horizontal" is true. The inner flex gives the row
  // all the width that the copy button leaves.
  if (copyable || !horizontal) {
    return (
      <Layout gap={4} horizontal>
        <Layout flex>
          <TableRow onPress={onPress}>
            <Layout flex gap={1} spacingVertical={3}>
              <Layout align="center" gap={2} horizontal wrap>
                <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
                {infoIcon}
                {countdown}
                {copyable?.required && (
                  <Badge size="sm" text={t('FUNDING.INFO.REQUIRED')} tone="warning" />
                )}
              </Layout>
              {note ? (
                <Text selectable type="value2">
                  {note}
                </Text>
              ) : null}
              <Values item={item} textAlign="left" />
            </Layout>
            <Layout justify="center">{chevron}</Layout>
          </TableRow>
        </Layout>
        {copyable && <CopyButton label={label} text={copyable.copyText} />}
      </Layout>
    );
  }
  // The chevron takes its room from the label, or an amount would break within its figures.
  const labelWidth = chevron && width < NARROW_SCREEN ? width * 0.4 : undefined;
  return (
    <TableRow onPress={onPress}>
      <TableRow.LeftCell icon={infoIcon}>
        <Layout gap={1} style={{ maxWidth: labelWidth }}>
          <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
          {note ? (
            <Text tone="neutral" type="body3">
              {note}
            </Text>
          ) : (
            countdown
          )}
        </Layout>
      </TableRow.LeftCell>
      <TableRow.RightCell>
        <Layout align="center" gap={1} horizontal style={{ maxWidth: '100%' }}>
          <Layout align="end" shrink>
            <Values item={item} textAlign="right" />
          </Layout>
          {chevron}
        </Layout>
      </TableRow.RightCell>
    </TableRow>
  );
}
