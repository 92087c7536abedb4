/*
 * Joins the manager workspace's route groups into one sandbox area. They all register on the same
 * staffRoutes object, which is therefore created first. The seed hands over a callback that builds
 * one company's rollout plan, under the name of the table it fills.
 */
import { SUNRISE_ID } from '../business/companies'
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { comparisonRoutes } from './comparisonRoutes'
import { couponRoutes } from './couponRoutes'
import { generatePlan, onboardingRoutes } from './onboardingRoutes'
import { overviewRoutes } from './overviewRoutes'
import { conversionRoutes, teamRoutes } from './teamRoutes'

/** What the workspace's own views ask for. */
export const managerWorkspace: SandboxArea = {
  seed: (backend) => backend.store.seedOnUse(['onboarding_tasks'], () => generatePlan(backend, SUNRISE_ID)),
  routes(app, backend) {
    const manager = staffRoutes(app, backend)
    teamRoutes(manager, backend)
    conversionRoutes(manager, backend)
    comparisonRoutes(manager)
    couponRoutes(manager)
    overviewRoutes(manager)
    onboardingRoutes(manager, backend)
  },
}
