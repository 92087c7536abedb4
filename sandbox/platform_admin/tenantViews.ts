/*
 * Works out what the admin console shows of tenants: a short row per company for the list, a full
 * record for one company, and the users of that company. Figures are computed from the store's
 * tables at each call, so they move with the backend's clock and nothing has to be kept in step.
 * For the full record the statistics come first, because the payments part takes its totals from
 * them; the website and telemetry parts stand on their own. User traces, sorted newest first, feed
 * both the telemetry and each user's last login and last visit.
 */
import type {
  AdminTenantRecord,
  RiskTelemetry,
  TenantPaymentsDiag,
  TenantWebsite,
} from '@/platform_admin/tenant_detail/tenantRecord'
import type { TenantUserRecord } from '@/platform_admin/tenant_detail/tenantUser'
import type { TenantRow } from '@/platform_admin/tenants/tenantRow'
import type { Booking } from '../business/bookings'
import type { Account, Company } from '../business/companies'
import { isActive, type StaffMember, staffOfAccount } from '../business/staff'
import { tenantTables } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { groupBy, sum } from '../core/lists'
import { siteKeeper } from '../public_site/sites'
import { profileOf } from '../settings/profileRoutes'
import { isoNow, type UserTrace } from './data'

/**
 * Caps pings and logins separately, so a record can carry ten of each.
 */
const RECENT_TRACES = 10
/**
 * These are keys of the profile. A part that is missing or empty there is reported by its key in
 * address_missing.
 */
const ADDRESS_PARTS = ['address_street', 'address_city', 'country_code'] as const
/**
 * The order matters, since the first mark found wins. Edge's user agent also contains Chrome and
 * Safari, and Chrome's also contains Safari, so Safari has to stay last and Edg before Chrome.
 */
const BROWSERS = { Edg: 'Edge', Firefox: 'Firefox', Chrome: 'Chrome', Safari: 'Safari' }

/** A test for the records that were made in the last so many days. */
function madeInLast({ now }: Backend, days: number) {
  // The window is fixed when the test is made, and both ends belong to it. A record dated in the
  // future is left out, and so is one whose date cannot be parsed, because NaN fails both
  // comparisons.
  const [since, until] = [now().minus({ days }).toMillis(), now().toMillis()]
  return ({ created_at }: { created_at: string }) => Date.parse(created_at) >= since && Date.parse(created_at) <= until
}

/**
 * Gives the time at which the latest booking was made, not the time of the visit. Times are
 * compared and sorted as text, which is right only while they share one ISO format and offset.
 * Without bookings, or with none made up to now, the result is undefined.
 */
function lastBookingAt(backend: Backend, bookings: Booking[]): string | undefined {
  if (!bookings.length) return undefined
  const present = isoNow(backend)
  const times = bookings.map(({ created_at }) => created_at)
  return times
    .filter((time) => time <= present)
    .sort()
    .at(-1)
}

/**
 * Managers who are no longer active do not count, though they still count in the staff totals.
 */
const countManagers = (staff: StaffMember[]) => staff.filter((member) => member.is_manager && isActive(member)).length

/**
 * Reads staff and bookings once for the whole list and groups them by company, instead of
 * searching the tables again for each row. The rows keep the order of the companies given. A
 * company without staff or bookings gets zeros and no last booking.
 */
export function tenantRows(backend: Backend, companies: Company[]): TenantRow[] {
  const wanted = new Set(companies.map(({ id }) => id))
  const isWanted = ({ company_id }: { company_id: number }) => wanted.has(company_id)
  const staff = groupBy(backend.store.table('staff').list(isWanted), ({ company_id }) => company_id)
  const bookings = groupBy(backend.store.table('bookings').list(isWanted), ({ company_id }) => company_id)
  const isRecent = madeInLast(backend, 30)
  return companies.map(({ id, name, email, slug, custom_domain, created_at }) => ({
    ...{ id, name, email, slug, custom_domain, created_at },
    staff_count: staff.get(id)?.length ?? 0,
    manager_count: countManagers(staff.get(id) ?? []),
    bookings_last_30: bookings.get(id)?.filter(isRecent).length ?? 0,
    last_booking_at: lastBookingAt(backend, bookings.get(id) ?? []),
  }))
}

/**
 * Gathers the figures of one company. The payments part reuses the four money totals, so renaming
 * one here means changing it there.
 */
function statsOf(backend: Backend, { id }: Company) {
  const { rows } = tenantTables(backend, id)
  const [staff, bookings, payments] = [rows('staff'), rows('bookings'), rows('payments')]
  // The seven-day count filters this list again, which works because the last week lies within the
  // thirty days. Cancellations are counted by the day the booking was made, not the day it was
  // cancelled.
  const recentBookings = bookings.filter(madeInLast(backend, 30))
  // Adds up either refunds or everything else, and turns cents into whole units. Payments of 5000
  // and 2500 cents and a refund of 1000 give 75 for moved(30, false) and 10 for moved(30, true):
  // refunds are reported beside the revenue, not taken off it.
  const moved = (days: number, isRefund: boolean) =>
    sum(payments.filter(madeInLast(backend, days)), ({ type, amount_cents }) =>
      (type === 'refund') === isRefund ? amount_cents : 0,
    ) / 100
  return {
    staff_active: staff.filter(isActive).length,
    staff_total: staff.length,
    manager_count: countManagers(staff),
    bookings_last_30: recentBookings.length,
    bookings_last_7: recentBookings.filter(madeInLast(backend, 7)).length,
    cancellations_last_30: recentBookings.filter(({ status }) => status === 'cancelled').length,
    product_orders_last_30: rows('product_orders', madeInLast(backend, 30)).length,
    revenue_last_30: moved(30, false),
    revenue_last_90: moved(90, false),
    refunds_last_30: moved(30, true),
    refunds_last_90: moved(90, true),
    last_booking_at: lastBookingAt(backend, bookings),
  }
}

