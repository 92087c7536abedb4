import { UserError } from '@/core/http/errorMessage'

export interface ContactFormValues {
  name: string
  email: string
  company: string
  plan: string
  message: string
}

const defaultContactSlugs = ['korvanta']

const sameSlug = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

/**
 * The tenants that are offered a message, in order. The address can only move one of them to the front: a link must
 * never send a visitor's message to a tenant of its author's choice.
 */
export function contactSlugCandidates(query: URLSearchParams, configuredSlugs: string): string[] {
  const known = [...configuredSlugs.split(',').map((slug) => slug.trim()), ...defaultContactSlugs].filter(Boolean)
  const wanted = (query.get('slug') || query.get('company') || '').trim()
  return [...known.filter((slug) => sameSlug(slug, wanted)), ...known].filter(
    (slug, index, all) => all.findIndex((other) => sameSlug(slug, other)) === index,
  )
}

/** What is sent; the back end's form has no fields for the company and the plan, so they head the message. */
export function contactPayload({ name, email, company, plan, message }: ContactFormValues) {
  if (!message.trim()) throw new UserError('Please include a short message so we know how to help.')
  if (!name.trim() || !email.trim()) throw new UserError('Please include your name and email so we can reach you.')
  const header = [company && `Company: ${company}`, plan && `Plan interest: ${plan}`].filter(Boolean).join('\n')
  return { name: name.trim(), email: email.trim(), message: [header, message.trim()].filter(Boolean).join('\n\n') }
}
