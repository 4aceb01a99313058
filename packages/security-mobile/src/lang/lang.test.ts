/** @jest-environment node */
import { testTranslations } from '@frontend/monorepo-intl-legacy/testTranslations';
import de from './de';
import en from './en';
import es from './es';
import fr from './fr';

testTranslations(en, { de, es, fr });
