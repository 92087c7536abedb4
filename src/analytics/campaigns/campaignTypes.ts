/*
 * Describes the campaigns as data: the parameters each one asks for, their starting values and the
 * columns its preview adds. Small builders made from `field` keep a shared parameter such as
 * coupon_code or limit the same wherever it appears. campaignTypes takes today as a string and
 * works out default expiries, the default month and the `sets` functions from it. Those functions
 * hold on to that day for as long as the result is used.
 */
import { period } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import type { campaignTexts } from '@/core/i18n/resources/en/campaigns'

/**
 * Taken from the English texts, so a `word` or `card` without an entry there fails to compile.
 */
export type CampaignTexts = typeof campaignTexts.english

export type CampaignKey =
  | 'broadcast'
  | 'winback'
  | 'skipped_rebook'
  | 'vip'
  | 'anniversary'
  | 'new_service'
  | 'no_show_recovery'
  | 'addon_upsell'

/**
 * name and word are separate because one parameter may need different labels: rebook_link is
 * worded rebookLink in the win-back campaign and landingLink in the one for no-shows.
 */
export interface CampaignFieldDef {
  /** The preview's query parameter. */
  name: string
  /** Names its label and its hint among the texts. */
  word: keyof CampaignTexts['fields']
  /**
   * An empty string means not filled in. Yes and no are the strings 'true' and 'false', which
   * match the keys of the select's options.
   */
  default: string | number
  type?: 'code' | 'number' | 'date' | 'service' | 'segment' | 'yesNo' | 'month'
  /**
   * Makes a text input multiline with at least this many rows.
   */
  rows?: number
  /** Other fields that an edit of this one sets. */
  sets?: (value: string | number) => Record<string, string>
}

export interface CampaignColumn {
  key: string
  word: keyof CampaignTexts['columns']
  numeric?: boolean
}

export interface CampaignType {
  key: CampaignKey
  card: keyof CampaignTexts['cards']
  fields: CampaignFieldDef[]
  /** After the client's id, name and address. */
  columns: CampaignColumn[]
}

type Word = CampaignFieldDef['word']

/**
 * Works in two steps: the first call fixes the type, the second makes the field.
 * field('number')('limit', 'limit', 50) gives a number field that starts at 50; without the last
 * argument it starts empty.
 */
const field =
  (type?: CampaignFieldDef['type']) =>
  (name: string, word: Word, initial: string | number = ''): CampaignFieldDef => ({
    name,
    word,
    default: initial,
    type,
  })
const [text, number, date, service, yesNo] = [field(), field('number'), field('date'), field('service'), field('yesNo')]

const limit = (initial: number) => number('limit', 'limit', initial)
/**
 * A start of 0 picks the other wording, for both label and hint.
 */
const discount = (initial: number) =>
  number('discount_percent', initial ? 'discountPercent' : 'discountPercentZero', initial)
const lookback = (days: number) => number('lookback_days', 'lookbackDays', days)
const couponOverride = field('code')('coupon_code', 'couponOverride')
/**
 * Prefix and override come as a pair to be spread into a list of fields. With the prefix WINBACK
 * and a discount of 15, the preview suggests WINBACK15.
 */
const coupon = (prefix: string) => [field('code')('coupon_prefix', 'couponPrefix', prefix), couponOverride]
const optionalExpiry = date('expires', 'expiresOptional')
/**
 * Sets the same parameter as optionalExpiry, but starts with a date and has another wording.
 */
const expiry = (initial: string) => date('expires', 'expiresOverride', initial)
const couponColumn: CampaignColumn = { key: 'suggested_coupon', word: 'coupon' }
const SERVICES_PAGE = '?page=services-classic'

/**
 * "2026-03-18" gives "03" and so 3: months count from 1 here, as in the month field's options.
 */
const monthOf = (day: string) => Number(day.slice(5, 7))

