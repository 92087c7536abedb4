/*
 * Declares, for each compared vendor, which shared texts its comparison shows and how many of
 * them. A vendor points to one of four focuses, which are ordered lists of text keys, and its
 * numbers cut those lists from the front. vendorComparison turns the result into tables, and
 * loadTexts fetches what is written for that vendor alone. Reordering a focus therefore changes
 * which entries survive the cut for every vendor that uses it.
 */
import type { compareTexts } from '@/core/i18n/resources/en/landing.compare'
import type { Section } from '@/core/i18n/section'
import type { VendorKey } from './comparedVendors'

/**
 * The key types below are derived from the English texts, so a focus that names a missing text
 * does not compile.
 */
export type CompareTexts = typeof compareTexts.english
export type Feature = keyof CompareTexts['features']
export type TableHeader = keyof CompareTexts['headers']

/** What is written for one vendor alone. */
export interface VendorTexts {
  /**
   * Stands in the competitor's column of the first overview row, the only cell of that table's
   * column written per vendor.
   */
  kind: string
  heroSubtitle: string
  intro: string[]
  /**
   * Paired by position with the recommendations of the outline, so both lists need the same length
   * and order.
   */
  scenarios: string[]
  testimonial?: { quote: string; role: string }
  conclusion: string
  /** Replaces the built-in framing of the vendor's alternatives page. */
  alternatives?: Partial<Record<'metaTitle' | 'metaDescription' | 'heroTitle' | 'heroSubtitle' | 'whySwitch', string>>
}

/** The shared texts in the order in which they matter to somebody who looks at one kind of product. */
interface Focus {
  /**
   * Rows of the overview table, after the row for the kind of product.
   */
  topics: (keyof CompareTexts['topics'])[]
  /**
   * One list feeds two tables: the summary takes the front and the feature grid goes on where the
   * summary stopped.
   */
  features: Feature[]
  differentiators: (keyof CompareTexts['differentiators'])[]
}

/**
 * Eleven topics, fifteen features and five differentiators; these are the upper limits for the
 * numbers of a vendor with this focus, plus one overview row for the kind.
 */
const booking: Focus = {
  topics: [
    'booking',
    'payments',
    'website',
    'marketing',
    'scheduling',
    'time',
    'payroll',
    'pricing',
    'accounting',
    'leave',
    'automation',
  ],
  features: [
    'groupBooking',
    'packages',
    'shop',
    'shifts',
    'clock',
    'payroll',
    'booking',
    'payments',
    'website',
    'campaigns',
    'swaps',
    'leave',
    'hiring',
    'journals',
    'zapier',
  ],
  differentiators: ['oneRecord', 'website', 'clients', 'selfService', 'approvedTime'],
}

/**
 * Ten topics, eleven features and six differentiators. The features quebec and localTaxes stand
 * third and fourth, so any table that takes at least four from the front shows both crosses.
 */
const payroll: Focus = {
  topics: [
    'payroll',
    'yearEnd',
    'time',
    'scheduling',
    'accounting',
    'booking',
    'leave',
    'pricing',
    'hiring',
    'automation',
  ],
  features: [
    'payroll',
    'forms',
    'quebec',
    'localTaxes',
    'shifts',
    'booking',
    'clock',
    'leave',
    'invoices',
    'journals',
    'website',
  ],
  differentiators: ['approvedTime', 'oneRecord', 'twoCountries', 'breaks', 'ledger', 'selfService'],
}

/**
 * Ten topics, eight features and five differentiators. A summary of six stops after invoices and
 * leaves out website and zapier.
 */
const accounting: Focus = {
  topics: [
    'accounting',
    'booking',
    'payments',
    'scheduling',
    'time',
    'leave',
    'payroll',
    'yearEnd',
    'automation',
    'pricing',
  ],
  features: ['journals', 'booking', 'shifts', 'clock', 'payroll', 'invoices', 'website', 'zapier'],
  differentiators: ['ledger', 'oneRecord', 'approvedTime', 'twoCountries', 'website'],
}

/**
 * Eight topics, fourteen features and seven differentiators, which allows at most nine overview
 * rows.
 */
const shifts: Focus = {
  topics: ['shiftPlanning', 'attendance', 'leave', 'payroll', 'booking', 'hiring', 'pricing', 'accounting'],
  features: [
    'shifts',
    'swaps',
    'clock',
    'leave',
    'training',
    'hiring',
    'payroll',
    'forms',
    'quebec',
    'journals',
    'booking',
    'website',
    'payments',
    'zapier',
  ],
  differentiators: ['oneRecord', 'breaks', 'approvedTime', 'selfService', 'twoCountries', 'ledger', 'website'],
}

/**
 * Shown whole wherever an outline names a safeguards header; no number cuts this list.
 */
export const safeguardFeatures: Feature[] = ['breakRules', 'missedBreaks', 'attestations', 'approvals', 'auditLog']

/**
 * The only features that get a cross in Korvanta's column. Every other feature gets a check mark
 * by default, so a feature that Korvanta does not offer must be entered here before a focus lists
 * it.
 */
export const featuresKorvantaLacks: ReadonlySet<Feature> = new Set(['quebec', 'localTaxes'])

