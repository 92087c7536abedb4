/** A list of cards: one a row on a telephone, up to six on the widest screens. */
export const cardGrid = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(min(100%, 240px), 1fr))',
  gap: 2.5,
  m: 0,
  p: 0,
  listStyle: 'none',
} as const
