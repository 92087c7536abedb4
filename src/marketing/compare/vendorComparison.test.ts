/*
 * Checks that addresses resolve to the right vendor, and that every outline agrees with the focus
 * and texts it draws on. The second test runs once per compared vendor, so a new vendor is covered
 * without a new case.
 */
import { expect, test } from 'vitest'
import { compareTexts } from '@/core/i18n/resources/en/landing.compare'
import { comparedVendors, findComparedVendor } from './comparedVendors'
import { comparisonOutlines } from './comparisonOutlines'
import { vendorComparison } from './vendorComparison'

// The word "constructor" is a property of every plain object, so this case would catch a lookup
// that reads keys from an object.
test.each([
  ['Gusto', 'compare', 'gusto'],
  ['acuity-scheduling', 'compare', undefined],
  ['acuity-scheduling', 'alternatives', 'korvanta-vs-acuity-scheduling'],
  ['gusto.intro', 'compare', undefined],
  ['constructor', 'alternatives', undefined],
] as const)('"%s" on a %s page names %s', (slug, pageType, key) => {
  expect(findComparedVendor(slug, pageType)?.key).toBe(key)
})

test.each(comparedVendors)(
  'the comparison with $competitor is whole, and claims nothing of the vendor',
  async (vendor) => {
    const outline = comparisonOutlines[vendor.key]
    const own = (await outline.loadTexts()).vendorTexts.english
    const comparison = vendorComparison(vendor, compareTexts.english, own)
    const { executiveOverview, summaryTable, featureGrid, complianceSafeguards, differentiators, fitMatrix } =
      comparison

    // A table that the outline omits gives undefined on both sides. A number beyond the end of its
    // focus fails here, because slice returns fewer rows.
    expect([executiveOverview, summaryTable, featureGrid].map((table) => table?.rows.length)).toEqual([
      outline.overviewRows,
      outline.summary?.[1],
      outline.featureGrid?.[1],
    ])
    expect(differentiators).toHaveLength(outline.differentiators)
    expect(fitMatrix.map(({ scenario }) => scenario)).toEqual(own.scenarios)
    // Leftover braces would mean a placeholder that nobody filled.
    expect(JSON.stringify(comparison)).not.toContain('{{')

    // The first overview row is set aside, since its competitor cell is the vendor's own text. In
    // all others that cell may only refer the reader to the vendor or the plan.
    const [_kind, ...rows] = [executiveOverview, summaryTable, featureGrid, complianceSafeguards].flatMap(
      (table) => table?.rows ?? [],
    )
    for (const cell of rows.flatMap(({ competitor }) => competitor)) expect(cell).toMatch(/^(Ask |Depends on plan)/)
  },
)
