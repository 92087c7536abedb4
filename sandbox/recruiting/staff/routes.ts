/*
 * Joins the staff's recruiting routes and demo data into one area for the sandbox. Registration
 * first builds the route groups and then hands the same groups to every module, most of them with
 * the backend as well.
 */
import type { SandboxArea } from '../../core/area'
import { hiringRoutes } from './access'
import { applicationRoutes } from './applicationRoutes'
import { bookingRoutes } from './bookingRoutes'
import { seedChainInterviews, seedHiringDesk } from './demo'
import { jobRoutes } from './jobRoutes'
import { candidateDocumentRoutes, profileRoutes } from './profileRoutes'
import { reminderRoutes } from './reminderRoutes'
import { statsRoutes } from './statsRoutes'
import { summaryRoutes } from './summaryRoutes'

/** What the staff's own recruiting screens ask for. It builds on the tables of `recruiting`, and is listed after it. */
export const hiringDesk: SandboxArea = {
  // The list names the tables that seedHiringDesk fills, so a table added to that function belongs
  // here too.
  seed: (backend) =>
    backend.store.seedOnUse(
      ['interview_stages', 'candidate_feedback', 'candidate_reminders', 'recruiter_goals', 'recruiter_log'],
      () => seedHiringDesk(backend),
    ),
  seedChain: seedChainInterviews,
  routes(app, backend) {
    const routes = hiringRoutes(app, backend)
    jobRoutes(routes)
    applicationRoutes(routes, backend)
    profileRoutes(routes, backend)
    candidateDocumentRoutes(routes, backend)
    reminderRoutes(routes)
    summaryRoutes(routes, backend)
    bookingRoutes(routes, backend)
    statsRoutes(routes, backend)
  },
}
