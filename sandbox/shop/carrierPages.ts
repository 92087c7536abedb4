/*
 * Answers two addresses that need no session here: an SVG label, found by the shipment's token,
 * and an HTML tracking page, found by the tracking code. Both only read the store and draw from
 * it. Names, addresses and codes go through escapeHtml before they enter the markup.
 */
import type { Hono } from 'hono'
import { humanizeCode } from '@/core/format'
import type { Backend } from '../core/backend'
import { chance } from '../core/chance'
import { fileAnswer } from '../core/fileAnswers'
import { escapeHtml, htmlPage } from '../core/html'
import { refuse } from '../core/session'
import { shippingSettingsOf } from './shippingSettings'

type Line = string | null | undefined

/**
 * Empty lines are dropped before the rows are numbered, so a missing second address line leaves no
 * gap. Rows stand 1.35 font sizes apart: from top 102 at size 14, the third one is at 102 + 2 * 14
 * * 1.35 = 139.8.
 */
const textLines = (lines: Line[], top: number, size: number) =>
  lines
    .filter(Boolean)
    .map(
      (line, row) =>
        `<text x="24" y="${top + row * size * 1.35}" font-size="${size}">${escapeHtml(String(line))}</text>`,
    )
    .join('')

/**
 * Bars start 8 units apart, the last at 26 + 43 * 8 = 370. With chance below 1 a bar is 2 to 6
 * wide, so a gap always remains.
 */
const barcode = (seed: number) =>
  Array.from(
    { length: 44 },
    (_, bar) => `<rect x="${26 + bar * 8}" y="430" width="${2 + Math.floor(chance(seed, bar) * 5)}" height="110"/>`,
  ).join('')

/** The carrier's own pages: the label, and where the parcel is. */
export function carrierPages(app: Hono, backend: Backend) {
  const { store } = backend
  const shipments = store.table('carrier_shipments')

  app.get('/carrier/labels/:token', (context) => {
    // The token exists from the quote on, so the tracking code is checked too: without it no rate
    // has been bought and there is nothing to print.
    const bought = shipments.find(({ token, tracking_code }) => tracking_code && token === context.req.param('token'))
    if (!bought) return refuse(404, 'There is no such label.')
    const from = shippingSettingsOf(backend, bought.company_id)
    const to = store.table('product_orders').get(bought.order_id)?.shipping ?? {}
    // Buying cuts the list down to the bought rate, so the first one is the one on the label.
    const [rate] = bought.rates
    const label = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="600" font-family="sans-serif">
<path d="M1 1h398v598H1zM1 72h398M1 190h398M1 400h398" fill="#fff" stroke="#000" stroke-width="2"/>
${textLines([`${rate?.carrier} ${rate?.service}`], 46, 26)}
${textLines(['FROM', from.origin_name, from.origin_address1, `${from.origin_city} ${from.origin_postal_code}`], 102, 14)}
${textLines(['TO', to.name, to.address1, to.address2, `${to.city} ${to.region}`, `${to.postal_code} ${to.country}`], 228, 21)}
${barcode(bought.id)}${textLines([bought.tracking_code], 572, 20)}</svg>`
    return fileAnswer(`label-${bought.tracking_code}.svg`, 'image/svg+xml', label, 'inline')
  })

  app.get('/carrier/tracking/:code', (context) => {
    const code = context.req.param('code')
    // Looks at the latest shipment only, so a code is unknown here once another shipment has taken
    // its place.
    const progress = store
      .table('order_progress')
      .find(({ latest_shipment }) => latest_shipment?.tracking_code === code)
    if (!progress) return context.html(htmlPage('Tracking', '<h1>We know no such parcel</h1>'), 404)
    const { carrier, status } = progress.latest_shipment ?? {}
    const steps = (progress.events ?? []).map(
      ({ event_type, created_at }) =>
        `<p>${escapeHtml(humanizeCode(event_type))} <small>${new Date(created_at ?? '').toUTCString()}</small></p>`,
    )
    // The reversal works on the new array that map made, so the stored events keep their order.
    const page = `<h1>${escapeHtml(`${carrier} ${code}`)}</h1>
<article><h2>${escapeHtml(humanizeCode(status))}</h2>${steps.reverse().join('')}</article>`
    return context.html(htmlPage('Tracking', page))
  })
}
