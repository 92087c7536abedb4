/*
 * Keeps each tenant's settings and checkout rules, and works out from stored data a booking's
 * video link and the recipients of a site form. A tenant without a row is answered with defaults,
 * and reading never stores them. A change lays the new values over what the reader returns and
 * stores the whole row, so the readers and the change functions belong together.
 */
import type { ClientVideoPolicy } from '@/settings/client_video/clientVideoPolicy'
import type { WebsiteForm } from '@/settings/profile/contactFormApi'
import type { ReviewTipSettings } from '@/settings/reviews/reviewTipSettings'
import {
  type AvailabilityPermissions,
  type BookingVisibilitySettings,
  defaultAvailabilityPermissions,
  defaultBookingVisibility,
} from '@/settings/visibility/bookingVisibility'
import type { BookingReminderPolicy } from '@/settings/workspace/reminderPolicyApi'
import { type CheckoutRules, defaultRules } from '../booking/data'
import type { Booking } from '../business/bookings'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import type { OfTenant } from '../core/store'

/** What a tenant has set beside its company record and its checkout rules. Its row has the company's id. */
export interface TenantSettings {
  id: number
  workspace: {
    workspace_name: string
    language: string
    theme: string
    text_theme: string
    primary_color: string
    default_profession: string | null
    reschedule_window_hours: number
    max_reschedules_per_month: number
  }
  reminders: BookingReminderPolicy & { window_minutes: number }
  visibility: BookingVisibilitySettings
  availability: AvailabilityPermissions
  video: ClientVideoPolicy
  /** Tips at checkout and the review link stand in the checkout rules. */
  reviews: Omit<ReviewTipSettings, 'include_tip_checkout' | 'review_redirect_url'>
}

type StoredForm = OfTenant & WebsiteForm

declare module '../core/store' {
  interface Tables {
    tenant_settings: TenantSettings
    website_forms: StoredForm
  }
}

/**
 * Two of the groups are imported objects that all tenants without a row share. They must not be
 * changed in place; changeSettings makes a new object instead.
 */
const defaultSettings = (id: number): TenantSettings => ({
  id,
  workspace: {
    workspace_name: 'prefs',
    language: 'en',
    theme: 'light',
    text_theme: 'light',
    primary_color: '#1976d2',
    default_profession: null,
    reschedule_window_hours: 0,
    max_reschedules_per_month: 0,
  },
  reminders: { enabled: true, minutes_before_start: 60, window_minutes: 10 },
  visibility: defaultBookingVisibility,
  availability: defaultAvailabilityPermissions,
  video: {
    enable_jitsi_for_clients: false,
    jitsi_domain: 'https://meet.korvanta.test',
    room_prefix: 'appt',
    stable_room_per_appointment: true,
    group_share_meeting_link: true,
    include_in_emails: true,
  },
  reviews: {
    enable_auto_review_emails: true,
    review_delay_hours: 24,
    require_manager_approval: false,
    include_tip_link: true,
    review_auto_publish: true,
    review_window_days: 14,
    tip_presets: [3, 5, 10],
    google_review_cta_enabled: true,
    google_review_page_cta_enabled: true,
    google_review_cta_text: 'Leave a Google review',
    email_subject_template: null,
    email_body_template: null,
  },
})

export const settingsOf = ({ store }: Backend, companyId: number) =>
  store.table('tenant_settings').get(companyId) ?? defaultSettings(companyId)

/**
 * Leaves out the id, so that a change cannot move a row to another company.
 */
export type SettingsGroup = Exclude<keyof TenantSettings, 'id'>

/** Takes over those of the given fields that the group knows. */
export function changeSettings<Group extends SettingsGroup>(
  backend: Backend,
  companyId: number,
  group: Group,
  given: Partial<TenantSettings[Group]>,
): TenantSettings[Group] {
  const settings = settingsOf(backend, companyId)
  // Names the group lacks are dropped without a refusal: of { theme: 'dark', colour: 'red' } only
  // the theme reaches the workspace. A field that is null now still counts as known.
  const known = Object.entries(given).filter(([name]) => name in settings[group])
  const changed = { ...settings[group], ...Object.fromEntries(known) }
  // The first change also stores the defaults of the untouched groups, so later changes to the
  // defaults no longer reach this tenant.
  backend.store.table('tenant_settings').insert({ ...settings, [group]: changed })
  return changed
}

export const checkoutRulesOf = ({ store }: Backend, companyId: number) =>
  store.table('checkout_rules').get(companyId) ?? defaultRules(companyId)

/**
 * Unlike changeSettings this does not filter by name; the caller has to pass only fields that
 * belong in the rules.
 */
export const changeCheckoutRules = (backend: Backend, companyId: number, changes: Partial<CheckoutRules>) =>
  backend.store.table('checkout_rules').insert({ ...checkoutRulesOf(backend, companyId), ...changes })

/** A booking's video room, where the tenant gives its clients one. */
export function clientMeetingLink(backend: Backend, booking: Booking): string | null {
  const { id, company_id, service_id, start, meeting_link } = booking
  // Null is an answer too, meaning no link for this booking; only undefined leads on to the
  // tenant's settings.
  if (meeting_link !== undefined) return meeting_link
  const { video } = settingsOf(backend, company_id)
  if (!video.enable_jitsi_for_clients) return null
  // Clients of one class are separate bookings, so a shared room cannot be named after a booking's
  // id.
  const isShared =
    video.group_share_meeting_link && backend.store.table('services').get(service_id)?.booking_mode === 'group'
  // The letter keeps service 12 apart from booking 12.
  const session = isShared ? `s${service_id}` : id
  // A room that is named after the time changes when the booking is moved.
  const time = isShared || !video.stable_room_per_appointment ? `-${Date.parse(start)}` : ''
  // With the prefix "appt", booking 42 gets "appt-42", followed by its start in milliseconds if
  // rooms are not stable. A shared room always has the start, or all classes of service 12 would
  // meet in one room.
  const room = `${video.room_prefix}-${session}${time}`
  // One closing slash of the domain is dropped to avoid a double one, and the encoding keeps a
  // prefix such as "a/b" within a single path segment.
  return `${video.jitsi_domain.replace(/\/$/, '')}/${encodeURIComponent(room)}`
}

/** Who gets what visitors send through a form of the site: those whom the form names, else the company. */
export function formRecipients({ store }: Backend, company: Company, formKey: string): string[] {
  // The key alone is not enough, since two companies may use the same one.
  const form = store.table('website_forms').find(({ company_id, key }) => company_id === company.id && key === formKey)
  // Splits at commas and white space, so "one, two" gives two recipients. An empty or blank text
  // matches nothing and yields null, not an empty list, and so falls back to the company as well.
  return form?.notify_emails?.match(/[^\s,]+/g) ?? [company.email]
}
