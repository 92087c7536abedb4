import { apiClient, companyIdHeader, putWithMethodOverride } from '@/core/http/apiClient'
import { bodyOf, type CompanyId } from '@/core/http/requestParts'
import type { NavStyle } from '@/public_site/shared/navStyle'

const NAV_STYLE = '/admin/website/nav-style'

type StoredStyle = Partial<NavStyle> | null

/** The look of the site's menu. */
export const navStyleApi = {
  getStyle: (companyId: CompanyId) => bodyOf(apiClient.get<StoredStyle>(NAV_STYLE, companyIdHeader(companyId))),
  /** Takes the style, or a record that holds it as `style`. */
  updateStyle: (companyId: CompanyId, style: Partial<NavStyle> | { style: Partial<NavStyle> }) =>
    bodyOf(
      putWithMethodOverride<StoredStyle>(NAV_STYLE, 'style' in style ? style : { style }, companyIdHeader(companyId)),
    ),
}
