import { lazy } from 'react'

export type { BuilderHandle } from '../workspace/useLeaveGuard'

/** The site builder. A host that can close it by other means than a link asks `ref.mayLeave()` first. */
export const VisualSiteBuilder = lazy(async () => ({ default: (await import('../SiteBuilder')).SiteBuilder }))