/**
 * Picks the console's fields out of the site's settings. The time of publishing goes out under two
 * names, and a missing ssl_status becomes null.
 */
function websiteOf(backend: Backend, company: Company): TenantWebsite {
  const site = siteKeeper(backend).settingsOf(company) as TenantWebsite
  const { custom_domain, domain_status, domain_verified_at, ssl_error, is_live, branding_published_at } = site
  return {
    ...{ custom_domain, domain_status, domain_verified_at, ssl_error, is_live, branding_published_at },
    has_unpublished_changes: site.has_unpublished_changes,
    ssl_status: site.ssl_status ?? null,
    last_published_at: branding_published_at,
  }
}

/**
 * Takes the statistics from its caller, so that the totals here equal those shown in the same
 * record.
 */
function paymentsOf(backend: Backend, company: Company, stats: ReturnType<typeof statsOf>): TenantPaymentsDiag {
  const profile = profileOf(backend, company)
  // Connect accounts are stored under the company's id. Without one, the Stripe fields below stay
  // undefined and the requirements become null, as they do when nothing is due.
  const account = backend.store.table('connect_accounts').get(company.id)
  const address_missing = ADDRESS_PARTS.filter((part) => !profile[part])
  return {
    address_complete: !address_missing.length,
    address_missing,
    stripe_connect_account_id: account && `acct_sandbox_${company.id}`,
    stripe_connect_charges_enabled: account?.charges_enabled,
    stripe_connect_payouts_enabled: account?.payouts_enabled,
    stripe_connect_details_submitted: account?.details_submitted,
    stripe_connect_requirements: account?.requirements_due.length ? { currently_due: account.requirements_due } : null,
    enable_stripe_payments: profile.enable_stripe_payments,
    allow_card_on_file: profile.allow_card_on_file,
    charge_currency_mode: profile.charge_currency_mode,
    display_currency: company.currency,
    prices_include_tax: profile.prices_include_tax,
    payments_30d_total: stats.revenue_last_30,
    payments_90d_total: stats.revenue_last_90,
    refunds_30d_total: stats.refunds_last_30,
    refunds_90d_total: stats.refunds_last_90,
  }
}

/** Newest first. */
const tracesOf = (backend: Backend, { id }: Company, kind: UserTrace['kind']) =>
  tenantTables(backend, id)
    .rows('user_traces', (trace) => trace.kind === kind)
    .sort((a, b) => b.timestamp.localeCompare(a.timestamp))

/**
 * Both lists arrive newest first, so cutting them keeps the latest entries, and the first ping is
 * the latest one. It is undefined when there are no pings.
 */
function telemetryOf(backend: Backend, company: Company): RiskTelemetry {
  const pings = tracesOf(backend, company, 'ping').slice(0, RECENT_TRACES)
  const logins = tracesOf(backend, company, 'login').slice(0, RECENT_TRACES)
  return {
    latest_client_telemetry: pings[0],
    recent_client_telemetry: pings.map((ping) => ({
      ...ping,
      event_at: ping.timestamp,
      device: ping.user_agent.includes('Mobile') ? 'mobile' : 'desktop',
      browser: Object.entries(BROWSERS).find(([mark]) => ping.user_agent.includes(mark))?.[1],
    })),
    recent_login_audit: logins.map((login) => ({ ...login, user_id: login.account_id })),
  }
}

export function tenantRecord(backend: Backend, company: Company): AdminTenantRecord {
  const { id, name, slug, email, phone, timezone, currency, disabled, disabled_at, disabled_reason } = company
  const stats = statsOf(backend, company)
  return {
    ...{ id, name, slug, email, phone, timezone, currency, disabled_at, disabled_reason, stats },
    account_status: disabled ? 'disabled' : 'active',
    website: websiteOf(backend, company),
    payments_diag: paymentsOf(backend, company, stats),
    risk_telemetry: telemetryOf(backend, company),
  }
}

/**
 * A staff member who is not active makes the user archived, even if the account is disabled too.
 * An account without a staff member is judged by its own flag alone.
 */
function userStatus(account: Account, member: StaffMember | undefined) {
  if (member && !isActive(member)) return 'archived'
  return account.disabled ? 'disabled' : 'active'
}

/** Managers first. */
export function tenantUsers(backend: Backend, company: Company): TenantUserRecord[] {
  // Read once for all users and not cut to ten, so that somebody whose last visit lies far back is
  // still found.
  const [logins, pings] = [tracesOf(backend, company, 'login'), tracesOf(backend, company, 'ping')]
  return backend.store
    .table('accounts')
    .list(({ company_id }) => company_id === company.id)
    .sort((a, b) => Number(b.role === 'manager') - Number(a.role === 'manager'))
    .map((account) => {
      const { id, first_name, last_name, role, email, phone } = account
      const member = staffOfAccount(backend, account)
      // The traces are sorted newest first, so the first match is the user's latest.
      const isOwn = ({ account_id }: UserTrace) => account_id === id
      return {
        ...{ id, role, email, phone },
        full_name: `${first_name} ${last_name}`.trim(),
        status: userStatus(account, member),
        created_at: member?.hire_date,
        last_login: logins.find(isOwn),
        last_seen: pings.find(isOwn),
      }
    })
}
