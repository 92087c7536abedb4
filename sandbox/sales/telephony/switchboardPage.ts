/*
 * Serves the HTML pages on which a person acts as the other party: a form that rings a department,
 * a button that hangs up a live call, and a page in place of a recording. Nothing is kept here;
 * the page is drawn from the store each time, and both form handlers change the store and then
 * redirect back to it.
 */
import type { Hono } from 'hono'
import type { Backend } from '../../core/backend'
import { escapeHtml, htmlPage } from '../../core/html'
import { refuse } from '../../core/session'
import { departmentOf, hangUp, liveCalls, NUMBER_ENDINGS } from './calls'
import type { StoredCall } from './data'
import { isLive } from './data'
import { receiveCall } from './inboundCalls'

/**
 * A complete attribute, quotes included, that goes into the tags without escaping.
 */
const CONTROL = 'style="font:inherit;padding:8px;width:min(100%,320px);box-sizing:border-box"'
const SHOWN_CALLS = 8

/**
 * The title runs from caller to called: an inbound call shows the lead's company, or the bare
 * number if no lead matched, then the rep. Without a rep it says 'nobody'.
 */
function callArticle(backend: Backend, call: StoredCall) {
  const rep = backend.store.table('sales_reps').get(call.rep_id)?.full_name ?? 'nobody'
  const lead = backend.store.table('sales_leads').get(call.lead_id)?.company_name
  const title = call.direction === 'inbound' ? `${lead ?? call.from_phone} to ${rep}` : `${rep} to ${lead}`
  const hangUpForm = `<form method="post" action="/switchboard/far-end/${call.sid}"><button class="quiet">Hang up at the far end</button></form>`
  return `<article><h2>${escapeHtml(title)}</h2><p>${escapeHtml([call.status, call.route_result].filter(Boolean).join(', '))}</p>${isLive(call) ? hangUpForm : ''}</article>`
}

function page(backend: Backend) {
  const { store } = backend
  // Must come before the calls are read, so that one whose time has run out is listed as ended and
  // gets no button. The result is not used, because the list shows ended calls too.
  liveCalls(backend)
  const departments = store
    .table('inbound_departments')
    .list()
    .map(({ department_key, label }) => `<option value="${escapeHtml(department_key)}">${escapeHtml(label)}</option>`)
  // Gives '77: no-answer', '88: busy' and '99: failed', straight from the table that decides how a
  // dialed lead reacts, so the text and the behavior cannot drift apart.
  const endings = Object.entries(NUMBER_ENDINGS).map(([digits, status]) => `${digits}: ${status}`)
  const calls = store.table('voice_calls').list().reverse().slice(0, SHOWN_CALLS)
  return `<h1>Switchboard</h1>
<p>This page plays the telephone network; no sound is carried. A rep's browser rings when the phone is enabled under Inbound Phone and the rep is available in the department.</p>
<p>A lead who is dialed picks up, unless the number ends in ${endings.join('; ')}.</p>
<article><form method="post">
<p><label>Caller's number<br><input required name="from" value="${escapeHtml(store.table('sales_leads').get(1)?.phone ?? '')}" ${CONTROL}></label></p>
<p><label>Department<br><select name="department" ${CONTROL}>${departments.join('')}</select></label></p>
<button>Ring</button></form></article>
${calls.map((call) => callArticle(backend, call)).join('')}`
}

/** Where a person plays the far end of a call. */
export function switchboardPage(app: Hono, backend: Backend) {
  app.get('/switchboard', (context) => context.html(htmlPage('Switchboard', page(backend))))

  app.post('/switchboard', async (context) => {
    // A missing number becomes an empty string. A missing department becomes the text 'undefined',
    // which matches no seeded department and ends in the 404. String() is needed because a parsed
    // form field may also be a file.
    const { from = '', department } = await context.req.parseBody()
    receiveCall(
      backend,
      String(from).trim(),
      departmentOf(backend, String(department)) ?? refuse(404, 'There is no such department.'),
    )
    // Status 303 makes the browser fetch the page with GET, so reloading it does not ring a second
    // time.
    return context.redirect('/switchboard', 303)
  })

  app.post('/switchboard/far-end/:sid', (context) => {
    // Searches live calls only: a button pressed on an outdated page, after the call has ended,
    // changes nothing and just redirects.
    const call = liveCalls(backend).find(({ sid }) => sid === context.req.param('sid'))
    if (call) hangUp(backend, call)
    return context.redirect('/switchboard', 303)
  })

  // The sid is not looked up, so the page appears for any value; it comes from the URL and is
  // escaped for that reason.
  app.get('/switchboard/recordings/:sid', (context) =>
    context.html(
      htmlPage(
        'Recording',
        `<h1>Recording</h1><p>Call ${escapeHtml(context.req.param('sid'))} would play here. The sandbox carries no sound.</p>`,
      ),
    ),
  )
}
