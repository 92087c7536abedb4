/*
 * Serves two kinds of HTML page that play a registrar: a form that edits the DNS zone of a
 * requested domain, and a consent page that settles a pending connection session. Both find the
 * domain first and refuse with 404 when none fits. Changes to records go through the domain
 * keeper, while the session and the time of the next step are written straight to the domains
 * table. The two URL builders give the paths mounted here, so a path and its builder must change
 * together.
 */
import type { Context, Hono } from 'hono'
import { normalizeHost } from '@/core/hosts/hosts'
import { outsidePage } from '../booking/links/outsidePage'
import type { Backend } from '../core/backend'
import { escapeHtml, htmlPage } from '../core/html'
import { refuse } from '../core/session'
import { domainKeeper } from './domainKeeper'
import { CNAME_TARGET, isAtRegistrar, type StoredDomain, zoneOf } from './domainRecords'

export const dnsPageUrl = ({ apiOrigin }: Backend, { requested }: StoredDomain) =>
  `${apiOrigin}/registrar/dns/${requested}`

export const consentPageUrl = ({ apiOrigin }: Backend, sessionId: string) =>
  `${apiOrigin}/registrar/consent/${sessionId}`

/** How soon after the registrar's confirmation the platform looks for the records, in milliseconds. */
const PROPAGATION = 2000

/**
 * A name without a stored zone still gets a form, because zoneOf then gives empty fields and
 * cleared ticks.
 */
function dnsPage(zone: ReturnType<typeof zoneOf>, isSaved: boolean): string {
  const title = `DNS for ${zone.name}`
  const field = (name: 'txt' | 'cname' | 'forward', label: string) =>
    `<label>${label}<input type="text" name="${name}" value="${escapeHtml(zone[name])}"></label>`
  const tick = (name: 'forbids_certificates' | 'has_route', label: string) =>
    `<label><input type="checkbox" name="${name}"${zone[name] ? ' checked' : ''}> ${label}</label>`
  return htmlPage(
    title,
    `<style>label{display:block;margin:12px 0}[type=text]{display:block;box-sizing:border-box;width:100%;padding:8px;font:inherit}</style>
<h1>${escapeHtml(title)}</h1><p><small>A stand-in for the DNS provider and the CDN's dashboard.</small></p>
${isSaved ? '<p role="status">Saved.</p>' : ''}
<form method="post"><article>
${field('txt', 'TXT record _korvanta')}
${field('cname', 'CNAME record www')}
${field('forward', 'Forward the root domain to')}
${tick('forbids_certificates', 'A CAA record forbids certificates')}
${tick('has_route', 'The Worker route is added')}
</article><button>Save</button></form>`,
  )
}

/** Plays the registrar: the page on which DNS records are entered, and the consent to the automatic connection. */
export function registrarPages(app: Hono, backend: Backend) {
  const domains = backend.store.table('domains')
  const keeper = domainKeeper(backend)

  // Names outside ".test" are turned away here even when a tenant has requested them.
  const named = (context: Context) =>
    domains.find(({ requested }) => requested === context.req.param('name') && isAtRegistrar(requested)) ??
    refuse(404, 'This domain is not registered here.')

  app.get('/registrar/dns/:name', (context) => context.html(dnsPage(zoneOf(backend, named(context).requested), false)))
  app.post('/registrar/dns/:name', async (context) => {
    const form = await context.req.formData()
    const text = (name: string) => String(form.get(name) ?? '').trim()
    const domain = named(context)
    // The form replaces all five fields: an empty text clears its record, and an unticked box,
    // which browsers leave out of the form, counts as false.
    keeper.changeZone(domain, {
      txt: text('txt'),
      cname: normalizeHost(text('cname')),
      forward: text('forward'),
      forbids_certificates: form.has('forbids_certificates'),
      has_route: form.has('has_route'),
    })
    return context.html(dnsPage(zoneOf(backend, domain.requested), true))
  })

  // Only a pending session passes, so a link that was already answered gets the same 404 as an
  // unknown one.
  function awaitingConsent(context: Context) {
    const domain = domains.find(({ session }) => session?.id === context.req.param('id'))
    if (domain?.session?.state !== 'pending') refuse(404, 'This link is no longer valid.')
    return { domain, session: domain.session }
  }

  app.get('/registrar/consent/:id', (context) => {
    const { requested } = awaitingConsent(context).domain
    const request = `Korvanta asks to add a TXT and a CNAME record to ${requested}.`
    return context.html(outsidePage('Domain Connect', request, { allow: 'Allow', deny: 'Deny' }))
  })
  app.post('/registrar/consent/:id', async (context) => {
    const isAllowed = (await context.req.formData()).get('action') === 'allow'
    // Looked up after the form has been awaited: nothing pauses between this check and the update
    // below, so a second submission finds the session settled.
    const { domain, session } = awaitingConsent(context)
    const outcome = isAllowed ? { state: 'completed' } : { state: 'failed', error: 'The request was denied.' }
    domains.update(domain.id, { session: { ...session, ...outcome, completed_at: backend.now().toISO() } })
    if (isAllowed) {
      keeper.changeZone(domain, { txt: domain.token, cname: CNAME_TARGET })
      // A domain verified earlier keeps its schedule. Otherwise a consent given at 10,000 ms makes
      // the next step due at 12,000.
      if (!domain.verified_at) domains.update(domain.id, { due_at: backend.now().toMillis() + PROPAGATION })
    }
    // Status 303 makes the browser fetch the return address with GET, whether the request was
    // allowed or denied.
    return context.redirect(session.return_to, 303)
  })
}
