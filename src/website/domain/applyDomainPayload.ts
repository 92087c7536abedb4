/*
 * Merges a backend answer into the card's domain state. flatFields reads the top-level fields and
 * recordFields the nested records, both into the same state keys, and applyDomainPayload lays them
 * over the old state in that order. The readers keep undefined apart from null all the way,
 * because undefined must leave a known value alone while null may clear it. Neither the old state
 * nor the answer is changed.
 */
import { dnsResult, domainState } from '../shared/domainDiagnosis'
import { type CustomDomainState, defaultDomainState } from './customDomainState'
import { toDateOrNull } from './domainFormats'
import type { DomainStatus } from './domainStatus'

// Throughout, undefined means that the answer says nothing of a field, and null that the field is empty.
type Changes = Partial<CustomDomainState>

/** The first of a field's names that has a value. */
function firstOf<Value>(...values: (Value | null | undefined)[]) {
  // Without a usable value, null tells that at least one name was sent empty, and undefined that
  // none was sent: (undefined, '') gives null, (undefined, undefined) gives undefined.
  return values.find(Boolean) ?? (values.some((value) => value !== undefined) ? null : undefined)
}

/**
 * Lets undefined through untouched and gives the reader only what was sent, null included.
 * Otherwise each reader would turn a missing field into null and wipe what is known.
 */
const whenSent =
  <Sent, Read>(read: (value: Sent | null) => Read) =>
  (value: Sent | null | undefined) =>
    value === undefined ? undefined : read(value)

const text = whenSent((value: string | null) => value || null)
const time = whenSent<string, Date | null>(toDateOrNull)
/**
 * Anything but a real boolean counts as empty: the string 'true' gives null, while false stays
 * false.
 */
const flag = whenSent((value: unknown) => (typeof value === 'boolean' ? value : null))
const number = whenSent((value: unknown) => (typeof value === 'number' ? value : null))
/**
 * A record that lacks its name or its value is useless for setup and counts as empty.
 */
const ownershipRecord = whenSent((record: DomainStatus['ownership_verification']) =>
  record?.name && record.value ? { name: record.name, value: record.value } : null,
)

function flatFields(answer: DomainStatus, now: number): Changes {
  // The DNS result is consulted only if the answer has a dns part; otherwise the last known result
  // stays. A dns part without a verdict gives null.
  const dnsCheck = (record: 'txt' | 'cname') => whenSent(() => flag(dnsResult(answer, record) ?? null))(answer.dns)
  const nextRetrySeconds = number(answer.next_retry_seconds)
  const token = whenSent(() => answer.instructions?.TXT?.value || null)(answer.instructions)
  // An empty status becomes undefined, so the old one stays. A null domain becomes '' and a null
  // email setting false, since the state allows no null there. The answer's own token field, even
  // an empty one, goes before the TXT instruction. Retry seconds are rounded down: 10.7 puts
  // nextRetryAt 10000 ms after now, while 0 and null pass through as they are.
  return {
    status: domainState(answer) || undefined,
    domain: whenSent((domain: string | null) => domain ?? '')(firstOf(answer.domain, answer.custom_domain)),
    verifiedAt: time(firstOf(answer.verified_at, answer.domain_verified_at)),
    lastChecked: time(firstOf(answer.last_checked, answer.domain_last_checked_at, answer.checked_at)),
    sslStatus: answer.ssl_status,
    sslError: answer.ssl_error,
    ownershipVerification: ownershipRecord(answer.ownership_verification),
    registrarHint: answer.registrar_hint,
    notifyEmailEnabled: whenSent(Boolean)(answer.notify_email_enabled),
    cdnProvider: answer.cdn_provider,
    cnameTarget: answer.cname_target,
    cnameWarning: text(answer.cname_warning),
    dnsTxtOk: dnsCheck('txt'),
    dnsCnameOk: dnsCheck('cname'),
    instructions: answer.instructions,
    verificationToken: answer.verificationToken === undefined ? token : text(answer.verificationToken),
    nextRetrySeconds,
    nextRetryAt: nextRetrySeconds && now + Math.floor(nextRetrySeconds) * 1000,
    domainConnectSession: answer.domain_connect_session,
    connectAuthorizationUrl: text(answer.authorization_url),
    rootRedirectOk: flag(answer.root_redirect_ok),
    rootRedirectCheckedAt: time(answer.root_redirect_checked_at),
    rootRedirectStatusCode: number(answer.root_redirect_status_code),
    rootRedirectExpectedTarget: text(answer.root_redirect_expected_target),
    rootRedirectObservedLocation: text(answer.root_redirect_observed_location),
    rootRedirectError: text(answer.root_redirect_error),
    rootRedirectCheckedScheme: text(answer.root_redirect_checked_scheme),
    rootRedirectState: text(answer.root_redirect_state),
    workerRouteState: text(answer.worker_route_state),
    workerRouteRequiredPattern: text(answer.worker_route_required_pattern),
    workerRouteWorkerName: text(answer.worker_route_worker_name),
    workerRouteError: text(answer.worker_route_error),
    workerRouteCheckedAt: time(answer.worker_route_checked_at),
    workerRouteDetectionMode: text(answer.worker_route_detection_mode),
    requestedDomain: text(answer.requested_domain),
    servingDomain: text(answer.serving_domain),
    canonicalDomain: text(answer.canonical_domain),
    cloudflareHostnameId: text(answer.cloudflare_hostname_id),
    connectionSummary: text(answer.connection_summary),
    guidance: answer.guidance,
    domainDetails: answer.domain_details,
    cdnHostState: whenSent((cdn: DomainStatus['cloudflare']) => cdn?.hostname_status ?? null)(answer.cloudflare),
    bootstrapDetails: answer.bootstrap,
  }
}

