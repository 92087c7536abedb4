import { bodyOf, type CompanyId } from '@/core/http/requestParts'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { websiteBuilderApi } from './websiteBuilderApi'

/** An answer that holds no list is a failure, never a site without pages: that would get a template. */
export async function listDraftPages(companyId: CompanyId): Promise<SitePage[]> {
  const body = await bodyOf(websiteBuilderApi.listPages(companyId))
  const pages = Array.isArray(body) ? body : body?.items
  if (!Array.isArray(pages)) throw new Error('The list of pages could not be read.')
  return pages
}
