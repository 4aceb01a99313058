/*
 * Draws the screen for one kind of two-factor method: its explanation, the account's methods of
 * that kind, and an optional button to add one. The query fetches the methods of all slots; one
 * slot is taken from it and narrowed by `accepts`, and the remaining rows, the button text and the
 * removal rule follow from those two lists. Nothing is changed here: a press in a row goes back to
 * the caller as `MethodParams`, which is also what the removal panel takes as props.
 */
import { DotsHorizontal, Trash, WarningCircle } from '@frontend/design-system-icons';
import {
  Actions,
  CircleIcon,
  ContextMenuButtonNew,
  IconButton,
  Layout,
  MainAction,
  Notification,
  QueryState,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import type { TwoFactorConfiguration } from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../initiator';
import { useListTwoFactorConfigurations } from '../operations/fixed';
import {
  TFA_METHODS_LIST_OPTION_ICONS,
  type TfaConfigurationId,
  type TfaListLabelKey,
} from '../two-factor/methods';
import { openSecurityArticle, type SecurityArticle } from './articles';
import {
  SecurityManageTfaItem,
  SecuritySection,
  SecuritySectionSkeletonLoader,
} from './SecurityItem';
import { useTranslation } from './texts';

/**
 * The values serve as item ids in the row menu and come back through its `onChange`. The three
 * exports are one and the same object, so a change here reaches all of them.
 */
const MenuOption = { Edit: 'Edit', Remove: 'Remove' } as const;
export const AuthenticatorAppItemMenuOption = MenuOption;
export const PasskeyItemMenuOption = MenuOption;
export const YubiKeyItemMenuOption = MenuOption;

/** What the panels that edit and remove a method know of it. */
export interface MethodParams {
  id: string;
  name?: string;
  description?: string;
  /**
   * Holds the configuration's `type` under another name; `renderRow` does the renaming.
   */
  tfaType: TwoFactorConfiguration['type'];
}

export interface MethodListTranslations {
  title: string;
  text: string;
  learnMoreLink: string;
  sectionTitle: string;
  warningNotificationText?: string;
  /**
   * Left out, a row shows a single remove button in place of the menu, and `onPressEdit` can't be
   * reached.
   */
  menuButtons?: { edit: string; remove: string };
}

export interface MethodListProps {
  slot?: TfaConfigurationId;
  /** Which of the slot's methods the screen is about. */
  accepts: (method: TwoFactorConfiguration) => boolean;
  kind: TfaListLabelKey;
  article: SecurityArticle;
  itemTitle: string;
  translations: MethodListTranslations;
  /** `replaceText` stands on the button once there is a method. */
  add?: { text: string; replaceText?: string; onPress: () => void; isLoading?: boolean };
  onBack: () => void;
  onPressEdit?: (method: MethodParams) => void;
  onPressRemove: (method: MethodParams) => void;
  /**
   * Called in place of `onPressRemove` when the method is the only one in the main slot. Without
   * it, that press does nothing.
   */
  onPressCannotRemoveLast2FAMethod?: () => void;
}

interface RowActionProps {
  name: string;
  menuButtons: MethodListTranslations['menuButtons'];
  onEdit: () => void;
  onRemove: () => void;
}

/**
 * Takes callbacks already bound to their method, so it knows nothing of ids or of the last-method
 * rule. Any menu option other than Edit leads to `onRemove`, so a third option would need a branch
 * of its own.
 */
function RowAction({ name, menuButtons, onEdit, onRemove }: RowActionProps) {
  const { t } = useTranslation();
  if (!menuButtons) {
    const label = t('SECURITY_SETTINGS.REMOVE_METHOD', { name });
    return (
      <IconButton accessibilityLabel={label} emphasis="none" icon={Trash} onPress={onRemove} />
    );
  }
  return (
    <ContextMenuButtonNew
      items={[
        { id: MenuOption.Edit, label: menuButtons.edit },
        { id: MenuOption.Remove, label: menuButtons.remove },
      ]}
      onChange={(option: string) => (option === MenuOption.Edit ? onEdit() : onRemove())}
    >
      {({ onPressDropdown }) => (
        <IconButton
          accessibilityLabel={t('SECURITY_SETTINGS.METHOD_MENU', { name })}
          emphasis="none"
          icon={DotsHorizontal}
          onPress={onPressDropdown}
        />
      )}
    </ContextMenuButtonNew>
  );
}

/** The screen of one kind of method: what it is, those that the account has, and the way to add one. */
export function MethodList({ slot = 'main', translations, add, ...props }: MethodListProps) {
  const query = useListTwoFactorConfigurations({ params: { options: requestOptions } });
  // Empty both while there is no data and when the answer lacks the slot, so the lines below need
  // no check of their own.
  const inSlot = query.data?.[slot] ?? [];
  const methods = inSlot.filter(props.accepts);
  // Counts the whole slot, not the filtered rows. With a password and a passkey in main the count
  // is 2, so the passkey screen's only row can be removed; once the passkey stands alone the count
  // is 1 and removal is refused. Other slots may be emptied.
  const isLastMethod = slot === 'main' && inSlot.length === 1;
  const icon = TFA_METHODS_LIST_OPTION_ICONS[props.kind];

  // An empty description falls through to the name because of `||`. With description '' and name
  // 'Work' the row shows 'Work'; with neither, it has no second line and its button is labelled
  // with `itemTitle`.
  function renderRow({ id, name, description, type }: TwoFactorConfiguration) {
    const params = { id, name, description, tfaType: type };
    return (
      <SecurityManageTfaItem
        key={id}
        actionIconButton={
          <RowAction
            menuButtons={translations.menuButtons}
            name={description || name || props.itemTitle}
            onEdit={() => props.onPressEdit?.(params)}
            onRemove={() =>
              isLastMethod
                ? props.onPressCannotRemoveLast2FAMethod?.()
                : props.onPressRemove(params)
            }
          />
        }
        icon={icon}
        text={description || name}
        title={props.itemTitle}
      />
    );
  }

  // The footer waits for `query.data`, since before that `methods` is empty and the button would
  // offer to add where it should offer to replace. With one method and a `replaceText` that text
  // is shown; with no method, or no `replaceText`, it is `add.text`. The section is left out when
  // there are no rows, so its title never stands over nothing.
  return (
    <Screen
      footer={
        add &&
        query.data && (
          <Actions>
            <MainAction
              loading={add.isLoading}
              onPress={add.onPress}
              text={(methods.length > 0 && add.replaceText) || add.text}
            />
          </Actions>
        )
      }
      header={<Screen.NavBar onBack={props.onBack} />}
      scrollable
      spacingHorizontal={5}
      testID={`methods-${props.kind}`}
    >
      <Screen.ScrollView>
        <Layout align="start" gap={2} spacingBottom={3} spacingTop={4}>
          <CircleIcon emphasis="low" icon={icon} size="xl" spacingBottom={4} tone="brand" />
          <Text accessibilityRole="header" type="editorial4">
            {translations.title}
          </Text>
          <Text tone="neutral">{translations.text}</Text>
          <TextLink
            onPress={() => openSecurityArticle(props.article)}
            text={translations.learnMoreLink}
          />
        </Layout>
        {translations.warningNotificationText && (
          <Notification
            icon={WarningCircle}
            spacingBottom={6}
            text={translations.warningNotificationText}
            tone="warning"
          />
        )}
        <QueryState name="MethodList" query={query} skeleton={<SecuritySectionSkeletonLoader />}>
          {() =>
            methods.length > 0 && (
              <SecuritySection title={translations.sectionTitle}>
                {methods.map(renderRow)}
              </SecuritySection>
            )
          }
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
