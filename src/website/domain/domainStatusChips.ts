/*
 * Turns a domain status and a certificate state into the label and colour of a chip. Both tables
 * are indexed behind one key check, so a value they don't hold never reaches a lookup. What
 * happens then differs: statusChip falls back to the 'none' chip, while sslChip answers null and
 * the caller draws nothing.
 */
import type { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import type { StatusColor } from '@/core/ui/StatusChip'
import type { DomainStage } from './domainStatus'

type Texts = typeof domainSettingsTexts.english
type StatusLabels = Omit<Texts['status'], 'connected'>

/**
 * The Record over DomainStage makes a stage without a chip a type error. 'ssl_active' and
 * 'verified' share one label and colour.
 */
const domainStatusChips: Record<DomainStage, { text: keyof StatusLabels; color: StatusColor }> = {
  none: { text: 'none', color: 'default' },
  pending_dns: { text: 'pending', color: 'warning' },
  verified_dns: { text: 'verifiedDns', color: 'info' },
  provisioning_ssl: { text: 'provisioning', color: 'warning' },
  ssl_active: { text: 'verified', color: 'success' },
  ssl_failed: { text: 'sslFailed', color: 'error' },
  verified: { text: 'verified', color: 'success' },
}

const sslStatusChips = { pending: 'warning', active: 'success', error: 'error' } as const

/**
 * hasOwn passes over inherited names, so 'toString' is no key; null, undefined and the empty text
 * fail before it is asked.
 */
const isKeyOf = <Table extends object>(table: Table, key?: string | null): key is keyof Table & string =>
  Boolean(key && Object.hasOwn(table, key))

/** The card and the guide word their chips apart, so each brings its labels. */
export function statusChip(status: string, labels: StatusLabels) {
  const { text, color } = domainStatusChips[isKeyOf(domainStatusChips, status) ? status : 'none']
  return { label: labels[text], color }
}

/** None for a certificate state that has no chip. */
export const sslChip = (sslStatus: string | null | undefined, labels: Texts['ssl']) =>
  isKeyOf(sslStatusChips, sslStatus) ? { label: labels[sslStatus], color: sslStatusChips[sslStatus] } : null