/** What the answer's nested records say of the same things. */
function recordFields({ domain_details, cloudflare, root_redirect, worker_route }: DomainStatus) {
  // The keys match those of flatFields so that a spread can override them. Null is allowed for
  // each key here, even where the state forbids it, because the caller drops nulls before merging.
  return {
    domain: text(domain_details?.canonical),
    verifiedAt: time(domain_details?.verified_at),
    requestedDomain: text(domain_details?.requested),
    canonicalDomain: text(domain_details?.canonical),
    cloudflareHostnameId: firstOf(cloudflare?.hostname_id, domain_details?.cloudflare_hostname_id),
    rootRedirectOk: flag(root_redirect?.ok),
    rootRedirectCheckedAt: time(root_redirect?.checked_at),
    rootRedirectStatusCode: number(root_redirect?.status_code),
    rootRedirectExpectedTarget: text(root_redirect?.expected_target),
    rootRedirectObservedLocation: text(root_redirect?.observed_location),
    rootRedirectError: text(root_redirect?.error),
    rootRedirectCheckedScheme: text(root_redirect?.checked_scheme),
    rootRedirectState: text(root_redirect?.state),
    workerRouteState: text(worker_route?.state),
    workerRouteRequiredPattern: text(worker_route?.required_pattern),
    workerRouteWorkerName: text(worker_route?.worker_name),
    workerRouteError: text(worker_route?.error),
    workerRouteCheckedAt: time(worker_route?.checked_at),
    workerRouteDetectionMode: text(worker_route?.detection_mode),
  } satisfies { [Key in keyof Changes]: Changes[Key] | null }
}

/**
 * Compares values, not truthiness: dropping undefined and null from { a: false, b: null } leaves {
 * a: false }. A plain spread would write undefined over known values.
 */
const without = (fields: object, ...dropped: unknown[]): Changes =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => !dropped.includes(value)))

/** Lays an answer over the state. Its nested records win over its flat fields where they have a value. */
export function applyDomainPayload(
  state: CustomDomainState,
  answer: DomainStatus | '' | null,
  now = Date.now(),
): CustomDomainState {
  if (!answer) return state
  // A removed domain resets the whole state; merging would leave old records and times behind.
  if (domainState(answer) === 'none') return defaultDomainState
  const flat = flatFields(answer, now)
  // Kept apart from the other nested records because a null counts here: it clears an earlier
  // certificate error, even against a flat field.
  const certificate = { sslStatus: answer.cloudflare?.ssl_status, sslError: answer.cloudflare?.ssl_error }
  // Later spreads win. With root_redirect_ok true, a nested ok of false gives false, but a nested
  // null is dropped and true remains.
  const merged = {
    ...state,
    ...without(flat, undefined),
    ...without(recordFields(answer), undefined, null),
    ...without(certificate, undefined),
  }
  // An answer silent about the last check is stamped with the present time, once, as later merges
  // find that stamp. A check time sent as null stays null, since the backend did speak of it.
  const wasNeverChecked = flat.lastChecked === undefined && !merged.lastChecked && merged.status !== 'none'
  return wasNeverChecked ? { ...merged, lastChecked: new Date(now) } : merged
}
