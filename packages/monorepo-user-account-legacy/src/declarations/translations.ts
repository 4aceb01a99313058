import { MARGIN_ELIGIBILITY_CONFIRMATION_SENTENCES as SENTENCES } from './marginEligibility';

const toTable = (sentences: { [Country in keyof typeof SENTENCES]: [string, string] }) => ({
  [SENTENCES.US.enabled]: sentences.US[0],
  [SENTENCES.US.disabled]: sentences.US[1],
  [SENTENCES.CA.enabled]: sentences.CA[0],
  [SENTENCES.CA.disabled]: sentences.CA[1],
});

/** Each country's sentence for "yes" and for "no". */
export const translations = {
  en: toTable({
    US: [
      'I confirm that I am an eligible contract participant.',
      'I am not an eligible contract participant.',
    ],
    CA: ['I confirm that I am a permitted client.', 'I am not a permitted client.'],
  }),
  de: toTable({
    US: [
      'Ich bestätige, dass ich ein „Eligible Contract Participant“ bin.',
      'Ich bin kein „Eligible Contract Participant“.',
    ],
    CA: ['Ich bestätige, dass ich ein „Permitted Client“ bin.', 'Ich bin kein „Permitted Client“.'],
  }),
  es: toTable({
    US: [
      'Confirmo que soy un participante elegible en contratos («eligible contract participant»).',
      'No soy un participante elegible en contratos («eligible contract participant»).',
    ],
    CA: [
      'Confirmo que soy un cliente autorizado («permitted client»).',
      'No soy un cliente autorizado («permitted client»).',
    ],
  }),
  fr: toTable({
    US: [
      'Je confirme être un participant admissible à un contrat (« eligible contract participant »).',
      'Je ne suis pas un participant admissible à un contrat (« eligible contract participant »).',
    ],
    CA: ['Je confirme être un client autorisé.', 'Je ne suis pas un client autorisé.'],
  }),
};
