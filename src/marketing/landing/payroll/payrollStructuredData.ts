import { publicWebOrigin, publicWebUrl } from '@/core/hosts/origins'
import { applicationSchema, breadcrumbSchema, korvantaOrganization, offer } from '../../shared/blocks/structuredData'

/** Home, Payroll and, when it has both a name and an address, a page below them. */
export const payrollBreadcrumbTrail = (name?: string, href?: string) =>
  breadcrumbSchema([
    { name: 'Home', href: publicWebOrigin },
    { name: 'Payroll', href: publicWebUrl('/payroll') },
    ...(name && href ? [{ name, href }] : []),
  ])

interface PayrollProduct {
  name: string
  path: string
  /** Its name in the breadcrumb. */
  crumb: string
  currency: 'CAD' | 'USD'
  featureList: string[]
  namesProvider?: boolean
}

/** The records of a page below the payroll overview: the product, then the way to it. */
export function payrollProductSchema({ name, path, crumb, currency, featureList, namesProvider }: PayrollProduct) {
  const url = publicWebUrl(path)
  const provider = namesProvider ? korvantaOrganization : undefined
  return [
    applicationSchema(name, { offers: offer('0.00', currency), featureList, url, provider }),
    payrollBreadcrumbTrail(crumb, url),
  ]
}
