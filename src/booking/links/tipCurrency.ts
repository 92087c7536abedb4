import { normalizeCurrencyCode, resolveCompanyCurrency } from '@/core/money/currency'
import type { VisitRecord } from './visitLinkApi'

/** The currency in which a visit is tipped; only the company's own is remembered for the screens that follow. */
export function tipCurrency({ appointment, currency, company }: VisitRecord): string {
  const ofCompany = resolveCompanyCurrency(company)
  const named = [appointment?.stripe_currency, appointment?.currency, currency].map(normalizeCurrencyCode)
  return named.find(Boolean) ?? ofCompany
}

/** Whether the page is drawn for search engines, which need no card form and would count as visitors of the provider. */
export const isPrerendered = (): boolean =>
  '__PRERENDER_INJECTED' in window || /HeadlessChrome|prerender/i.test(navigator.userAgent)
