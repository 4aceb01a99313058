/*
 * Sets the contract between the SDK's screens and the host that draws them: a table from component
 * name to the props each one takes, made of types alone, so nothing of it remains at run time.
 * Some props come straight from the design system, others from the neighbouring props files, which
 * adapt them to the kit. An entry without a question mark must be supplied before the host's kit
 * type-checks, while a screen has to test an optional one before drawing it.
 */
import type {
  ButtonProps,
  CardProps,
  DividerProps,
  LayoutProps,
  LoadingSpinnerProps,
  SearchInputProps,
  SegmentedControlProps,
  TabsProps,
  TextInputProps,
  UnknownOutcomeProps,
} from '@frontend/design-system-ui-kit-mobile';
import type { ComponentType, ReactNode } from 'react';
import type * as Amount from './amountProps';
import type * as Card from './cardProps';
import type * as Info from './infoProps';
import type * as Input from './inputProps';
import type * as List from './listProps';
import type { TfaPromptByRefProps } from './tfaPrompt';

/**
 * `Illustrations` below is a Record over this union, so a name added here becomes a required
 * drawing in each host's kit.
 */
export type IllustrationName =
  'FundAccount' | 'FundAccountDepositSuccess' | 'Staking' | 'WarningExclMark' | 'Success';

/** The kit that the host injects. Every screen of the SDK is drawn with these alone. */
export interface OneFundingDepComponents {
  Layout: ComponentType<LayoutProps>;
  Card: ComponentType<CardProps>;
  Divider: ComponentType<DividerProps>;
  Text: ComponentType<Info.KitTextProps>;
  Spinner: ComponentType<LoadingSpinnerProps>;
  SkeletonItem: ComponentType<Info.SkeletonItemProps>;
  SDKIcon: ComponentType<List.SDKIconProps>;
  Pix: ComponentType<{ width?: number; height?: number }>;
  AssetConversionIcons: ComponentType<List.AssetConversionIconsProps>;
  Illustrations: Record<IllustrationName, ComponentType>;

  AmountJumboInput: ComponentType<Amount.AmountJumboInputProps>;
  /**
   * Takes the same `value` and `assetInfo` as `AmountJumboInput`, so a screen that draws both has
   * to feed them from one state.
   */
  AmountJumboInputKeyboard?: ComponentType<Amount.AmountJumboInputKeyboardProps>;
  QuickAmountButtons: ComponentType<Amount.QuickAmountButtonsProps>;
  CurrencyValue: ComponentType<Amount.CurrencyValueProps>;
  RecurringDepositFakeDoor?: ComponentType;

  SDKGroupedListItems: ComponentType<List.SDKGroupedListItemsProps>;
  /**
   * A generic function and not a `ComponentType`, which would fix one `Value` for every list: here
   * the type is inferred from `items`, and `onItemPress` receives that same type.
   */
  BankList: <Value>(props: List.BankListProps<Value>) => ReactNode;
  SelectNetworkList: ComponentType<List.SelectNetworkListProps>;
  SelectedItemCard: ComponentType<List.SelectedItemCardProps>;
  SelectedItemCardWithForwardCTA?: ComponentType<List.SelectedItemCardWithForwardCTAProps>;

  Form: ComponentType<Input.FormProps>;
  Button: ComponentType<ButtonProps>;
  ButtonsGroup: ComponentType<Input.ButtonsGroupProps>;
  IconButton: ComponentType<Input.KitIconButtonProps>;
  TextInput: ComponentType<TextInputProps>;
  SearchInput: ComponentType<SearchInputProps>;
  Checkbox: ComponentType<Input.KitCheckboxProps>;
  CodeInput: ComponentType<Input.KitCodeInputProps>;
  CountryInput: ComponentType<Input.CountryInputProps>;
  DropdownInput: ComponentType<Input.DropdownInputProps>;
  InputSwitchToggle: ComponentType<Input.InputSwitchToggleProps>;
  PasteButton: ComponentType<Input.PasteButtonProps>;
  /**
   * Generic over `Id`, so a caller can keep its own union of ids instead of plain strings.
   */
  SegmentedControl: <Id extends string>(props: SegmentedControlProps<Id>) => ReactNode;
  Tabs: <Id extends string>(props: TabsProps<Id>) => ReactNode;

  SDKGroupedInfoItems: ComponentType<Info.SDKGroupedInfoItemsProps>;
  InfoPopover: ComponentType<Info.InfoPopoverProps>;
  InstructionItems: ComponentType<{ items: readonly Info.InstructionItem[] }>;
  Notification: ComponentType<Info.KitNotificationProps>;
  PortableText: ComponentType<Info.PortableTextProps>;
  QRCode: ComponentType<Info.KitQRCodeProps>;
  CryptoFullAddress: ComponentType<Info.CryptoFullAddressProps>;
  ShareButton: ComponentType<Info.ShareButtonProps>;
  LimitsContent: ComponentType<Info.LimitsContentProps>;

  CardIssuerPage: ComponentType<Card.CardIssuerPageProps>;
  CreditCardPciVaultIframe: ComponentType<Card.CreditCardPciVaultIframeProps>;

  UnknownOutcome: ComponentType<UnknownOutcomeProps>;
  QRCodeScannerByRef?: ComponentType<Input.QRCodeScannerByRefProps>;
  GainTrustContent: ComponentType<Input.GainTrustContentProps>;
  /**
   * Driven through its ref: the answer is the promise of `getOtpOrStepUp`, not a prop callback, so
   * the prompt must be mounted before it is asked.
   */
  TfaPromptByRef: ComponentType<TfaPromptByRefProps>;
}
