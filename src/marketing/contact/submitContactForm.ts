import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { type ContactFormValues, contactPayload } from './contactMessage'

export const SEND_FAILED = "We couldn't send your message. Please try again in a moment."

/** Offers the message to one tenant after the other until one accepts it; fails with the last refusal. */
export async function submitContactForm(values: ContactFormValues, slugs: readonly string[]) {
  const payload = contactPayload(values)
  let refusal: unknown
  for (const slug of slugs) {
    try {
      const answer = await publicSiteApi.sendContact(slug, payload)
      if (answer?.ok === true) return
      refusal = new UserError((typeof answer?.error === 'string' && answer.error) || SEND_FAILED)
    } catch (error) {
      // The message may have arrived, and the next tenant would get it a second time.
      if (isOutcomeUnknown(error)) throw error
      refusal = error
    }
  }
  throw refusal
}