/** The eight campaigns, with the defaults of a day. What clients read is in English, as on the company's site. */
export const campaignTypes = (today: string): CampaignType[] => [
  {
    key: 'broadcast',
    card: 'broadcast',
    fields: [
      text('subject', 'subject', 'Update from our team'),
      text('heading', 'heading', 'A quick note from the studio'),
      { ...text('intro', 'intro', "We're sharing an update with our clients."), rows: 3 },
      { ...text('subtext', 'subtext', 'Thanks for being part of our community.'), rows: 2 },
      text('cta_text', 'ctaText', 'View details'),
      text('cta_url', 'ctaUrl', SERVICES_PAGE),
      couponOverride,
      optionalExpiry,
      field('segment')('segment', 'segment', 'all'),
      number('since_days', 'sinceDays'),
      number('limit', 'limit'),
    ],
    columns: [{ key: 'subject', word: 'subject' }],
  },
  {
    key: 'winback',
    card: 'winback',
    fields: [
      number('overdue_multiplier', 'overdueMultiplier', 1.5),
      discount(15),
      {
        ...number('valid_days', 'validDays', 7),
        // Counts from today: 10 days on 18 March set the expiry to 28 March. Empty, zero or
        // negative input returns no change, so the expiry that is there stays.
        sets: (days): Record<string, string> => (Number(days) > 0 ? { expires: addDays(today, Number(days)) } : {}),
      },
      expiry(addDays(today, 7)),
      limit(50),
      ...coupon('WINBACK'),
      text('rebook_link', 'rebookLink', '/book'),
    ],
    columns: [
      { key: 'days_since_last', word: 'daysSince', numeric: true },
      { key: 'expected_gap_days', word: 'expectedGap', numeric: true },
      { key: 'overdue_ratio', word: 'overdueRatio', numeric: true },
      couponColumn,
      { key: 'suggested_expiry', word: 'expiry' },
    ],
  },
  {
    key: 'skipped_rebook',
    card: 'skippedRebook',
    fields: [lookback(3), discount(0), ...coupon('REBOOK'), optionalExpiry, text('deep_link', 'deepLink', '/rebook')],
    columns: [{ key: 'last_service_date', word: 'lastService' }, couponColumn],
  },
  {
    key: 'vip',
    card: 'vip',
    fields: [
      number('vip_pct', 'vipPct', 10),
      limit(50),
      discount(20),
      ...coupon('VIP'),
      text('vip_link', 'vipLink', '/vip'),
      expiry(addDays(today, 14)),
    ],
    columns: [{ key: 'ltv', word: 'ltv', numeric: true }, couponColumn],
  },
  {
    key: 'anniversary',
    card: 'anniversary',
    fields: [
      {
        ...field('month')('month', 'month', String(monthOf(today))),
        // Moves the expiry to the last day of the month in which the offer should run.
        sets(month) {
          // Months from now until the chosen one, wrapped round the end of the year; adding 12
          // keeps the remainder from being negative. In March, April gives 1 and February 11.
          // September gives exactly 6 and still counts as ahead, while October's 7 is treated as
          // past and gets the end of the current month.
          const ahead = (Number(month) - monthOf(today) + 12) % 12
          // Who chooses a month that has just passed makes up for it now.
          return { expires: period('month', ahead > 6 ? 0 : ahead)(today).to }
        },
      },
      limit(50),
      ...coupon('ANNIV'),
      text('anniv_link', 'annivLink', '/book'),
      expiry(period('month')(today).to),
      yesNo('require_email', 'requireEmail', 'true'),
    ],
    columns: [{ key: 'first_visit', word: 'firstVisit' }, couponColumn],
  },
  {
    key: 'new_service',
    card: 'newService',
    fields: [
      service('service_id', 'serviceId'),
      number('lookback_months', 'lookbackMonths', 12),
      discount(0),
      ...coupon('NEW'),
      text('launch_link', 'launchLink', SERVICES_PAGE),
      optionalExpiry,
      limit(200),
    ],
    columns: [couponColumn],
  },
  {
    key: 'no_show_recovery',
    card: 'noShow',
    fields: [
      lookback(30),
      yesNo('require_no_future', 'requireNoFuture', 'true'),
      yesNo('require_fee', 'requireFee', 'false'),
      discount(0),
      ...coupon('RECOVER'),
      text('rebook_link', 'landingLink', '/'),
      optionalExpiry,
      limit(200),
    ],
    columns: [couponColumn],
  },
  {
    key: 'addon_upsell',
    card: 'addonUpsell',
    fields: [
      service('base_service_id', 'baseServiceId'),
      text('addon_name', 'addonName'),
      lookback(45),
      discount(10),
      ...coupon('ADDON'),
      text('deep_link', 'deepLink', SERVICES_PAGE),
      optionalExpiry,
      limit(200),
    ],
    columns: [couponColumn],
  },
]
