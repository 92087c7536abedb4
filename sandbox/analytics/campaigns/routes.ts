/*
 * Previews campaigns, sends the resulting e-mails and exports the client list. A preview writes
 * the HTML for each chosen client and may make up a coupon, which waits in the shared drafts.
 * Sending takes targets from the request body, finds the coupon codes in their links, stores those
 * drafts as real coupons and puts plain text in the outbox. The patterns in send therefore depend
 * on the paragraphs and the button that preview writes, and the two must change together.
 */
import type { CampaignPreviewRow, CampaignTarget } from '@/analytics/campaigns/campaignsApi'
import type { CampaignKey } from '@/analytics/campaigns/campaignTypes'
import { type Coupon, newCoupon } from '@/services/shared/catalog'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import type { Backend } from '../../core/backend'
import { csvAnswer, xlsxAnswer } from '../../core/fileAnswers'
import { escapeHtml } from '../../core/html'
import { isOn } from '../../core/lists'
import { refuse } from '../../core/session'
import { daysLater } from '../../core/zoneDay'
import { highestFirst, tradeOf } from '../trade'
import { campaignsFor } from './audiences'

/**
 * Highest lifetime value first, so a limit on a preview keeps the most valuable clients.
 */
const clientsOf = (request: StaffRequest) => highestFirst([...tradeOf(request).histories.values()], ({ ltv }) => ltv)

/** The coupons that previews have made up, by tenant and code. They count once an e-mail with them goes out. */
type Drafts = Map<string, Coupon>

function preview({ appOrigin }: Backend, request: StaffRequest, drafts: Drafts): { results: CampaignPreviewRow[] } {
  const { query, company, today } = request
  const key = request.params.key as CampaignKey
  const everybody = clientsOf(request)
  // The final call builds the campaign, which can itself refuse, for example when a service is
  // missing.
  const campaign = (campaignsFor(request, everybody)[key] ?? refuse(404, 'There is no such campaign.'))()
  // A coupon code given outright wins over a prefix; with a code, nothing is made up.
  const takesPrefix = !query.coupon_code && Boolean(query.coupon_prefix)
  const discount = Number(query.discount_percent ?? (takesPrefix ? 10 : 0))
  const isGenerated = takesPrefix && discount > 0
  // The code carries only whole percents: the prefix "spring" with 12.5 gives SPRING12, while the
  // coupon itself keeps 12.5.
  const coupon = isGenerated ? `${query.coupon_prefix}${Math.trunc(discount)}`.toUpperCase() : query.coupon_code
  // An explicit expiry date wins over a number of valid days counted from today.
  const expires = query.expires || (query.valid_days ? daysLater(today, Number(query.valid_days)) : '')
  const target = query[campaign.link] ?? ''
  // Previewing stores no coupon yet. A later preview with the same code replaces the draft,
  // including its expiry.
  if (isGenerated && coupon)
    drafts.set(`${company.id} ${coupon}`, {
      ...newCoupon,
      code: coupon,
      discount_percent: discount,
      valid_to: expires || null,
      description: campaign.subject,
    })

  // "book" becomes "/book", while "/book" and "?x=1" stay as they are. A full web address skips
  // this path and is used unchanged.
  const path = /^[/?]/.test(target) ? target : `/${target}`
  const link = new URL(/^https?:\/\/\w/.test(target) ? target : `${appOrigin}/${company.slug}${path}`)
  // Empty values are left off the link. Setting a parameter replaces one of the same name that the
  // target already had.
  for (const [name, value] of Object.entries({ coupon, expires, utm_source: key }))
    if (value) link.searchParams.set(name, value)
  // Escaping turns the & between parameters into &amp;, which is why send also accepts a semicolon
  // before "coupon=".
  const button = `<a href="${escapeHtml(link.href)}">${escapeHtml(query.cta_text || 'Book now')}</a>`
  const offer =
    coupon && `${discount ? `${discount}% off with` : 'Your code:'} ${coupon}${expires && `, until ${expires}`}.`
  const body = [query.intro || campaign.intro, offer, query.subtext]

  // Clients without an e-mail address are skipped unless require_email is "false". Empty lines,
  // such as the offer when there is no coupon, drop out before the paragraphs are made.
  const results = everybody.flatMap((history) => {
    const { id, full_name, email } = history.client
    const columns = (email || query.require_email === 'false') && campaign.choose(history)
    if (!columns) return []
    const lines = [query.heading || `Hello ${full_name},`, ...body].flatMap((line) => line || [])
    const html = `${lines.map((line) => `<p>${escapeHtml(line)}</p>`).join('')}${button}`
    return {
      client_id: id,
      name: full_name,
      email,
      subject: query.subject || campaign.subject,
      html,
      suggested_coupon: coupon,
      suggested_expiry: expires,
      ...columns,
    }
  })
  // A missing or zero limit becomes undefined, which makes slice return the whole list.
  return { results: results.slice(0, Number(query.limit) || undefined) }
}

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"' }
/**
 * Undoes the escaping in a single pass, so &amp;lt; becomes &lt; and not <. A numeric form such as
 * &#39; loses its # and becomes character 39, an apostrophe.
 */