/**
 * The header names the first column; the other two are always Korvanta and the competitor. A
 * number larger than what is left of the focus only yields a shorter table at run time, but the
 * test of the comparison fails on it.
 */
type TableOutline = [firstHeader: TableHeader, rows: number]
export type Recommendation = 'korvanta' | 'competitor' | 'both'

/** Which of the shared texts a comparison shows: the numbers take that many from the front of its focus. */
interface ComparisonOutline {
  /**
   * A dynamic import for each vendor, so a visitor downloads the texts of the vendor being viewed
   * and not those of all the others.
   */
  loadTexts: () => Promise<{ vendorTexts: Section<VendorTexts> }>
  focus: Focus
  /**
   * Counts the row for the kind of product too: 12 means that row and eleven topics.
   */
  overviewRows: number
  differentiators: number
  /**
   * Without it there is no summary table, and the feature grid starts at the first feature of the
   * focus.
   */
  summary?: TableOutline
  safeguards?: TableHeader
  /**
   * Its rows are counted from the end of the summary, not from the start of the focus.
   */
  featureGrid?: TableOutline
  hasContext?: boolean
  hasBridge?: boolean
  /**
   * Moves the vendor's own subtitle from below the heading to the front of the paragraphs.
   */
  subtitleInBody?: boolean
  /** The path of a document that holds the comparison. */
  document?: string
  /** One for each of the vendor's scenarios; two for Korvanta and one for the vendor when absent. */
  recommendations?: Recommendation[]
}

/**
 * The Record type demands an entry for every key in comparedVendors, so a new vendor does not
 * compile until it has an outline.
 */
export const comparisonOutlines: Record<VendorKey, ComparisonOutline> = {
  vagaro: {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.vagaro'),
    focus: booking,
    overviewRows: 12,
    differentiators: 5,
    summary: ['featureGroup', 6],
  },
  quickbooks: {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.quickbooks'),
    focus: accounting,
    overviewRows: 11,
    differentiators: 5,
    summary: ['featureGroup', 6],
  },
  gusto: {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.gusto'),
    focus: payroll,
    overviewRows: 9,
    differentiators: 6,
    summary: ['featureGroup', 6],
    hasContext: true,
  },
  adp: {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.adp'),
    focus: payroll,
    overviewRows: 9,
    differentiators: 6,
    summary: ['featureGroup', 6],
    hasContext: true,
  },
  'quickbooks-payroll': {
    // Six overview rows are the kind and the topics from payroll to accounting. Five of the six
    // differentiators are taken, which drops selfService.
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.quickbooks-payroll'),
    focus: payroll,
    overviewRows: 6,
    differentiators: 5,
    summary: ['aspect', 6],
    hasContext: true,
    document: '/resources/korvanta-vs-quickbooks-payroll.doc',
  },
  paychex: {
    // With no summary, the grid of 11 takes the whole payroll list.
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.paychex'),
    focus: payroll,
    overviewRows: 9,
    differentiators: 5,
    featureGrid: ['featureGroup', 11],
    hasContext: true,
    hasBridge: true,
    subtitleInBody: true,
    recommendations: ['korvanta', 'competitor', 'both'],
  },
  humi: {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.humi'),
    focus: payroll,
    overviewRows: 11,
    differentiators: 5,
    summary: ['featureGroup', 6],
  },
  'square-appointments': {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.square-appointments'),
    focus: booking,
    overviewRows: 12,
    differentiators: 5,
    summary: ['featureGroup', 6],
  },
  xero: {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.xero'),
    focus: accounting,
    overviewRows: 11,
    differentiators: 5,
    summary: ['featureGroup', 8],
    recommendations: ['korvanta', 'competitor', 'both'],
  },
  'hubspot-meetings': {
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.hubspot-meetings'),
    focus: booking,
    overviewRows: 9,
    differentiators: 4,
    summary: ['featureGroup', 6],
  },
  homebase: {
    // With no summary, the grid shows the first twelve of fourteen features and leaves out
    // payments and zapier. Four recommendations call for four scenarios in the vendor's texts.
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.homebase'),
    focus: shifts,
    overviewRows: 8,
    differentiators: 6,
    safeguards: 'hrSafeguards',
    featureGrid: ['feature', 12],
    recommendations: ['korvanta', 'korvanta', 'korvanta', 'competitor'],
  },
  'when-i-work': {
    // Neither summary nor featureGrid is set, so this comparison has no feature table at all.
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.when-i-work'),
    focus: shifts,
    overviewRows: 8,
    differentiators: 4,
  },
  'korvanta-vs-acuity-scheduling': {
    // Fifteen rows use up the booking list, so a feature grid added here would stay empty unless
    // the summary shrinks.
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.korvanta-vs-acuity-scheduling'),
    focus: booking,
    overviewRows: 11,
    differentiators: 5,
    summary: ['featureGroup', 15],
  },
  deputy: {
    // The two tables share the fourteen features: the summary takes ten, from shifts to journals,
    // and the grid the remaining four, from booking to zapier.
    loadTexts: () => import('@/core/i18n/resources/en/landing.compare.deputy'),
    focus: shifts,
    overviewRows: 9,
    differentiators: 7,
    summary: ['feature', 10],
    safeguards: 'breakSafeguards',
    featureGrid: ['feature', 4],
  },
}
