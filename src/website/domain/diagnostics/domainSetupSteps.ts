/*
 * Turns the state and verdicts of a domain into the ordered steps of its setup. A step takes its
 * state from named conditions through `stateOf`, where done outranks error and error outranks
 * warning. The steps for DNS, hostname and SSL then pass through `check`, which lets a confirmed
 * live host overrule them.
 */
import { NO_VALUE } from '@/core/format'
import type { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import type { DomainReportTexts } from '@/core/i18n/resources/en/management.website.domain'
import { fill } from '@/core/i18n/useTexts'
import type { CustomDomainState } from '../customDomainState'
import { stateWord } from '../reportedWords'
import type { DomainVerdicts } from './domainVerdicts'

type StepState = 'done' | 'warning' | 'error' | 'pending'

/**
 * `key` also serves as the React key of the list item, so it must stay unique among the steps.
 */
interface SetupStep {
  key: string
  title: string
  state: StepState
  detail: string
  /** Recommended, but no condition of going live. */
  advisory?: boolean
}

/**
 * `SetupProgress` passes its whole card as this argument, so these names have to match those of
 * the card.
 */
interface Setup {
  state: CustomDomainState
  verdicts: DomainVerdicts
  texts: typeof domainSettingsTexts.english
  report: DomainReportTexts
  companySlug: string
}

/**
 * A state added to `StepState` needs a colour here as well, since the dot and the chip look theirs
 * up by state.
 */
export const domainStepChipColor = { done: 'success', warning: 'warning', error: 'error', pending: 'default' } as const

/** The first state whose condition holds. */
const stateOf = (conditions: Partial<Record<StepState, unknown>>): StepState =>
  (['done', 'error', 'warning'] as const).find((state) => conditions[state]) ?? 'pending'

/** The seven steps of a setup. */
export function domainSetupSteps({ state, verdicts, texts, report, companySlug }: Setup): SetupStep[] {
  // `domainOnRecord` leaves out a name that was merely typed, so typing alone does not complete
  // the first step.
  const { domainOnRecord, isReachable, workerRoute, rootRedirect } = verdicts
  const { dnsTxtOk, dnsCnameOk, cdnHostState, sslStatus } = state
  const { progress, bootstrap } = texts
  const { saved, dns, hostname, ssl } = progress

  // False and null both read as missing, so a record that was not checked looks like one that was
  // not found.
  const found = (isFound: unknown) => (isFound ? dns.detected : dns.missing)
  // An empty status reads as not started; another goes through `stateWord`.
  const statusLine = (status?: string | null) =>
    fill(progress.status, { status: status ? stateWord(status, report) : progress.notStarted })

  /** A confirmed live host outweighs the single checks, which may lag behind it. */
  const check = (isPassed: unknown, staleDetail: string, step: SetupStep): SetupStep =>
    verdicts.isLiveConfirmed && !isPassed ? { ...step, state: 'done', detail: staleDetail } : step

  // With `sslStatus` 'error' and no live confirmation, the SSL step is an error and shows
  // `sslError`. Once `isLiveConfirmed` holds, `check` makes the same step done and replaces the
  // detail with `ssl.stale`. The DNS step is done with one record, but `check` asks for both: on a
  // confirmed host with one record the state stays done and just the detail changes.
  return [
    {
      key: 'saved',
      title: saved.title,
      state: stateOf({ done: domainOnRecord }),
      detail: domainOnRecord ? fill(saved.done, { domain: domainOnRecord }) : saved.pending,
    },
    check(dnsTxtOk && dnsCnameOk, dns.stale, {
      key: 'dns',
      title: dns.title,
      state: stateOf({ done: dnsTxtOk || dnsCnameOk, warning: domainOnRecord }),
      detail: fill(dns.records, { txt: found(dnsTxtOk), cname: found(dnsCnameOk) }),
    }),
    check(cdnHostState === 'active', hostname.stale, {
      key: 'hostname',
      title: hostname.title,
      state: stateOf({ done: cdnHostState === 'active', error: cdnHostState === 'error' }),
      detail: statusLine(cdnHostState),
    }),
    check(sslStatus === 'active', ssl.stale, {
      key: 'ssl',
      title: ssl.title,
      state: stateOf({ done: sslStatus === 'active', error: sslStatus === 'error' }),
      detail: sslStatus === 'error' ? state.sslError || ssl.error : statusLine(sslStatus),
    }),
    {
      key: 'bootstrap',
      title: bootstrap.title,
      state: stateOf({ done: isReachable, warning: state.verifiedAt }),
      detail: isReachable
        ? fill(bootstrap.resolved, { slug: state.bootstrapDetails?.slug || companySlug || NO_VALUE })
        : bootstrap.pending,
    },
    {
      key: 'worker_route',
      title: texts.workerRoute.title,
      state: stateOf({ done: workerRoute.state === 'detected', warning: workerRoute.state === 'missing' }),
      detail: fill(texts.workerRoute.required, verdicts.route),
      advisory: true,
    },
    {
      key: 'root',
      title: texts.rootRedirect.title,
      state: stateOf({ done: rootRedirect.state === 'detected', warning: rootRedirect.state === 'wrong_target' }),
      detail: fill(progress.root, { target: verdicts.rootTarget || NO_VALUE }),
      advisory: true,
    },
  ]
}
