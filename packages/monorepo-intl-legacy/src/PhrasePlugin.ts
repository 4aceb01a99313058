import { getLogger } from '@frontend/logger';
import type { i18n, ThirdPartyModule } from 'i18next';
import { DEFAULT_NAMESPACE, type TranslationTable } from './translations/tables';

export interface PhraseSettings {
  distributionId: string;
  /** The secret of each environment under the environment's name. */
  secrets: Record<string, string | undefined>;
}

const HOST = 'https://ota.eu.phrase.com';
const logger = getLogger('phrase');

const isTable = (value: unknown): value is TranslationTable =>
  typeof value === 'object' &&
  value !== null &&
  Object.values(value).every((text) => typeof text === 'string');

/** Lays texts that were corrected after the release over the ones in the app. */
export class PhrasePlugin implements ThirdPartyModule {
  readonly type = '3rdParty';
  private engine: i18n | undefined;
  private environment = '';

  constructor(private readonly settings: PhraseSettings) {}

  init(engine: i18n): void {
    this.engine = engine;
    engine.on('languageChanged', () => this.refresh());
  }

  updatePhraseEnv(environment: string): void {
    this.environment = environment;
    void this.refresh();
  }

  private async refresh(): Promise<void> {
    const language = this.engine?.language;
    const secret = this.settings.secrets[this.environment];
    if (!language || !secret) return;
    try {
      const response = await fetch(
        `${HOST}/${this.settings.distributionId}/${secret}/${language}/react_simple_json`,
      );
      const table: unknown = await response.json();
      if (!response.ok || !isTable(table)) throw new Error(`Answer with status ${response.status}`);
      this.engine?.addResourceBundle(language, DEFAULT_NAMESPACE, table, true, true);
      this.engine?.emit('textsCorrected');
    } catch (error) {
      // The texts in the app stay.
      logger.warn('Corrected texts could not be loaded', { error });
    }
  }
}
