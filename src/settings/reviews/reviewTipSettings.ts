/*
 * Converts the review and tip settings between the stored record, where a field may be missing or
 * null, and the form, where the tips are one text. Gaps are filled on the way in; on the way out
 * numbers are limited and emptied texts become null or a default. The check of typed tips and
 * their saving split the text with the same function, so they agree on what is a number. After a
 * save, part of the answer is laid back over the form.
 */
import { latinCommas } from '@/core/latinDigits'
import { withScheme } from '@/core/safety/links'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { clamp } from '../fields/withDefaults'

/** What happens after a service: the review request, tips, and the way to the outside review site. */
export interface ReviewTipSettings {
  enable_auto_review_emails: boolean
  review_delay_hours: number
  require_manager_approval: boolean
  include_tip_link: boolean
  include_tip_checkout: boolean
  review_auto_publish: boolean
  review_window_days: number
  tip_presets: number[]
  review_redirect_url: string | null
  google_review_cta_enabled: boolean
  google_review_page_cta_enabled: boolean
  google_review_cta_text: string
  email_subject_template: string | null
  email_body_template: string | null
}

export type StoredReviewTipSettings = { [Key in keyof ReviewTipSettings]?: ReviewTipSettings[Key] | null }
/**
 * The tips stay as typed, so that a half-written list such as "3, " can stand in the field.
 */
export type ReviewTipForm = Omit<ReviewTipSettings, 'tip_presets'> & { tip_presets: string }

export const DEFAULT_CTA_TEXT = 'Leave a Google review'
const LONGEST_WINDOW_DAYS = 90

/**
 * The switches differ in their defaults: include_tip_checkout and google_review_page_cta_enabled
 * are on unless false is stored, the others are off unless stored as on. An empty list of tips
 * gives "", as only a missing or null one falls back to "3,5,10".
 */
export function reviewTipFormOf(stored: StoredReviewTipSettings): ReviewTipForm {
  // A missing value gives NaN, which makes way for 14 below, whereas a stored 0 is finite and
  // stays.
  const windowDays = Number(stored.review_window_days)
  return {
    enable_auto_review_emails: Boolean(stored.enable_auto_review_emails),
    review_delay_hours: Number(stored.review_delay_hours ?? 24),
    require_manager_approval: Boolean(stored.require_manager_approval),
    include_tip_link: Boolean(stored.include_tip_link),
    include_tip_checkout: stored.include_tip_checkout !== false,
    review_auto_publish: Boolean(stored.review_auto_publish),
    review_window_days: Number.isFinite(windowDays) ? windowDays : 14,
    tip_presets: String(stored.tip_presets ?? '3,5,10'),
    review_redirect_url: stored.review_redirect_url ?? '',
    google_review_cta_enabled: Boolean(stored.google_review_cta_enabled),
    google_review_page_cta_enabled: stored.google_review_page_cta_enabled !== false,
    google_review_cta_text: stored.google_review_cta_text || DEFAULT_CTA_TEXT,
    email_subject_template: stored.email_subject_template ?? '',
    email_body_template: stored.email_body_template ?? '',
  }
}

/** The amounts of a text such as "3, 5, 10"; NaN for what is no number. */
const typedTips = (text: string) =>
  latinCommas(text)
    .split(',')
    .flatMap((piece) => parseNumber(piece) ?? [])

/** To the cent; what is no number is left out. */
const parseTipPresets = (text: string): number[] =>
  typedTips(text)
    .filter(Number.isFinite)
    .map((amount) => Math.max(0, Math.round(amount * 100) / 100))

/**
 * Empty pieces yield nothing at all, so "3, 5," and "" pass, while "$5" yields NaN and is
 * reported.
 */
export const hasMistypedTip = (text: string) => typedTips(text).some(Number.isNaN)

/**
 * Numbers are rounded down and then limited: 2.7 hours become 2, -1 becomes 0 and 120 days become
 * 90; the hours are given no upper limit. The spread comes first, so that the converted fields
 * replace the form's own.
 */
export const reviewTipBody = (form: ReviewTipForm): ReviewTipSettings => ({
  ...form,
  review_delay_hours: clamp(Math.floor(Number(form.review_delay_hours)), 0),
  review_window_days: clamp(Math.floor(Number(form.review_window_days)), 0, LONGEST_WINDOW_DAYS),
  tip_presets: parseTipPresets(form.tip_presets),
  review_redirect_url: withScheme(form.review_redirect_url?.trim() ?? '') || null,
  google_review_cta_text: (form.google_review_cta_text || DEFAULT_CTA_TEXT).trim(),
  email_subject_template: form.email_subject_template || null,
  email_body_template: form.email_body_template || null,
})

/**
 * The only fields that googleFieldsOf takes from an answer; the others stay as they were sent.
 */
const GOOGLE_FIELDS = [
  'review_redirect_url',
  'google_review_cta_enabled',
  'google_review_page_cta_enabled',
  'google_review_cta_text',
] as const

/** The back end may tidy the Google fields, so the form takes those back from a save's answer. */
export function googleFieldsOf(stored: StoredReviewTipSettings): Partial<ReviewTipForm> {
  const form = reviewTipFormOf(stored)
  // The form has a default for each absent field, so only names that the answer really holds are
  // taken. Without the filter, a field left out of it would replace the value just saved with its
  // default.
  return Object.fromEntries(GOOGLE_FIELDS.filter((name) => name in stored).map((name) => [name, form[name]]))
}