const unescaped = (html: string) =>
  html.replace(/&(#\d+|\w+);/g, (_, name: string) => ENTITIES[name] ?? String.fromCharCode(Number(name.slice(1))))

/** The outbox shows plain text and links. */
type Sending = StaffRequest<{ dry_run: boolean; targets: CampaignTarget[] }>

function send({ outbox }: Backend, { body, company, rows, add, change }: Sending, drafts: Drafts) {
  // Exact duplicates collapse into one, but the same address with a different text is kept.
  // Targets whose address has no @ are dropped.
  const targets = new Map(
    (body.targets ?? []).filter(({ email }) => email?.includes('@')).map((target) => [JSON.stringify(target), target]),
  )
  // In a dry run this list is empty, so neither coupons nor e-mails follow, yet the answer still
  // gives the number of usable targets.
  const sent = body.dry_run ? [] : [...targets.values()]
  // The set makes each code come up once, however many e-mails carry it. Codes without a draft for
  // this company change nothing.
  for (const code of new Set(sent.map(({ html }) => /[?&;]coupon=(\w+)/.exec(html)?.[1]))) {
    const coupon = drafts.get(`${company.id} ${code}`)
    const [earlier] = rows('coupons', (row) => row.code === code)
    // A coupon with this code already exists, so only its expiry moves; adding the draft would
    // make a second row with the same code.
    if (coupon && earlier) change('coupons', earlier.id, { valid_to: coupon.valid_to })
    else if (coupon) add('coupons', coupon)
  }
  for (const { email, subject, html } of sent)
    outbox.send({
      to: email,
      subject,
      text: [...html.matchAll(/<p>(.*?)<\/p>/gs)].map(([, line = '']) => unescaped(line)).join('\n\n'),
      links: [...html.matchAll(/<a href="(https?:[^"]*)">(.*?)<\/a>/g)].map(([, href = '', label = '']) => ({
        href: unescaped(href),
        label: unescaped(label),
      })),
    })
  return { sent: targets.size, dry_run: Boolean(body.dry_run) }
}

function exportClients(request: StaffRequest) {
  const { since_days, min_visits, require_email, format } = request.query
  // Without min_visits, clients who never came are exported too. With since_days they drop out,
  // because they have no last visit to measure.
  const lines = clientsOf(request)
    .filter(({ client, visits }) => visits.length >= Number(min_visits ?? 0) && (client.email || !isOn(require_email)))
    .filter(({ daysSinceLast }) => !since_days || (daysSinceLast !== null && daysSinceLast <= Number(since_days)))
    .map(({ client, visits, lastDay, ltv }) => [
      client.id,
      client.full_name,
      client.email,
      client.phone,
      visits.length,
      lastDay,
      ltv,
    ])
  // The header must keep the order of the values in the lines above.
  const rows = [['client_id', 'name', 'email', 'phone', 'visits', 'last_visit', 'lifetime_value'], ...lines]
  return format === 'xlsx' ? xlsxAnswer('clients.xlsx', rows) : csvAnswer('clients.csv', rows)
}

export const campaigns: SandboxArea = {
  routes(app, backend) {
    const manager = staffRoutes(app, backend)
    // One map for both routes, created when they are set up: send finds only drafts that a preview
    // left here since then.
    const drafts: Drafts = new Map()
    manager.get('/api/manager/campaigns/:key/preview', (request) => preview(backend, request, drafts))
    manager.post<Sending['body']>('/api/manager/campaigns/:key/send', (request) => send(backend, request, drafts))
    manager.get('/api/manager/clients/export', exportClients)
  },
}
