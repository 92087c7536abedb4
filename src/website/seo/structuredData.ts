import { isRecord } from '@/core/isRecord'
import type { SiteSeoSettings } from '@/public_site/shared/websiteSettings'
import {
  buildLocalBusinessJsonLd,
  defaultStructuredData,
  fitsForm,
  type LocalBusinessForm,
  localBusinessFormOf,
} from './localBusiness'

/** The site's structured data while it is edited: in the form, or as raw JSON. */
export interface StructuredDataValues {
  isEnabled: boolean
  isRaw: boolean
  rawText: string
  business: LocalBusinessForm
}

const structuredDataToText = (value: unknown): string =>
  typeof value === 'string' ? value : value ? JSON.stringify(value, null, 2) : ''

/** A text's value, or the parser's reason for refusing it. */
export function parseJson(text: string): { value?: unknown; problem?: string } {
  try {
    return { value: JSON.parse(text) }
  } catch (error) {
    return { problem: (error as SyntaxError).message }
  }
}

/** `suggested` fills the form of a site that has no record yet; a field that a record leaves empty was meant so. */
export function structuredDataValues(
  { structuredData, structuredDataEnabled }: SiteSeoSettings,
  suggested: Partial<LocalBusinessForm>,
): StructuredDataValues {
  const storedText = structuredDataToText(structuredData)
  const { value } = parseJson(storedText)
  return {
    isEnabled: Boolean(structuredDataEnabled),
    isRaw: storedText.trim() !== '' && !fitsForm(value),
    rawText: value && typeof value === 'object' ? structuredDataToText(value) : storedText,
    business: isRecord(value) ? localBusinessFormOf(value) : { ...defaultStructuredData, ...suggested },
  }
}

const generated = (business: LocalBusinessForm, siteUrl: string) =>
  buildLocalBusinessJsonLd({ ...business, url: business.url.trim() || siteUrl })

/** The raw field is never blank: it then shows what the form would write. */
export const filledRawText = (text: string, business: LocalBusinessForm, siteUrl: string) =>
  text.trim() ? text : structuredDataToText(generated(business, siteUrl))

export const rawTextProblem = ({ isEnabled, isRaw, rawText }: StructuredDataValues) =>
  isEnabled && isRaw && rawText.trim() ? parseJson(rawText).problem : undefined

/** For values that have passed `rawTextProblem`. */
export function savedStructuredData({ isEnabled, isRaw, rawText, business }: StructuredDataValues, siteUrl: string) {
  if (!isEnabled) return null
  return isRaw ? (parseJson(rawText).value ?? null) : generated(business, siteUrl)
}
