const LONGEST = 60

/** A name that somebody has typed, among other words: it keeps its own direction, and is no longer than a name. */
export const PersonName = ({ children: name }: { children: string }) => (
  <bdi>{name.length > LONGEST ? `${name.slice(0, LONGEST)}…` : name}</bdi>
)
