/** @jest-environment node */
import { testTranslations } from '../testTranslations';
import de from './de';
import en from './en';
import es from './es';
import fr from './fr';

testTranslations(en, { de, es, fr });
