import { currentLanguage } from '../i18n/currentLanguage'
import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import type { ApiError, ApiErrorBody } from './apiClient'

/**
 * A failure with the page's own words for the user: throw it from a query or an action. One that words a request's failure
 * names that as its `cause`, so that a lost answer is still known as one.
 */
export class UserError extends Error {
  get displayMessage() {
    return this.message
  }
}

/**
 * Where a request that changes something got no answer of the back end's. It fits a mere check too, which may also be sent
 * as a POST.
 */
const mayBeDone = (error: unknown) => readyTexts(kitTexts)[couldDouble(error) ? 'couldDouble' : 'mayBeDone']

/** Where a change never left the device. */
const notSent = () => readyTexts(kitTexts).offline

/** "fixed": the given text, whatever the back end says. */
export type FailureWords = 'fixed'

/** A code such as `missing_slot` is for programs. */
const isForPeople = (text: unknown): text is string =>
  typeof text === 'string' && text !== '' && !/^\w+_\w+$/.test(text)

/** A screen without translation gives its English words in every language. */
const isTranslated = (text: string) => currentLanguage() !== 'en' && /[\p{sc=Cyrl}\p{sc=Arab}\p{sc=Han}]/u.test(text)

/**
 * What to tell the user about a failure: the back end's own words, else the given text. Nothing is called failed while
 * nobody knows whether it was done. The back end speaks English: on a translated screen the given text goes before its words.
 * One that is no "it failed" would say something else there: `errorMessage(error, '') || text`.
 */
export function errorMessage(error: unknown, fallback: string, words?: FailureWords): string {
  if (error instanceof UserError) return isOutcomeUnknown(error) ? mayBeDone(error) : error.message
  const { code, displayMessage, request, response } = requestError(error)
  if (code === 'ERR_OFFLINE' && request?.method !== 'GET') return notSent()
  const said = words !== 'fixed' && [displayMessage, errorBody(error).error].find(isForPeople)
  const own = isOutcomeUnknown(error) ? mayBeDone(error) : fallback
  if (!said) return own
  if (!response || !isTranslated(own)) return said
  return `${own}${/[.!?。！？؟]$/.test(own) ? '' : ':'} \u2068${said}\u2069`
}

/** The look before a step, which failed without a line: nothing was sent. */
export const lookFailure = (error: unknown) =>
  requestError(error).code === 'ERR_OFFLINE' ? new UserError(notSent(), { cause: error }) : error

const requestError = (error: unknown) => ((error instanceof UserError ? error.cause : error) ?? {}) as Partial<ApiError>

/** The screen's own words, then the back end's reason, which may be all that helps: "Failed to save page. This slug is taken." */
export const withReason = (text: string, error: unknown): string =>
  isOutcomeUnknown(error) ? errorMessage(error, text) : `${text} ${errorMessage(error, '')}`.trim()

/** The HTTP status of a failure; undefined when no answer came. */
export const errorStatus = (error: unknown) => requestError(error).response?.status

/** The body of a failure's answer; empty when there is none, or none with fields. */
export function errorBody(error: unknown): ApiErrorBody {
  const body = requestError(error).response?.data
  return typeof body === 'object' && body ? body : {}
}

/**
 * The request may have changed something all the same: no answer came, or a gateway's or a web page in place of the back
 * end's.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  const { request, response, code } = requestError(error)
  if (!request || request.method === 'GET' || code === 'ERR_OFFLINE') return false
  return !response || response.status < 300 || [502, 503, 504].includes(response.status)
}

/** For a POST that may go out twice: its failure asks nobody to check first. */
export const markRepeatable = (error: unknown) => Object.assign(requestError(error), { isRepeatable: true })

/** Sending the same again could do it twice: a second invitation, product or journal. */
export function couldDouble(error: unknown) {
  const { request, isRepeatable } = requestError(error)
  return isOutcomeUnknown(error) && request?.method === 'POST' && !isRepeatable
}
