/** The EU, with Iceland, Liechtenstein and Norway. */
const EEA =
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE IS LI NO';
const EEA_TERRITORIES = 'AX BV GF GP MF MQ RE SJ YT';

/**
 * Includes the territories, which GDPR_COUNTRIES leaves out.
 */
export const MICAR_COUNTRIES: readonly string[] = `${EEA} ${EEA_TERRITORIES}`.split(' ').sort();

/**
 * GB asks for consent but gets no MiCA notice.
 */
export const GDPR_COUNTRIES: ReadonlySet<string> = new Set([...EEA.split(' '), 'GB']);
