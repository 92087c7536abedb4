/*
 * Builds the address of one provider's page beneath one service; both ids are percent-encoded, so
 * a slash in either cannot add a path segment, and the department travels as a query parameter.
 */
import { appendQueryParams } from '../../core/session/landing'
import { siteAddress } from '../../public_site/shared/siteAddress'

export interface ServicePlace {
  slug: string
  serviceId: number | string
  /** Empty for all departments. */
  departmentId: string
}

/** A provider's own page, for one service. */
export const providerAddress = ({ slug, serviceId, departmentId }: ServicePlace, providerId: number | string): string =>
  appendQueryParams(
    `${siteAddress(slug).basePath}/services/${encodeURIComponent(serviceId)}/employees/${encodeURIComponent(providerId)}`,
    { department_id: departmentId },
  )
