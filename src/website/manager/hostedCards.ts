import { unbuilt } from '@/core/ui/hosted'

// Cards of the website manager that take no props: each asks `useCompanyId` and `websiteSettingsQuery` itself, and
// tells the page what it changed through `useMergeSettings`.
export const domainCard = unbuilt('CustomDomainCard')
export const seoCard = unbuilt('SeoMetadataCard')
