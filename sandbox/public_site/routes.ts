/*
 * Brings the public site's routes together and offers them, with the seed, as one sandbox area.
 * The tenant lookup and the contact form are handled here; reading and editing are registered by
 * their own modules.
 */
import type { Hono } from 'hono'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { companyByHost, companyBySlug } from '../core/tenants'
import { platformInboxes } from '../marketing/platformInboxes'
import { formRecipients } from '../settings/data'
import { seedSites } from './data'
import { siteEditing } from './editing'
import { publicReads } from './publicReads'

function routes(app: Hono, backend: Backend) {
  app.get('/public/tenant', (context) => {
    const company = companyByHost(context, backend)
    // An unknown host is an ordinary answer here, not a refusal.
    return context.json(company ? { ok: true, slug: company.slug } : { ok: false })
  })

  app.post('/api/public/:slug/form/:form', async (context) => {
    // The platform's inboxes are tried first, and a match skips the company lookup, so such a slug
    // needs no company behind it.
    const inbox = platformInboxes.get(context.req.param('slug'))
    const recipients = inbox
      ? [inbox]
      : formRecipients(backend, companyBySlug(context, backend), context.req.param('form'))
    const { name, email, message } = (await context.req.json().catch(() => ({}))) as Record<string, string>
    // Which fields there are is the site's owner's choice: some ask for a telephone number alone.
    const text = [email, message].filter((given) => given?.trim()).join('\n\n')
    // Blank parts were left out above: a blank email with the message 'Call me' gives 'Call me',
    // while a name alone is refused.
    if (!text) return refuse(422, { ok: false, error: 'Please tell us how to reach you.' })
    for (const to of recipients) backend.outbox.send({ to, subject: `Message from ${name || email}`, text })
    return context.json({ ok: true })
  })

  publicReads(app, backend)
  siteEditing(app, backend)
}

export const publicSite: SandboxArea = { seed: seedSites, routes }
