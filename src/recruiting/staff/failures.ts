import { errorMessage, UserError } from '@/core/http/errorMessage'
import type { Load } from '@/core/ui/Loaded'
import { portalFailure } from '../portal/failureSources'

/** The answer's `error`, else the given text. */
export const errorOr = (fallback: string) => (error: unknown) => errorMessage(error, fallback, ['error'])

/** Whatever the answer or the HTTP client has to say, else the given text. */
export const anyWordsOr = (fallback: string) => (error: unknown) => errorMessage(error, fallback, portalFailure)

/** A query for the kit whose failure is said in the screen's own words. */
export function failingWith<Data>(
  { data, isLoading, error, refetch }: Load<Data>,
  words: string | ((error: unknown) => string),
): Load<Data> {
  const said = error ? new UserError(typeof words === 'string' ? words : words(error)) : null
  return { data, isLoading, refetch, error: said }
}
