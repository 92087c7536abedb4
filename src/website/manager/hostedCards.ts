import { hosted } from '@/core/ui/hosted'

// The card takes no props: it asks `useCompanyId` and `websiteSettingsQuery` itself, and tells the page what it
// changed through `useMergeSettings`.
export const domainCard = hosted('CustomDomainCard', () => import('../domain/CustomDomainCard'))
