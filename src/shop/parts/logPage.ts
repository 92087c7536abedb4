import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'

interface LogPage<Item> {
  items: Item[]
  total: number
}

/** One page of a list that the back end pages; empty filters are left out. */
export async function loadLogPage<Item>(path: string, query: object): Promise<LogPage<Item>> {
  const params = Object.fromEntries(Object.entries(query).filter(([, value]) => value !== '' && value !== null))
  const { data } = await apiClient.get<{ pagination?: { total?: number } } | null>(path, { params })
  return { items: listIn<Item>(data, 'items'), total: Number(data?.pagination?.total) || 0 }
}
