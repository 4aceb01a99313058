const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim();

/** Whatever the case and the accents: "cote" finds "Côte d’Ivoire". */
export const matchesSearchTerm = (text: string, term: string): boolean =>
  plain(text).includes(plain(term));
