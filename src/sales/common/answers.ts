import type { HttpResponse } from '@/core/http/httpClient'
import { listIn } from '@/core/http/listIn'
import { hasChanges } from '@/core/ui/form/changedFields'

/** An answer's body. The sales back end may answer without one, which is a success that has nothing to tell. */
export const fieldsOf = async <Body extends object>(answer: Promise<HttpResponse<unknown>>) =>
  ((await answer).data || {}) as Partial<Body>

/** The list that an answer holds under this name. */
export const listOf = async <Item>(answer: Promise<HttpResponse<unknown>>, name: string) =>
  listIn<Item>((await answer).data, name)

/** Whether a stored record has every value that was sent. */
export const holdsFields = (stored: object, sent: object) => !hasChanges(stored, sent)
