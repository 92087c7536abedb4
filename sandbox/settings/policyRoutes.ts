/*
 * Reads and saves the tenant's policies for the settings forms, on staff routes that are open to
 * managers or, for two of the reads, to employees too. Some forms span two records, the settings
 * groups and the checkout rules, so their routes merge both on reading and split the body on
 * saving. Input is checked before the first write, so a refused form leaves both records as they
 * were.
 */
import type { Hono } from 'hono'
import type { ReviewTipSettings } from '@/settings/reviews/reviewTipSettings'
import type { CompanySettings, StoredCompanySettings } from '@/settings/shared/companySettingsApi'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { staffRoutes } from '../business/staffRoutes'
import { saveTimePolicy, timePolicyOf } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'
import { changeCheckoutRules, changeSettings, checkoutRulesOf, settingsOf, type TenantSettings } from './data'

/**
 * These two are kept with the checkout rules, where 0 and null need translating. The reschedule
 * limits stay in the workspace group.
 */
const CANCELLATION_LIMITS = ['cancellation_window_hours', 'max_cancels_per_month'] as const
const LIMITS = [...CANCELLATION_LIMITS, 'reschedule_window_hours', 'max_reschedules_per_month'] as const

/**
 * The scheme is required and no whitespace may follow it, so a bare host name is refused.
 */
const isWebAddress = (text: string) => /^https?:\/\/\S+$/i.test(text)

/** The records behind the settings hub's forms. */
export function policyRoutes(app: Hono, backend: Backend) {
  const manager = staffRoutes(app, backend)
  const employee = staffRoutes(app, backend, 'employee')

  // The checkout rules say "no limit" with null, the form with 0.
  employee.get('/settings', ({ company, me }): StoredCompanySettings => {
    const { workspace } = settingsOf(backend, company.id)
    const rules = checkoutRulesOf(backend, company.id)
    // Later entries win, so the cancellation limits come from the checkout rules even if the
    // workspace group holds fields of the same names.
    return {
      ...workspace,
      ...Object.fromEntries(CANCELLATION_LIMITS.map((name) => [name, rules[name] ?? 0])),
      effective_profession: workspace.default_profession ?? 'general',
      is_manager: me.is_manager,
      slug: company.slug,
    }
  })
  manager.post<CompanySettings>('/settings', ({ company, body }) => {
    // A form may send some of the limits and leave out the rest. One sent as null or as text is
    // refused too, and 0 passes.
    if (Object.values(only(body, LIMITS)).some((limit) => typeof limit !== 'number' || limit < 0))
      refuse(400, 'Windows and limits cannot be negative.')
    // A 0 from the form is stored as null, while a 1 stays 1.
    const limits = Object.entries(only(body, CANCELLATION_LIMITS)).map(([name, limit]) => [name, limit || null])
    changeCheckoutRules(backend, company.id, Object.fromEntries(limits))
    changeSettings(backend, company.id, 'workspace', body)
  })

  employee.get('/admin/time-tracking-settings', ({ company }) => ({ policy: timePolicyOf(backend, company.id) }))
  manager.post<TimeTrackingPolicy>('/admin/time-tracking-settings', ({ company, body }) => {
    // The current policy's own keys decide what may be saved, so a field it lacks is dropped from
    // the body.
    const names = Object.keys(timePolicyOf(backend, company.id)) as (keyof TimeTrackingPolicy)[]
    saveTimePolicy(backend, company.id, only(body, names))
  })

  manager.get('/admin/booking-reminder-policy', ({ company }) => ({
    policy: settingsOf(backend, company.id).reminders,
  }))
  manager.put('/admin/booking-reminder-policy', ({ company, body }) => ({
    policy: changeSettings(backend, company.id, 'reminders', body),
  }))

  // The constant tuples keep each path tied to its literal group name, which lets the settings be
  // indexed by group with the right type.
  for (const [path, group] of [
    ['/admin/artist-visibility-settings', 'visibility'],
    ['/admin/availability-permissions', 'availability'],
  ] as const) {
    manager.get(path, ({ company }) => settingsOf(backend, company.id)[group])
    manager.post(path, ({ company, body }) => changeSettings(backend, company.id, group, body))
  }

  manager.get('/admin/client-video-policy', ({ company }) => settingsOf(backend, company.id).video)
  manager.post<TenantSettings['video']>('/admin/client-video-policy', ({ company, body }) => {
    // The stored domain is not consulted, so a body that turns the feature on has to bring the
    // domain along.
    if (body.enable_jitsi_for_clients && !isWebAddress(body.jitsi_domain ?? ''))
      refuse(400, 'The Jitsi domain must begin with https://.')
    return changeSettings(backend, company.id, 'video', body)
  })

  // The tip checkout flag and the link are spread last, so the checkout rules win over fields of
  // the same name in the reviews group. An empty link is shown as null.
  function reviewSettings(companyId: number): ReviewTipSettings {
    const { include_tip_checkout, review_redirect_url } = checkoutRulesOf(backend, companyId)
    const { reviews } = settingsOf(backend, companyId)
    return { ...reviews, include_tip_checkout, review_redirect_url: review_redirect_url || null }
  }
  manager.get('/admin/review-tip-settings', ({ company }) => reviewSettings(company.id))
  manager.post<ReviewTipSettings>('/admin/review-tip-settings', ({ company, body }) => {
    // The body is laid over the current values, so a form that sends just a delay keeps the link
    // and the flag. A link sent as null or blank becomes an empty string, skips the address check
    // and clears the stored one.
    const { include_tip_checkout, review_redirect_url } = { ...reviewSettings(company.id), ...body }
    const link = review_redirect_url?.trim() ?? ''
    if (link && !isWebAddress(link)) refuse(400, 'The review link must begin with https://.')
    changeCheckoutRules(backend, company.id, { include_tip_checkout, review_redirect_url: link })
    changeSettings(backend, company.id, 'reviews', body)
    return { ok: true, settings: reviewSettings(company.id) }
  })
}
