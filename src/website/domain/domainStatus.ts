import type { DomainDiagnosis } from '../shared/domainDiagnosis'

type Text = string | null

export type DomainStage =
  'none' | 'pending_dns' | 'verified_dns' | 'provisioning_ssl' | 'ssl_active' | 'ssl_failed' | 'verified'

/** `host` is the record's name as the registrar should take it. */
export interface DnsRecord {
  host?: Text
  value?: Text
}

/** The value of the TXT record is the verification token. */
export interface DnsInstructions {
  TXT?: DnsRecord | null
  CNAME?: DnsRecord | null
}

/** The automatic connection through the registrar. */
export interface DomainConnectSession {
  state?: Text
  error?: Text
  created_at?: Text
  completed_at?: Text
}

/** Whether the bare domain redirects to the live host. */
interface RootRedirectCheck {
  ok?: boolean | null
  state?: Text
  status_code?: number | null
  expected_target?: Text
  observed_location?: Text
  error?: Text
  checked_at?: Text
  checked_scheme?: Text
}

/** Whether the CDN hands the live host to the edge worker. */
interface WorkerRouteCheck {
  state?: Text
  required_pattern?: Text
  worker_name?: Text
  error?: Text
  checked_at?: Text
  detection_mode?: Text
}

type Flat<Prefix extends string, Check> = { [Key in keyof Check as `${Prefix}_${Key & string}`]: Check[Key] }

/** What the back end reports about a tenant's domain. An answer carries any part of it; null empties a field. */
export interface DomainStatus
  extends DomainDiagnosis,
    Flat<'root_redirect', RootRedirectCheck>,
    Flat<'worker_route', WorkerRouteCheck> {
  domain?: Text
  custom_domain?: Text
  domain_last_checked_at?: Text
  /** A TXT record that the CDN asks for before it issues the certificate. */
  ownership_verification?: { name?: Text; value?: Text } | null
  registrar_hint?: Text
  notify_email_enabled?: boolean | null
  cname_target?: Text
  cname_matches?: boolean | null
  cname_warning?: Text
  next_retry_seconds?: number | null
  instructions?: DnsInstructions | null
  verificationToken?: Text
  domain_connect_session?: DomainConnectSession | null
  authorization_url?: Text
  requested_domain?: Text
  /** The former domain, which serves the website until the requested one can, and stays when that is removed. */
  serving_domain?: Text
  canonical_domain?: Text
  cloudflare_hostname_id?: Text
  connection_summary?: Text
  guidance?: { next_step?: Text; next_step_detail?: Text } | null
  domain_details?: { requested?: Text; canonical?: Text; verified_at?: Text; cloudflare_hostname_id?: Text } | null
  cloudflare?: { hostname_status?: Text; hostname_id?: Text; ssl_status?: Text; ssl_error?: Text } | null
  /** Whether the live host already leads to the tenant's site. */
  bootstrap?: { ok?: boolean | null; slug?: Text } | null
  root_redirect?: RootRedirectCheck | null
  worker_route?: WorkerRouteCheck | null
}

export interface ConnectStart extends DomainStatus {
  registrar?: Text
  redirect_url?: Text
  url?: Text
}

export interface Verification {
  verified?: boolean
  status?: Text
}
