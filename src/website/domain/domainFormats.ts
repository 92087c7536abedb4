import { formatInZone, readTimestamp } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { normalizeHost } from '@/core/hosts/hosts'
import { currentLanguage } from '@/core/i18n/currentLanguage'
import type { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { fill } from '@/core/i18n/useTexts'
import { latinDigits } from '@/core/latinDigits'
import { parseUrl } from '@/core/parseUrl'

export const EXAMPLE_DOMAIN = 'example.com'
export const EXAMPLE_HOST = `www.${EXAMPLE_DOMAIN}`

/** The bare host name of what was typed. Without a scheme a path stays, and then fails the check for a host name. */
export function normalizeDomainInput(typed: string | null | undefined): string {
  const text = latinDigits(typed ?? '')
    .trim()
    .toLowerCase()
  const host = (/^https?:\/\//.test(text) && parseUrl(text)?.hostname) || text
  return normalizeHost(host.replace(/^www\./, ''))
}

/** An address without what does not tell two redirect targets apart. */
export function comparableUrl(address: string | null | undefined): string {
  const url = parseUrl(address ?? '')
  if (!url) return address?.trim() ?? ''
  return `${url.protocol}//${url.host}${url.pathname === '/' ? '' : url.pathname}`
}

export function toDateOrNull(value: Date | string | null | undefined): Date | null {
  if (!value) return null
  const date = readTimestamp(value) ?? new Date(value)
  return Number.isNaN(date.getTime()) ? null : date
}

const DAY_AND_TIME = { month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' } as const

export function formatDomainTimestamp(
  value: Date | string | null | undefined,
  whenEmpty: string,
  language = currentLanguage(),
): string {
  if (!value) return whenEmpty
  const date = toDateOrNull(value)
  return date ? formatInZone(date.toISOString(), resolveTimezone(), DAY_AND_TIME, language) : String(value)
}

/** "45s", "2m" or "2m 5s" in the language of the texts; empty when there is nothing to wait for. */
export function formatWait(texts: typeof domainSettingsTexts.english.waits, seconds?: number | null): string {
  const whole = Math.max(0, Math.floor(seconds ?? 0))
  const [minutes, rest] = [Math.floor(whole / 60), whole % 60]
  if (!whole) return ''
  return fill(minutes && rest ? texts.both : minutes ? texts.minutes : texts.seconds, { minutes, seconds: rest })
}
