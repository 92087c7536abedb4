/*
 * Assembles the data of a comparison from an outline, the shared texts and the vendor's own texts.
 * It is a plain function without hooks, so the page and the tests call it alike. The outline's
 * numbers cut the lists of the focus, two small builders turn the pieces into tables, and parts
 * that the outline does not ask for come out undefined.
 */
import { fill } from '@/core/i18n/useTexts'
import type { ComparedVendor } from './comparedVendors'
import {
  type CompareTexts,
  comparisonOutlines,
  type Feature,
  featuresKorvantaLacks,
  type Recommendation,
  safeguardFeatures,
  type TableHeader,
  type VendorTexts,
} from './comparisonOutlines'

export const CHECK = '✔'
export const CROSS = '✖'

export type ComparisonCell = string | string[]

export interface ComparisonRow {
  label: string
  korvanta: ComparisonCell
  competitor: ComparisonCell
}

export interface ComparisonTableData {
  headers: string[]
  rows: ComparisonRow[]
}

/**
 * Fits vendors with three scenarios; any other number needs recommendations in the outline,
 * because the fit matrix gets one row per recommendation.
 */
const USUAL_RECOMMENDATIONS: Recommendation[] = ['korvanta', 'korvanta', 'competitor']

/** The body of one comparison, put together from what all of them share and what is written for the vendor. */
export function vendorComparison({ key, competitor }: ComparedVendor, shared: CompareTexts, own: VendorTexts) {
  const outline = comparisonOutlines[key]
  const { focus, summary, safeguards, featureGrid, recommendations = USUAL_RECOMMENDATIONS } = outline
  // Puts the competitor's name into a shared text.
  const named = (text: string) => fill(text, { competitor })
  const prose = ({ title, paragraphs }: CompareTexts['contextBlock']) => ({ title, paragraphs: paragraphs.map(named) })

  const table = (header: TableHeader, rows: ComparisonRow[]): ComparisonTableData => ({
    headers: [shared.headers[header], 'Korvanta', competitor],
    rows,
  })
  // The competitor's cell is the same text in each row, so these tables never state what the
  // vendor offers.
  const featureTable = (header: TableHeader, features: Feature[]) =>
    table(
      header,
      features.map((feature) => ({
        label: shared.features[feature],
        korvanta: featuresKorvantaLacks.has(feature) ? CROSS : CHECK,
        competitor: shared.askTheVendor,
      })),
    )

  // The kind row comes first and therefore counts towards overviewRows. Its competitor text is set
  // after the spread, so the vendor's own wording wins.
  const overviewRows = [{ ...shared.kind, competitor: own.kind }, ...focus.topics.map((topic) => shared.topics[topic])]
  // Zero rows without a summary, which leaves the entire list to the grid.
  const summarized = focus.features.slice(0, summary?.[1] ?? 0)
  // Starts where the summary ended, so no feature appears in both tables: with a summary of 10 out
  // of 14, four remain.
  const remaining = focus.features.slice(summarized.length)
  const choices = { korvanta: 'Korvanta', competitor, both: named(shared.both) }

  return {
    contextBlock: outline.hasContext ? prose(shared.contextBlock) : undefined,
    executiveOverview: table('category', overviewRows.slice(0, outline.overviewRows)),
    differentiators: focus.differentiators
      .slice(0, outline.differentiators)
      .map((name) => shared.differentiators[name]),
    bridgeSection: outline.hasBridge ? prose(shared.bridgeSection) : undefined,
    summaryTable: summary && featureTable(summary[0], summarized),
    complianceSafeguards: safeguards && featureTable(safeguards, safeguardFeatures),
    featureGrid: featureGrid && featureTable(featureGrid[0], remaining.slice(0, featureGrid[1])),
    fitMatrix: recommendations.map((choice, index) => ({
      scenario: own.scenarios[index],
      recommendation: choices[choice],
    })),
    testimonial: own.testimonial && {
      quote: own.testimonial.quote,
      attribution: fill(shared.exampleAttribution, { role: own.testimonial.role }),
    },
    conclusion: own.conclusion,
  }
}

export type VendorComparison = ReturnType<typeof vendorComparison>
