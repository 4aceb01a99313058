const en = {
  'designSystem.back': 'Back',
  'designSystem.clear': 'Clear',
  'designSystem.close': 'Close',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Delete',
  'designSystem.search': 'Search',
};

/** A text that the design system brings itself: mostly names of buttons that show only an icon. */
export type KitTextKey = keyof typeof en;
type Texts = Record<KitTextKey, string>;

const de: Texts = {
  'designSystem.back': 'Zurück',
  'designSystem.clear': 'Leeren',
  'designSystem.close': 'Schließen',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Löschen',
  'designSystem.search': 'Suchen',
};

const es: Texts = {
  'designSystem.back': 'Atrás',
  'designSystem.clear': 'Borrar',
  'designSystem.close': 'Cerrar',
  'designSystem.code': 'Código',
  'designSystem.delete': 'Eliminar',
  'designSystem.search': 'Buscar',
};

const fr: Texts = {
  'designSystem.back': 'Retour',
  'designSystem.clear': 'Effacer',
  'designSystem.close': 'Fermer',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Supprimer',
  'designSystem.search': 'Rechercher',
};

export const kitLanguages = { en, de, es, fr };
