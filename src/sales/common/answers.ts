import { isOutcomeUnknown } from '@/core/http/errorMessage'
import type { HttpResponse } from '@/core/http/httpClient'
import { listIn } from '@/core/http/listIn'
import { changedFields } from '@/core/ui/form/changedFields'

/** An answer's body. The sales back end may answer without one, which is a success that has nothing to tell. */
export const fieldsOf = async <Body extends object>(answer: Promise<HttpResponse<unknown>>) =>
  ((await answer).data || {}) as Partial<Body>

/** The list that an answer holds under this name. */
export const listOf = async <Item>(answer: Promise<HttpResponse<unknown>>, name: string) =>
  listIn<Item>((await answer).data, name)

/** A change whose answer was lost has succeeded all the same when `findStored` finds it in the back end. */
export async function orAsStored<Answer, Stored>(
  answer: Promise<Answer>,
  findStored: () => Promise<Stored | undefined | false>,
): Promise<Answer | Stored> {
  try {
    return await answer
  } catch (error) {
    const stored = isOutcomeUnknown(error) && (await findStored().catch(() => undefined))
    if (!stored) throw error
    return stored
  }
}

/** Whether a stored record has every value that was sent. */
export const holdsFields = (stored: object, sent: object) => !Object.keys(changedFields(stored, sent)).length
