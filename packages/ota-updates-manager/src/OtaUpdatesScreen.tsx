/*
 * Shows the version, the build and the update status, with one footer button that performs the
 * next step. The manager's status picks the button's text and action, so a check that finds
 * something turns the button into a download and later into an install. Failed checks and
 * downloads are reported in a toast, while the status row follows the shared state.
 */
import { Warning } from '@frontend/design-system-icons';
import {
  Button,
  Container,
  Screen,
  TableRow,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { t, useTranslation } from './texts';
import type { OtaUpdateState } from './types';
import { otaUpdates, useOtaUpdatesManager } from './useOtaUpdatesManager';

type FailureTitle = 'updatesScreen.checkFailed' | 'updatesScreen.downloadFailed';

/**
 * Only an Error becomes a toast, because its message is shown as the text; anything else is thrown
 * on to the caller.
 */
async function orToast(step: () => Promise<void>, title: FailureTitle): Promise<void> {
  try {
    await step();
  } catch (error) {
    if (!(error instanceof Error)) throw error;
    ToastService.show({
      icon: Warning,
      title: t(title),
      text: error.message,
      tone: 'warning',
      direction: 'inline',
    });
  }
}

/**
 * These run outside rendering, so orToast uses the imported t and not the one from the hook.
 */
const checkForUpdate = () => orToast(otaUpdates.check, 'updatesScreen.checkFailed');
const fetchUpdate = () => orToast(otaUpdates.download, 'updatesScreen.downloadFailed');

const CHECK = { text: 'updatesScreen.check', run: checkForUpdate } as const;
const FETCH = { text: 'updatesScreen.fetch', run: fetchUpdate } as const;
/**
 * No toast wrapper here: createUpdatesManager catches a failed restart itself, logs it and goes
 * back to 'pending'.
 */
const INSTALL = { text: 'updatesScreen.install', run: otaUpdates.installUpdate } as const;

/** What can be done next. While something is under way, that action is busy. */
const ACTIONS: Record<OtaUpdateState['status'], typeof CHECK | typeof FETCH | typeof INSTALL> = {
  idle: CHECK,
  checking: CHECK,
  error: CHECK,
  available: FETCH,
  downloading: FETCH,
  pending: INSTALL,
  restarting: INSTALL,
};

/**
 * In these statuses the button keeps the text of the action under way and shows as loading:
 * 'downloading' still reads 'Download update'.
 */
const BUSY: readonly OtaUpdateState['status'][] = ['checking', 'downloading', 'restarting'];

interface OtaUpdatesScreenProps {
  scriptBundleVersion: string;
  scriptBundleBuildNumber: string;
  onBack?: () => void;
}

/** For members of the labs programme, who look for updates by hand. */
export function OtaUpdatesScreen({
  scriptBundleVersion,
  scriptBundleBuildNumber,
  onBack,
}: OtaUpdatesScreenProps) {
  const { t } = useTranslation();
  const { status } = useOtaUpdatesManager().state;
  const { text, run } = ACTIONS[status];
  // The labels double as React keys below, so they have to differ from one another.
  const rows = [
    { label: t('updatesScreen.version'), value: scriptBundleVersion },
    { label: t('updatesScreen.build'), value: scriptBundleBuildNumber },
    { label: t('updatesScreen.status'), value: t(`updatesScreen.status.${status}`) },
  ];
  return (
    <Screen
      footer={
        <Button
          loading={BUSY.includes(status)}
          size="xxl"
          spacing={5}
          text={t(text)}
          onPress={() => void run()}
        />
      }
      header={<Screen.NavBar title={t('updatesScreen.title')} onBack={onBack} />}
      spacingHorizontal={5}
      testID="OtaUpdatesScreen"
    >
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        {rows.map(({ label, value }) => (
          <TableRow key={label}>
            <TableRow.LeftCell>
              <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
            </TableRow.LeftCell>
            <TableRow.RightCell>
              <TableRow.PrimaryText>{value}</TableRow.PrimaryText>
            </TableRow.RightCell>
          </TableRow>
        ))}
      </Container>
    </Screen>
  );
}
