import { escapeHtml } from '../core/html'
import type { TenantSettings } from './data'

/** What a template's placeholders stand for. */
type Placeholders = Record<'client_first' | 'service_name' | 'date_local' | 'review_link' | 'tip_link', string>

interface Visit {
  placeholders: Placeholders
  currency: string
  /** The mail of a tenant that has written none of its own. */
  standard: { subject: string; text: string }
}

/** The mail that asks for a review, as the tenant has set it. */
export function reviewMail(settings: TenantSettings['reviews'], { placeholders, currency, standard }: Visit) {
  const { include_tip_link, tip_presets, email_subject_template: subject, email_body_template: body } = settings
  const values: Record<string, string> = { ...placeholders, ...(!include_tip_link && { tip_link: '' }) }
  const fill = (template: string, encode: (value: string) => string) =>
    template.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
      Object.hasOwn(values, name) ? encode(values[name] ?? '') : placeholder,
    )

  const amounts = tip_presets.map((amount) => amount.toLocaleString('en', { style: 'currency', currency }))
  const suggestion = include_tip_link && amounts.length ? `\n\nSuggested tips: ${amounts.join(', ')}` : ''
  return {
    subject: subject ? fill(subject, String) : standard.subject,
    text: body ? fill(body, escapeHtml) : `${standard.text}${suggestion}`,
    links: [
      { label: 'Leave a review', href: placeholders.review_link },
      ...(include_tip_link ? [{ label: 'Leave a tip', href: placeholders.tip_link }] : []),
    ],
  }
}
