import { appendQueryParams, clientHomePath } from '@/core/session/landing'
import { type AppRole, roleHomePath } from '@/core/session/roles'
import { accessOf, type CurrentUser } from '@/core/session/useCurrentUser'

interface SignedIn {
  role: AppRole
  /** A safe path to open, or nothing. */
  next: string
  /** What the back end says of them; it stays unknown when it could not be asked. */
  user?: CurrentUser
  companyId: string | null
  site: string
  /** The application runs as the mobile app, where everybody starts at home. */
  isApp: boolean
}

/** The page may have been somebody else's, who was signed in here before. */
function mayOpen(path: string, { role, user }: Pick<SignedIn, 'role' | 'user'>): boolean {
  if (/^\/dashboard\b/.test(path)) return role === 'client'
  if (/^\/(manager|manage|settings|analytics)\b/.test(path))
    return role !== 'client' && Object.values(accessOf(user)).includes(true)
  return role !== 'client' || !/^\/(employee|recruiter|payroll)\b/.test(path)
}

/** Where a user goes who has just signed in. */
export function signInLanding({ next: asked, ...signedIn }: SignedIn): string {
  const { role, companyId, site, isApp } = signedIn
  const next = mayOpen(asked, signedIn) ? asked : ''
  if (isApp) return roleHomePath(role)
  if (next.startsWith('/manage/website/builder')) return appendQueryParams(next, { company_id: companyId, site })
  if (next) return next
  if (role === 'manager')
    return appendQueryParams('/manager/dashboard', { view: 'CompanyProfile', company_id: companyId })
  return role === 'recruiter' ? '/employee' : clientHomePath(site)
}
