/*
 * Describes the domain state that grows as answers are merged in, and the state of a company
 * without a domain. Status, domain and the email setting are always present; elsewhere undefined
 * means not yet told and null told to be empty.
 */
import type { DnsInstructions, DomainConnectSession, DomainStatus } from './domainStatus'

type Text = string | null
/**
 * Takes a nested record's type from the answer and leaves null as its only empty value.
 */
type Whole<Key extends keyof DomainStatus> = NonNullable<DomainStatus[Key]> | null

/** All that the answers so far have told of the domain. A field is absent until one names it. */
export interface CustomDomainState {
  status: string
  domain: string
  verifiedAt?: Date | null
  lastChecked?: Date | null
  sslStatus?: Text
  sslError?: Text
  ownershipVerification?: { name: string; value: string } | null
  registrarHint?: Text
  notifyEmailEnabled: boolean
  cdnProvider?: Text
  cnameTarget?: Text
  cnameWarning?: Text
  /**
   * True is found, false is not found, and null is no result; the last two must not be mixed up.
   */
  dnsTxtOk?: boolean | null
  dnsCnameOk?: boolean | null
  instructions?: DnsInstructions | null
  verificationToken?: Text
  nextRetrySeconds?: number | null
  /** When those seconds are over, in milliseconds by this browser's clock. */
  nextRetryAt?: number | null
  domainConnectSession?: DomainConnectSession | null
  connectAuthorizationUrl?: Text
  rootRedirectOk?: boolean | null
  rootRedirectCheckedAt?: Date | null
  rootRedirectStatusCode?: number | null
  rootRedirectExpectedTarget?: Text
  rootRedirectObservedLocation?: Text
  rootRedirectError?: Text
  rootRedirectCheckedScheme?: Text
  rootRedirectState?: Text
  workerRouteState?: Text
  workerRouteRequiredPattern?: Text
  workerRouteWorkerName?: Text
  workerRouteError?: Text
  workerRouteCheckedAt?: Date | null
  workerRouteDetectionMode?: Text
  requestedDomain?: Text
  servingDomain?: Text
  canonicalDomain?: Text
  cloudflareHostnameId?: Text
  connectionSummary?: Text
  guidance?: Whole<'guidance'>
  domainDetails?: Whole<'domain_details'>
  cdnHostState?: Text
  bootstrapDetails?: Whole<'bootstrap'>
}

/**
 * Handed out as this same object whenever an answer says 'none', so it must be replaced, not
 * mutated.
 */
export const defaultDomainState: CustomDomainState = { status: 'none', domain: '', notifyEmailEnabled: false }
