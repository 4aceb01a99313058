const MOODS = ['Calm', 'Swift', 'Bold', 'Quiet', 'Lucky', 'Sunny', 'Clever', 'Patient'];
const ANIMALS = ['Otter', 'Falcon', 'Badger', 'Heron', 'Lynx', 'Marten', 'Puffin', 'Ibex', 'Wren'];

const COUNT = 400;

/** The other players, best first, once so much of the season has passed. */
export const playersAt = (share: number) =>
  Array.from({ length: COUNT }, (_unused, place) => ({
    name: `${MOODS[(place * 5) % MOODS.length]} ${ANIMALS[(place * 7) % ANIMALS.length]}`,
    points: Math.round(9600 * Math.exp(-place / 45) * share),
  }));
