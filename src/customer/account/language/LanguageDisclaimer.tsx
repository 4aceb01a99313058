/*
 * Shows a notice in a bottom sheet for languages that have an entry in DISCLAIMERS. Callers should
 * ask shouldShowLanguageDisclaimer first, since LanguageDisclaimer throws for a language without
 * one. It can be drawn directly with its own onClose, or opened as a route, where the language
 * comes from the parameters and closing goes back.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { type accountTexts, useTranslation } from '../texts';

/** By locale. */
const DISCLAIMERS: Record<string, Record<'title' | 'body', TextKey<typeof accountTexts>>> = {
  'en-XPIRATE': { title: 'LANGUAGE_DISCLAIMER.TITLE', body: 'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE' },
};

/**
 * The locale has to match the key exactly: 'en-XPIRATE' gives true, 'en' gives false.
 */
export const shouldShowLanguageDisclaimer = (language: string) => language in DISCLAIMERS;

interface LanguageDisclaimerProps {
  language: string;
  /**
   * Replaces the language's own title, whereas body is added to the language's text.
   */
  title?: string;
  /** Stands above the language's own text. */
  body?: string;
  onClose: () => void;
}

export function LanguageDisclaimer({ language, title, body, onClose }: LanguageDisclaimerProps) {
  const { t } = useTranslation();
  const texts = DISCLAIMERS[language];
  if (!texts) throw new Error(`Unsupported language: ${language}`);
  return (
    <BottomSheet isScreensPanel title={title ?? t(texts.title)}>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={3}>
        <Text textAlign="center" tone="neutral">
          {body && `${body}\n\n`}
          {t(texts.body)}
        </Text>
        <Button size="lg" text={t('LANGUAGE_DISCLAIMER.CTA')} onPress={onClose} />
      </Layout>
    </BottomSheet>
  );
}

export function LanguageDisclaimerSheet() {
  const { language } = useRouteParams<'LanguageDisclaimerSheet'>();
  return <LanguageDisclaimer language={language} onClose={useRootNavigation().goBack} />;
}
