import { isHeld } from '@/core/hosts/embed'
import { roleAudience } from '@/core/session/roles'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import type { SiteCompany } from '../shared/siteRecords'

const isSignedInAs = (audience: string) => Boolean(sessionToken()) && roleAudience(localStore.get('role')) === audience

export const isClientSignedIn = () => isSignedInAs('client')

/** Whether the visitor manages this very business, in a window of their own. */
export const canEditSite = (company: SiteCompany | null | undefined) =>
  !isHeld() && isSignedInAs('manager') && Boolean(company?.id) && localStore.get('company_id') === String(company?.id)
