/*
 * Lets the customer choose the content, period and format of a history export, then creates and
 * downloads it with one press. The choices live in the screen's state, and no export is requested
 * before the press. fetchExport then plans the request, has the export created and fetches its
 * content. It runs inside useDownload, which supplies the button's loading state, the error toast
 * and the handing over of the file.
 */
import {
  Button,
  Layout,
  Screen,
  SegmentedControl,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  downloadHistoryExport,
  EXPORT_FORMATS_SUPPORTED_SUBSET,
  useCreateHistoryExport,
} from '@frontend/portfolio-sdk';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { LoadingState, useDownload } from '../download/useDownloadDocument';
import { useTranslation } from '../texts';
import { EXPORT_PERIODS, EXPORT_REPORTS, type ExportChoice, planExport } from './exportRequest';

/**
 * Option is inferred from the options and the value, so each state setter can be passed as
 * onChange and receives its own narrow type.
 */
function Choice<Option extends ExportChoice[keyof ExportChoice]>({
  label,
  hint,
  options,
  value,
  onChange,
}: {
  label: string;
  hint: string;
  options: readonly Option[];
  value: Option;
  onChange: (option: Option) => void;
}) {
  const { t } = useTranslation();
  // The option itself ends the text key: 'lastYear' looks up DOCUMENTS.EXPORT.CHOICE.lastYear. A
  // new option therefore needs a text of that name.
  const toItem = (id: ExportChoice[keyof ExportChoice]) => ({
    id,
    label: t(`DOCUMENTS.EXPORT.CHOICE.${id}`),
  });
  return (
    <Layout gap={3}>
      <Text type="label1">{label}</Text>
      <SegmentedControl
        accessibilityLabel={label}
        emphasis="high"
        items={options.map(toItem)}
        onChange={(id) => onChange(id as Option)}
        size="lg"
        value={value}
      />
      <Text tone="neutral" type="body3">
        {hint}
      </Text>
    </Layout>
  );
}

export function ExportHistoryScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const [report, setReport] = useState<ExportChoice['report']>('ledgers');
  const [period, setPeriod] = useState<ExportChoice['period']>('all');
  const [format, setFormat] = useState<ExportChoice['format']>('PDF');
  const creation = useCreateHistoryExport();
  const { download, loadingState } = useDownload();

  // The order is fixed, since the download needs the id that the creation returns. An error at any
  // step rejects the promise and is dealt with in handOver.
  async function fetchExport() {
    // The time is read at the press and not at the first render, so a screen left open over New
    // Year still plans the right year.
    const { payload, name } = planExport({ report, period, format }, new Date(backendNow()));
    const { id } = selectResult(await creation.mutateAsync({ payload }));
    const { data: content } = await downloadHistoryExport({ path: { exportId: id } });
    // The name has no extension yet; saveFile adds one by the content's media type.
    return { id, name, content };
  }

  return (
    <Screen
      footer={
        <Button
          loading={loadingState === LoadingState.pending}
          onPress={() => void download(fetchExport)}
          size="xxl"
          spacing={5}
          text={t('DOCUMENTS.EXPORT.SUBMIT')}
        />
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t('DOCUMENTS.EXPORT.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="ExportHistoryScreen"
    >
      <Screen.ScrollView>
        <Layout gap={7} spacingTop={3}>
          <Choice
            hint={t(`DOCUMENTS.EXPORT.HINT.${report}`)}
            label={t('DOCUMENTS.EXPORT.CONTENT')}
            onChange={setReport}
            options={EXPORT_REPORTS}
            value={report}
          />
          <Choice
            hint={t('DOCUMENTS.EXPORT.HINT.PERIOD')}
            label={t('DOCUMENTS.EXPORT.PERIOD')}
            onChange={setPeriod}
            options={EXPORT_PERIODS}
            value={period}
          />
          <Choice
            hint={t(`DOCUMENTS.EXPORT.HINT.${format}`)}
            label={t('DOCUMENTS.EXPORT.FORMAT')}
            onChange={setFormat}
            options={EXPORT_FORMATS_SUPPORTED_SUBSET}
            value={format}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
