/*
 * Plays the API for automation keys and web hooks in the sandbox, with two tables that belong to
 * the tenant. Hooks are stored but never called: when they are listed, withLastCall works out from
 * the other tables when a call would last have been made. Keys and hooks are created, listed and
 * deleted through manager routes.
 */
import { randomBytes } from 'node:crypto'
import type { NewHook, ZapierApiKey, ZapierHook } from '@/analytics/automation/zapierApi'
import { type WebhookEventKey, webhookEventCatalog } from '@/settings/shared/webhookEvents'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import { refuse } from '../../core/session'

/**
 * Adds the two tables to the store's own type, so that rows, add and change know their names and
 * fields.
 */
declare module '../../core/store' {
  interface Tables {
    automation_keys: OfTenant & ZapierApiKey
    automation_hooks: OfTenant & ZapierHook & { created_at: string }
  }
}

/** When the events happened that the sandbox can tell from its tables. It calls no outside address: it only notes the call. */
const OCCURRENCES: Partial<Record<WebhookEventKey, (request: StaffRequest) => (string | null | undefined)[]>> = {
  'booking.created': ({ rows }) => rows('bookings').map(({ created_at }) => created_at),
  'leave.approved': ({ rows }) =>
    rows('leave_requests', ({ status }) => status === 'approved').map(({ reviewed_at }) => reviewed_at),
  'onboarding.started': ({ rows }) => rows('staff').map(({ onboarding_started_at }) => onboarding_started_at),
  'payroll.finalized': ({ rows }) => rows('finalized_payrolls').map(({ finalized_at }) => finalized_at),
  'swap.requested': ({ rows }) => rows('shift_swaps').map(({ created_at }) => created_at),
  'timeclock.clock_in': ({ rows }) => rows('shifts').map(({ punch_in }) => punch_in?.at),
}

/**
 * Counts events after the hook was made and up to now. For a hook of 10:00, with events at 09:00,
 * 11:00 and 12:00 and the time 11:30, the last call is 11:00. Times are compared and sorted as
 * text, so they must share one format. The result is a copy; the stored hook stays as it is.
 */
function withLastCall(hook: ZapierHook & { created_at: string }, request: StaffRequest): ZapierHook {
  const calls = OCCURRENCES[hook.event_type as WebhookEventKey]?.(request).filter(
    (at) => at && at > hook.created_at && at <= request.now,
  )
  // An event without an entry in OCCURRENCES, or without a fitting time, leaves the hook as
  // stored.
  return calls?.length ? { ...hook, last_called_at: calls.sort().at(-1), last_status_code: 200 } : hook
}

export const automation: SandboxArea = {
  routes(app, backend) {
    const manager = staffRoutes(app, backend)
    const [keys, hooks] = ['/integrations/zapier/api-keys', '/integrations/zapier/hooks']

    manager.get(keys, ({ rows }) => ({ api_keys: rows('automation_keys').reverse() }))
    manager.post<ZapierApiKey>(keys, ({ add, body, now }) => {
      // The stored row has no key text. The answer adds it this once, 24 random bytes as 32
      // characters after the prefix, so the list cannot show it later.
      const key = add('automation_keys', { label: body.label ?? '', created_at: now, is_revoked: false })
      return { api_key: { ...key, api_key: `kv_${randomBytes(24).toString('base64url')}` } }
    })
    // Only marks the key as revoked, so it stays in the list; deleting a hook below removes its
    // row.
    manager.delete(
      `${keys}/:id`,
      ({ change, params }) => void change('automation_keys', params.id, { is_revoked: true }),
    )

    manager.get(hooks, (request) => ({
      hooks: request.rows('automation_hooks').map((hook) => withLastCall(hook, request)),
    }))
    // Missing fields become empty strings, which the two checks refuse with a 400 before anything
    // is stored.
    manager.post<NewHook>(hooks, ({ add, body: { event_type = '', target_url = '' }, now }) => {
      if (!webhookEventCatalog.some(({ key }) => key === event_type)) refuse(400, 'There is no such event.')
      if (!target_url.startsWith('https://')) refuse(400, 'The hook URL must begin with https://.')
      return add('automation_hooks', { event_type, target_url, created_at: now })
    })
    manager.delete(`${hooks}/:id`, ({ remove, params }) => void remove('automation_hooks', params.id))
  },
}
