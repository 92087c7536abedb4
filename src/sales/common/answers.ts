import { listIn } from '@/core/http/asList'
import type { HttpResponse } from '@/core/http/httpClient'

/** An answer's body. The sales back end may answer without one, which is a success that has nothing to tell. */
export const fieldsOf = async <Body extends object>(answer: Promise<HttpResponse<unknown>>) =>
  ((await answer).data || {}) as Partial<Body>

/** The list that an answer holds under this name. */
export const listOf = async <Item>(answer: Promise<HttpResponse<unknown>>, name: string) =>
  listIn<Item>((await answer).data, name)

/** The filters that are set, as a request's query; a switch is sent only when it is on. */
export const setFilters = (filters: object) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => value !== '' && value !== false))
