/*
 * Gathers the facts about a domain in two forms: `supportSummary` gives one text to copy,
 * `advancedFacts` a list of labels and values. Both fill gaps through `orDash` and take SSL and
 * times from the same helpers. States go in as the raw words of the back end, without translation.
 */
import { NO_VALUE } from '@/core/format'
import type { CustomDomainState } from '../customDomainState'
import { formatDomainTimestamp } from '../domainFormats'
import type { DomainVerdicts } from './domainVerdicts'

// These lines are for the platform's support, and so in English in every language.
type Line = [label: string, value: string | null | undefined]

/**
 * Null, undefined and '' become NO_VALUE, so a missing fact keeps its line and its place.
 */
const orDash = (lines: Line[]) => lines.map(([label, value]) => ({ label, value: value || NO_VALUE }))

/**
 * Fixes the language alone; the time zone is still resolved by `formatDomainTimestamp`.
 */
const timeText = (value: Date | null | undefined, whenEmpty: string) => formatDomainTimestamp(value, whenEmpty, 'en')

/** Where the CDN has no host to certify, the live website says enough. */
const sslText = ({ sslStatus, cdnHostState }: CustomDomainState, { isLiveConfirmed }: DomainVerdicts) =>
  sslStatus || (isLiveConfirmed && cdnHostState === 'not_required' ? 'runtime confirmed' : null)

/**
 * With no `sslStatus`, a host state of 'not_required' and a confirmed live host, the SSL line
 * reads 'SSL status: runtime confirmed'. Without that confirmation it ends in NO_VALUE.
 */
export function supportSummary(state: CustomDomainState, verdicts: DomainVerdicts): string {
  const lines = orDash([
    ['Requested domain', verdicts.requestedDomain],
    ['Canonical domain', verdicts.liveHost],
    ['Verified at', timeText(state.verifiedAt, 'Not yet')],
    ['Cloudflare hostname', state.cdnHostState],
    ['SSL status', sslText(state, verdicts)],
    ['Bootstrap', verdicts.isReachable ? 'ok' : 'not_ok'],
    ['Bootstrap slug', state.bootstrapDetails?.slug],
    ['Worker route', state.workerRouteState],
    ['Worker route pattern', verdicts.route.pattern],
    ['Worker name', verdicts.route.worker],
    ['Root redirect', state.rootRedirectState],
    ['Next step', state.guidance?.next_step],
    ['Next step detail', state.guidance?.next_step_detail],
  ])
  // The colon is added here, so the labels above go without one.
  return lines.map(({ label, value }) => `${label}: ${value}`).join('\n')
}

/**
 * The labels carry their own colon, as these pairs are returned unjoined.
 */
export function advancedFacts(state: CustomDomainState, verdicts: DomainVerdicts) {
  const detail = state.guidance?.next_step_detail
  const facts = orDash([
    ['Requested domain:', verdicts.requestedDomain],
    ['Canonical domain:', verdicts.liveHost],
    ['Verified at:', timeText(state.verifiedAt, NO_VALUE)],
    ['Cloudflare hostname ID:', state.cloudflareHostnameId],
    ['SSL status:', sslText(state, verdicts)],
    ['Bootstrap:', verdicts.isReachable ? 'ok' : 'not_ok'],
    ['Bootstrap slug:', state.bootstrapDetails?.slug],
    ['Worker route state:', state.workerRouteState],
    ['Worker route pattern:', verdicts.route.pattern],
    ['Worker name:', verdicts.route.worker],
    ['Worker route checked:', timeText(state.workerRouteCheckedAt, NO_VALUE)],
    ['Root redirect state:', state.rootRedirectState],
    ['Root redirect checked:', timeText(state.rootRedirectCheckedAt, NO_VALUE)],
    ['Next step:', state.guidance?.next_step],
  ])
  // The detail is added after `orDash`, so a missing one leaves no line at all, whereas the
  // summary shows NO_VALUE for it.
  return detail ? [...facts, { label: 'Next step detail:', value: detail }] : facts
}
