/*
 * Builds the edit and removal panels from two general components, plus a notice for the last
 * remaining method. The route's name picks an entry in EDITS or REMOVALS, and the prefix found
 * there leads to the texts. The method itself comes from the route's params, where the list
 * screens put it. The forms report back through callbacks, which first leave the panel and then
 * show a toast.
 */
import { BOTTOM_SHEET_SPACING, BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import {
  CannotRemoveLast2FAMethod,
  Edit2FADescription,
  Remove2FA,
  showFailureToast,
  showSuccessToast,
} from '@frontend/security-mobile';
import type { ReactNode } from 'react';
import { useCloseThen, useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { useStepUpRequest } from '../../stepUp/useStepUpRequest';
import { EDITS, type EditRoute, REMOVALS, type RemovalRoute } from './tables';
import { hasText, useTranslation } from './texts';

const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <BottomSheet isScreensPanel title={title}>
    <Layout spacingHorizontal={BOTTOM_SHEET_SPACING}>{children}</Layout>
  </BottomSheet>
);

function EditPanel({ route }: { route: EditRoute }) {
  const { t } = useTranslation();
  const close = useCloseThen();
  const prefix = EDITS[route];
  return (
    <Panel title={t(`${prefix}.TITLE`)}>
      <Edit2FADescription
        {...useRouteParams<EditRoute>()}
        onPressSaveError={(problem) => {
          // The panel closes after a failure too, so another try starts from the list. The problem
          // goes along to the toast.
          close();
          showFailureToast(
            t(`${prefix}.ERROR_TOAST_TITLE`),
            t(`${prefix}.ERROR_TOAST_TEXT`),
            problem,
          );
        }}
        onPressSaveSuccess={() => {
          close();
          showSuccessToast(t(`${prefix}.SUCCESS_TOAST_TITLE`));
        }}
        translations={{
          text: t(`${prefix}.TEXT`),
          descriptionLabel: t(`${prefix}.DESCRIPTION_LABEL`),
          saveButtonText: t(`${prefix}.SAVE_BUTTON_TEXT`),
          // A function and not a finished text, because the length is known only once something
          // has been typed. Both numbers are filled in at each call.
          getDescriptionLengthError: (length, maxLength) =>
            t(`${prefix}.DESCRIPTION_LENGTH_ERROR`, { length, maxLength }),
        }}
      />
    </Panel>
  );
}

function RemovalPanel({ route }: { route: RemovalRoute }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const close = useCloseThen();
  const { prefix, isForGood } = REMOVALS[route];
  // Not each method has a text for these labels. The key is looked up first, so t is asked only
  // for one that exists, and otherwise the form gets undefined instead of a label.
  const label = (name: string) => {
    const key = `${prefix}.${name}`;
    return hasText(key) ? t(key) : undefined;
  };
  return (
    <Panel title={t(`${prefix}.TITLE`)}>
      <Remove2FA
        {...useRouteParams<RemovalRoute>()}
        {...useStepUpRequest('stepup/remove2FA')}
        onPressRemoveError={(problem) => {
          close();
          showFailureToast(
            t(`${prefix}.ERROR_TOAST_TITLE`),
            t(`${prefix}.ERROR_TOAST_TEXT`),
            problem,
          );
        }}
        onPressRemoveSuccess={() => {
          // With isForGood, going back only to the list would leave the customer on the page of a
          // method that is gone, so this pops down to SecurityScreen. If the panel has lost focus
          // by the time the answer comes, popping would pull the customer away from another
          // screen, so it only asks to close.
          if (isForGood && navigation.isFocused()) navigation.popTo('SecurityScreen');
          else close();
          showSuccessToast(t(`${prefix}.SUCCESS_TOAST_TITLE`));
        }}
        translations={{
          text: t(`${prefix}.TEXT`),
          removeButtonText: t(`${prefix}.REMOVE_BUTTON_TEXT`),
          nameLabel: label('NAME_LABEL'),
          descriptionLabel: label('DESCRIPTION_LABEL'),
        }}
      />
    </Panel>
  );
}

/**
 * The route given here selects the texts, while the params are read from the route that is open.
 * Each component must therefore be registered under the very name it passes, or the texts and the
 * method would not belong together.
 */
export const EditPasskeyPanel = () => <EditPanel route="EditPasskeyPanel" />;
export const EditAuthenticatorAppPanel = () => <EditPanel route="EditAuthenticatorAppPanel" />;
export const EditYubiKeyPanel = () => <EditPanel route="EditYubiKeyPanel" />;

export const RemovePasskeyPanel = () => <RemovalPanel route="RemovePasskeyPanel" />;
export const RemoveAuthenticatorAppPanel = () => (
  <RemovalPanel route="RemoveAuthenticatorAppPanel" />
);
/**
 * The master key can be removed but has no edit panel, and the same goes for the static password.
 */
export const RemoveMasterKeyPanel = () => <RemovalPanel route="RemoveMasterKeyPanel" />;
export const RemoveYubiKeyPanel = () => <RemovalPanel route="RemoveYubiKeyPanel" />;
export const RemoveStaticPasswordPanel = () => <RemovalPanel route="RemoveStaticPasswordPanel" />;

/**
 * Takes no params and makes no step-up request, since its one button just closes it.
 */
export function CannotRemoveLast2FAMethodPanel() {
  const { t } = useTranslation();
  const close = useCloseThen();
  return (
    <Panel title={t('CANNOT_REMOVE_LAST_2FA_METHOD.TITLE')}>
      <CannotRemoveLast2FAMethod
        onPressGotIt={() => close()}
        translations={{
          text: t('CANNOT_REMOVE_LAST_2FA_METHOD.TEXT'),
          gotItButtonText: t('CANNOT_REMOVE_LAST_2FA_METHOD.GOT_IT_BUTTON_TEXT'),
        }}
      />
    </Panel>
  );
}
