import type { Hono } from 'hono'
import { staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'

/** The routes of each level of access to recruiting, from the widest circle to the narrowest. */
export const hiringRoutes = (app: Hono, backend: Backend) => ({
  employee: staffRoutes(app, backend, 'employee'),
  hr: staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_onboarding_limited'),
  fullHr: staffRoutes(app, backend, 'can_manage_onboarding'),
  manager: staffRoutes(app, backend),
})

export type HiringRoutes = ReturnType<typeof hiringRoutes>
