/** The products that Korvanta is compared with, in the order of the hubs. */
export const comparedVendors = [
  { key: 'vagaro', competitor: 'Vagaro' },
  { key: 'quickbooks', competitor: 'QuickBooks' },
  { key: 'gusto', competitor: 'Gusto' },
  { key: 'adp', competitor: 'ADP' },
  { key: 'quickbooks-payroll', competitor: 'QuickBooks Payroll' },
  { key: 'paychex', competitor: 'Paychex' },
  { key: 'humi', competitor: 'Humi' },
  { key: 'square-appointments', competitor: 'Square Appointments' },
  { key: 'xero', competitor: 'Xero' },
  { key: 'hubspot-meetings', competitor: 'HubSpot Meetings' },
  { key: 'homebase', competitor: 'Homebase' },
  { key: 'when-i-work', competitor: 'When I Work' },
  { key: 'korvanta-vs-acuity-scheduling', competitor: 'Acuity Scheduling' },
  { key: 'deputy', competitor: 'Deputy' },
] as const

export type ComparedVendor = (typeof comparedVendors)[number]
export type VendorKey = ComparedVendor['key']
export type ComparisonPageType = 'compare' | 'alternatives'

const alternativesSlug = ({ key }: ComparedVendor) => key.replace(/^korvanta-vs-/, '')

export const comparisonPath = (vendor: ComparedVendor, pageType: ComparisonPageType) =>
  `/${pageType}/${pageType === 'compare' ? vendor.key : alternativesSlug(vendor)}`

/** The vendor that an address names, in any letter case; only alternatives pages know the short form of a key. */
export function findComparedVendor(slug: string, pageType: ComparisonPageType): ComparedVendor | undefined {
  const wanted = slug.toLowerCase()
  return comparedVendors.find(
    (vendor) => vendor.key === wanted || (pageType === 'alternatives' && alternativesSlug(vendor) === wanted),
  )
}
