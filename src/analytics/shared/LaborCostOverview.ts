import { lazy } from 'react'

/** Self-contained: its own filters, requests and cards. Its filters wrap by the room that it is given. */
export const LaborCostOverview = lazy(async () => ({
  default: (await import('../workforce/LaborCostOverview')).LaborCostOverview,
}))
