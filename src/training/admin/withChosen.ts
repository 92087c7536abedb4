/** A picker offers only the first hundred records; the one that is already chosen must stay among them. */
export const withChosen = <Item extends { id: number }>(
  offered: Item[] | undefined,
  chosen: Item | null | undefined,
) => (!chosen || offered?.some(({ id }) => id === chosen.id) ? (offered ?? []) : [...(offered ?? []), chosen])
