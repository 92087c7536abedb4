import { allPages } from '@/core/http/allPages'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'

/** The records of all pages of a list. */
export async function allRecords<Item>(load: (page: number) => Promise<PagedListResponse<Item>>): Promise<Item[]> {
  const pages = await allPages(load, ({ pagination }) => pagination?.total_pages)
  return pages.flatMap(({ items }) => items ?? [])
}
