import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'

/** The records of all pages of a list. */
export async function allRecords<Item>(load: (page: number) => Promise<PagedListResponse<Item>>): Promise<Item[]> {
  const first = await load(1)
  const further = Array.from({ length: (first.pagination?.total_pages ?? 1) - 1 }, (_, index) => load(index + 2))
  return [first, ...(await Promise.all(further))].flatMap(({ items }) => items ?? [])
}
