import { buildSettings } from '../settings'

export type HostKind = 'primary' | 'custom' | 'unknown'

export const primaryHost = buildSettings.primaryHost

/** A host name without port, brackets, blanks or trailing dot, in lower case. */
export function normalizeHost(host: string | null | undefined): string {
  const text = String(host ?? '')
    .trim()
    .replace(/\.$/, '')
    .toLowerCase()
  const bracketed = text.match(/^\[([^\]]*)\]/)
  return bracketed ? (bracketed[1] ?? '') : (text.split(':')[0] ?? '')
}

export function isValidHostname(host: string | null | undefined): boolean {
  const name = normalizeHost(host)
  return name.length <= 253 && /^[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?(\.[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?)*$/.test(name)
}

const LOCAL_HOSTS = ['localhost', '127.0.0.1', '0.0.0.0', '::1']

const isLocalHost = (host: string) => LOCAL_HOSTS.includes(host) || host.endsWith('.localhost')

/** Tells the platform's own hosts from a tenant's custom domain. */
export function classifyHost(host: string = globalThis.location?.host ?? '', primary: string = primaryHost): HostKind {
  const name = normalizeHost(host)
  const own = normalizeHost(primary)
  if (!name) return 'unknown'
  if (isLocalHost(name)) return 'primary'
  if (own && (name === own || name.endsWith(`.${own}`))) return 'primary'
  return 'custom'
}

/** A developer's machine: the back end then runs beside the page. */
export function isDevelopmentHost(): boolean {
  const name = globalThis.location?.hostname ?? ''
  return name === 'localhost' || name === '127.0.0.1' || name.endsWith('.local')
}

interface TenantSite {
  customDomain?: string | null
  slug?: string | null
  primaryHost?: string
  protocol?: string
  frontendBase?: string | null
}

/** The public address of a tenant's site: its own domain, else its slug on the platform. */
export function buildTenantSiteUrl({
  customDomain,
  slug,
  primaryHost: host = primaryHost,
  protocol = 'https',
  frontendBase,
}: TenantSite): string {
  const scheme = protocol.replace(/:$/, '') || 'https'
  if (customDomain && isValidHostname(customDomain)) return `${scheme}://${normalizeHost(customDomain)}`
  const path = String(slug ?? '')
    .trim()
    .replace(/^\/+|\/+$/g, '')
  const base = path && frontendBase ? siteBase(frontendBase, scheme) : ''
  const root = base || `${scheme}://${normalizeHost(host) || normalizeHost(primaryHost)}`
  return path ? `${root}/${path}` : root
}

function siteBase(address: string, scheme: string): string {
  try {
    const url = new URL(address.includes('://') ? address : `${scheme}://${address}`)
    return `${url.protocol}//${url.host}${url.pathname.replace(/\/+$/, '')}`
  } catch {
    return ''
  }
}
