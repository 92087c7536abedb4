import { appendQueryParams, clientHomePath } from '@/core/session/landing'
import { type AppRole, roleHomePath } from '@/core/session/roles'

interface SignedIn {
  role: AppRole
  /** A safe path to open, or nothing. */
  next: string
  companyId: string | null
  site: string
  /** The application runs as the mobile app, where everybody starts at home. */
  isApp: boolean
}

/** Where a user goes who has just signed in. */
export function signInLanding({ role, next, companyId, site, isApp }: SignedIn): string {
  if (isApp) return roleHomePath(role)
  if (next.startsWith('/manage/website/builder')) return appendQueryParams(next, { company_id: companyId, site })
  if (next) return next
  if (role === 'manager')
    return appendQueryParams('/manager/dashboard', { view: 'CompanyProfile', company_id: companyId })
  return role === 'recruiter' ? '/employee' : clientHomePath(site)
}
