/*
 * Derives from the raw state of a domain the conclusions that the cards share, such as its live
 * host, whether it is confirmed and whether an SSL retry is offered. For the root redirect and the
 * edge route, a state named by the back end goes before one inferred from the findings, and a
 * table gives its severity.
 */
import { normalizeHost } from '@/core/hosts/hosts'
import { isVerifiedState } from '../../shared/domainDiagnosis'
import type { CustomDomainState } from '../customDomainState'
import { comparableUrl, EXAMPLE_HOST, normalizeDomainInput } from '../domainFormats'

/**
 * The keys double as the list of accepted names: `verdict` passes over a name that has no entry
 * here and uses the inferred state.
 */
const ROOT_REDIRECT_SEVERITY = {
  detected: 'success',
  wrong_target: 'warning',
  could_not_check: 'info',
  missing: 'info',
} as const

const WORKER_ROUTE_SEVERITY = {
  detected: 'success',
  missing: 'warning',
  could_not_check: 'info',
  manual_required: 'info',
} as const

/** The state that the back end names, if it is one of the table's; else the one that follows from its findings. */
function verdict<State extends string, Severity>(
  severities: Record<State, Severity>,
  named: string | null | undefined,
  inferred: NoInfer<State>,
) {
  // `Object.hasOwn` keeps inherited names such as 'toString' from passing as states.
  const state = named && Object.hasOwn(severities, named) ? (named as State) : inferred
  return { state, severity: severities[state] }
}

function inferRootRedirect(domain: CustomDomainState) {
  const { rootRedirectObservedLocation: observed, rootRedirectExpectedTarget: expected } = domain
  if (domain.rootRedirectOk || (observed && comparableUrl(observed) === comparableUrl(expected))) return 'detected'
  if (observed) return 'wrong_target'
  return domain.rootRedirectError ? 'could_not_check' : 'missing'
}

const rootRedirectMeta = (domain: CustomDomainState) =>
  verdict(ROOT_REDIRECT_SEVERITY, domain.rootRedirectState, inferRootRedirect(domain))

/**
 * Detected and missing are never inferred here; they have to be named by the back end.
 */
const workerRouteMeta = (domain: CustomDomainState) =>
  verdict(
    WORKER_ROUTE_SEVERITY,
    domain.workerRouteState,
    domain.workerRouteError ? 'could_not_check' : 'manual_required',
  )

/** Where the connection of a domain stands. `typed` names the domain until the back end does. */
export function domainVerdicts(state: CustomDomainState, typed = '') {
  const { requestedDomain: requested, verifiedAt, sslStatus } = state
  const liveHost = state.canonicalDomain || normalizeHost(state.domain)
  const isReachable = state.bootstrapDetails?.ok === true
  // Without the summary 'connected', it takes both a verification time and an ok bootstrap.
  const isLiveConfirmed = state.connectionSummary === 'connected' || (Boolean(verifiedAt) && isReachable)
  // One sign of failure is enough, but the retry also requires Cloudflare as provider, a domain
  // and a verification time.
  const hasSslFailed = sslStatus === 'error' || state.status === 'ssl_failed' || Boolean(state.sslError)

  return {
    domainOnRecord: normalizeDomainInput(requested || state.domain),
    requestedDomain: normalizeDomainInput(requested || typed || state.domain),
    liveHost,
    isReachable,
    isLiveConfirmed,
    isVerified: isLiveConfirmed || Boolean(verifiedAt) || isVerifiedState(state.status),
    isSslRetryOffered: state.cdnProvider === 'cloudflare' && Boolean(state.domain && verifiedAt) && hasSslFailed,
    route: {
      pattern: state.workerRouteRequiredPattern || `${liveHost || EXAMPLE_HOST}/*`,
      worker: state.workerRouteWorkerName || 'korvanta-edge-router',
    },
    /** Empty while there is no host. */
    rootTarget: state.rootRedirectExpectedTarget || (liveHost && `https://${liveHost}`),
    rootRedirect: rootRedirectMeta(state),
    workerRoute: workerRouteMeta(state),
  }
}

export type DomainVerdicts = ReturnType<typeof domainVerdicts>
