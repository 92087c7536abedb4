/*
 * Answers the requests of a rep's browser phone: look at the line, dial, accept, reject, hang up.
 * All routes are registered through one wrapper, which turns the bearer token into a rep id, lets
 * the clock move the calls on, runs the handler and replies with the call or null. The calls
 * themselves live in the voice_calls table.
 */
import type { Context, Hono } from 'hono'
import type { LineCall } from '@/core/platform/telephonySandbox'
import { jsonBody } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { callableLead } from '../portal/repQueueRoutes'
import { dial, giveUp, hangUp, liveCallOf, liveCalls, moveCall } from './calls'
import type { StoredCall } from './data'
import { isLive } from './data'
import { callerForRep } from './inboundCalls'

/** Plays the telephony service for the stand-in device (`core/platform/telephonySandbox`). */
export function switchboardLines(app: Hono, backend: Backend) {
  const calls = backend.store.table('voice_calls')

  const line = (
    method: string,
    path: string,
    handle: (repId: number, context: Context) => Promise<StoredCall> | StoredCall | undefined,
  ) =>
    app.on(method, `/switchboard${path}`, async (context) => {
      const token = context.req.header('Authorization')?.replace(/^Bearer /, '')
      const { rep_id } =
        backend.store.table('voice_tokens').find((row) => row.token === token) ??
        refuse(401, 'The voice token is not valid.')
      // Checked on each request, so a token stops working once its rep is deactivated, even while
      // its row exists.
      if (!backend.store.table('sales_reps').get(rep_id)?.is_active) refuse(401, 'The voice token is not valid.')
      // Has to run before the handler, which would otherwise see stale states: an outbound call
      // that has rung for 1.5 seconds is answered or ended here.
      liveCalls(backend)
      const call = await handle(rep_id, context)
      const told: LineCall | undefined = call && {
        sid: call.sid,
        status: call.status,
        from: callerForRep(backend, call) || undefined,
      }
      return context.json({ call: told ?? null })
    })

  // Another rep's call gives the same 404 as an unknown sid.
  const ownCall = (repId: number, context: Context) =>
    calls.find(({ sid, rep_id }) => sid === context.req.param('sid') && rep_id === repId) ??
    refuse(404, 'There is no such call.')

  // A call that has already ended is returned as it is, so a repeated hangup does not shift its
  // end time.
  const step = (name: string, act: (call: StoredCall) => StoredCall) =>
    line('POST', `/calls/:sid/${name}`, (repId, context) => {
      const call = ownCall(repId, context)
      return isLive(call) ? act(call) : call
    })

  // Only a ringing inbound call is reported; once it is answered or over, this reply is null.
  line('GET', '/line', (repId) =>
    calls.find(({ rep_id, direction, status }) => rep_id === repId && direction === 'inbound' && status === 'ringing'),
  )
  line('GET', '/calls/:sid', ownCall)
  line('POST', '/calls', async (repId, context) => {
    // The lead is checked before the old call is touched, so a request that fails here leaves a
    // running call alone.
    const lead = callableLead(backend, repId, (await jsonBody(context)).lead_id)
    // A tab that was closed in the middle of a call could not hang up. A caller is on the line of another tab.
    const abandoned = liveCallOf(backend, repId)
    // Only an outbound call is ended; a live inbound one stays as it is.
    if (abandoned?.direction === 'outbound') hangUp(backend, abandoned)
    return dial(backend, lead.id, repId)
  })
  step('accept', (call) => moveCall(backend, call, 'in-progress'))
  step('reject', (call) => giveUp(backend, call, 'rejected', 'rejected_by_rep'))
  step('hangup', (call) => hangUp(backend, call))
}
