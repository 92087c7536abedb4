/*
 * Connects the manager's time tracking requests to the functions that answer them. Two sets of
 * routes are made, one for those who may manage shifts and one for employees, and the photo routes
 * need both, as managers and employees each have a gallery.
 */
import { staffRoutes } from '../business/staffRoutes'
import { timePolicyOf } from '../business/timeRecords'
import type { SandboxArea } from '../core/area'
import { anomalyReport } from './anomalies'
import { attestationRoutes } from './attestationRoutes'
import { decisionRoutes } from './decisionRoutes'
import { listTimeEntries } from './entries'
import { timeHistory } from './history'
import { punchLocations } from './locations'
import { photoRoutes } from './photoRoutes'

/** The manager's side of the clock. */
export const timeTracking: SandboxArea = {
  routes(app, backend) {
    const supervisor = staffRoutes(app, backend, 'can_manage_shifts')

    // The list and its history take the same query, and the history calls this very listing.
    supervisor.get('/manager/time-entries', (request) => listTimeEntries(backend, request))
    supervisor.get('/manager/time-entries/history', (request) => timeHistory(backend, request))
    supervisor.get('/manager/time-entries/anomalies', anomalyReport)
    supervisor.get('/manager/time-entries/locations', (request) => punchLocations(backend, request))
    supervisor.get('/manager/time-tracking-policy', ({ company }) => ({ policy: timePolicyOf(backend, company.id) }))
    decisionRoutes(supervisor, backend)
    attestationRoutes(supervisor, backend)
    photoRoutes(supervisor, staffRoutes(app, backend, 'employee'), backend)
  },
}
