import { lazy } from 'react'

/** What a tenant's signed-in client sees, for the client's page inside the tenant's site. */
export const ClientPortal = lazy(async () => ({ default: (await import('../client/ClientPortal')).ClientPortal }))

export const PublicReviewsPage = lazy(async () => ({
  default: (await import('../reviews/PublicReviewsPage')).PublicReviewsPage,
}))

export const GoogleReviewPrompt = lazy(async () => ({
  default: (await import('../reviews/GoogleReviewPrompt')).GoogleReviewPrompt,
}))
