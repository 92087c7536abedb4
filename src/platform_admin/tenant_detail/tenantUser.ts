/*
 * Derives what the console says about one user of a tenant: whether the account is active, how
 * long ago the user was seen, which risk hints apply, and the lines of detail text. Ages go
 * through secondsSince, which both the "ago" text and the stale hint use. The sign-in place is
 * likewise worked out once, in signInPlace, for the detail lines and the location hint.
 */
import { readTimestamp } from '@/core/dates/formatInZone'
import { NO_VALUE } from '@/core/format'
import { formatPlace, formatTenantTime, type Place, type Text, textOrDash } from './tenantRecord'

interface Sighting extends Place {
  timestamp?: Text
  source?: Text
  ip_masked?: Text
}

export interface TenantUserRecord {
  id: number
  full_name?: Text
  role?: Text
  email?: Text
  status?: Text
  phone?: Text
  created_at?: Text
  archived_at?: Text
  last_login?: (Sighting & { outcome?: Text; user_agent?: Text }) | null
  /** The profile's own note of the latest sign-in. */
  last_login_at?: Text
  last_risk_geo?: (Place & { at?: Text }) | null
  last_seen?: (Sighting & { page?: Text }) | null
}

const DAY_SECONDS = 86_400
const STALE_AFTER_DAYS = 7
/**
 * Must run from the largest unit to the smallest, because formatSeenAgo takes the first one that
 * fits.
 */
const AGE_UNITS = [
  { unit: 'd', seconds: DAY_SECONDS },
  { unit: 'h', seconds: 3600 },
  { unit: 'm', seconds: 60 },
]

/**
 * An archive date overrides the status. A user with neither a status nor an archive date is
 * neither active nor archived, so the two checks are not opposites.
 */
export const isActiveUser = ({ status, archived_at }: TenantUserRecord) =>
  status?.toLowerCase() === 'active' && !archived_at

export const isArchivedUser = ({ status, archived_at }: TenantUserRecord) =>
  status?.toLowerCase() === 'archived' || Boolean(archived_at)

export const userLabel = ({ id, full_name }: TenantUserRecord) => full_name || `User #${id}`

function secondsSince(timestamp: Text | undefined, now: number): number | null {
  const moment = readTimestamp(timestamp)
  // An unreadable or missing timestamp gives null, kept apart from an age of 0. A moment ahead of
  // the clock is raised to 0, so no negative age comes out.
  return moment && Math.max(0, Math.floor((now - moment.getTime()) / 1000))
}

/** "59s ago", "1h ago": in the largest unit that is full. */
export function formatSeenAgo(timestamp: Text | undefined, now = Date.now()): string {
  const age = secondsSince(timestamp, now)
  if (age === null) return NO_VALUE
  // Below 60 seconds no unit fits, and the defaults make it seconds. An age of 5400 skips days,
  // fits hours and gives floor(5400 / 3600), so "1h ago".
  const { unit = 's', seconds = 1 } = AGE_UNITS.find((step) => age >= step.seconds) ?? {}
  return `${Math.floor(age / seconds)}${unit} ago`
}

/**
 * Each part falls back separately from the sign-in record to the risk check's place, so a record
 * with only a country can still gain a city.
 */
const signInPlace = ({ last_login, last_risk_geo }: TenantUserRecord): Place => ({
  country: last_login?.country || last_risk_geo?.country,
  region: last_login?.region || last_risk_geo?.region,
  city: last_login?.city || last_risk_geo?.city,
})

export function userRiskHints(user: TenantUserRecord, now = Date.now()): string[] {
  // A user without a readable last sighting counts as 0 days and gets no stale hint. Whole days
  // are compared, so the hint begins at 8 full days.
  const days = Math.floor((secondsSince(user.last_seen?.timestamp, now) ?? 0) / DAY_SECONDS)
  const seenIn = user.last_seen?.country?.toUpperCase()
  // The location hint needs both countries: an unknown one is no evidence of a change.
  const signedInFrom = signInPlace(user).country?.toUpperCase()
  return [
    ...(days > STALE_AFTER_DAYS ? [`stale user (${days}d)`] : []),
    ...(seenIn && signedInFrom && seenIn !== signedInFrom ? ['location change hint'] : []),
  ]
}

/** All that is known of a user's sign-ins and activity, line by line. */
export function userDetails(user: TenantUserRecord): string[] {
  const { last_login: login, last_seen: seen, last_login_at } = user
  // Where the sign-in record names no source but the profile has a sign-in time, that profile
  // field is named as the source.
  const loginSource = login?.source || (last_login_at && 'profile_last_login_at')
  // Each inner array becomes one line, its parts joined by a bullet. Five lines are present
  // whatever is known, with dashes in the gaps; the User-Agent line is added only when there is
  // one.
  const lines = [
    [
      `Last login: ${formatTenantTime(login?.timestamp || last_login_at)}`,
      `Outcome: ${textOrDash(login?.outcome)}`,
      `Source: ${textOrDash(loginSource)}`,
      `IP: ${textOrDash(login?.ip_masked)}`,
    ],
    [`Geo: ${formatPlace(signInPlace(user))}`, `Seen: ${formatTenantTime(login?.timestamp || user.last_risk_geo?.at)}`],
    [
      `Last seen: ${formatTenantTime(seen?.timestamp)} (${formatSeenAgo(seen?.timestamp)})`,
      `Source: ${textOrDash(seen?.source)}`,
      `Page: ${textOrDash(seen?.page)}`,
      `IP: ${textOrDash(seen?.ip_masked)}`,
    ],
    [`Last seen geo: ${formatPlace(seen)}`],
    [
      `Phone: ${textOrDash(user.phone)}`,
      `Created: ${formatTenantTime(user.created_at)}`,
      `Archived: ${formatTenantTime(user.archived_at)}`,
    ],
    ...(login?.user_agent ? [[`User-Agent: ${login.user_agent}`]] : []),
  ]
  return lines.map((parts) => parts.join(' • '))
}
