/** Where a page opens: the names of its route's path, and its query. */
export interface PagePlace {
  params: Record<string, string | undefined>
  search: URLSearchParams
}
