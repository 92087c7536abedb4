/** Every page of a list, for who needs it whole. The first page tells how many there are. */
export async function allPages<Page>(
  load: (page: number) => Promise<Page>,
  countIn: (first: Page) => number | undefined,
): Promise<Page[]> {
  const first = await load(1)
  const further = Array.from({ length: (countIn(first) ?? 1) - 1 }, (_, index) => load(index + 2))
  return [first, ...(await Promise.all(further))]
}
