/*
 * Joins the recruiting modules into the one area that the sandbox takes in: demo data for its
 * tables, and the routes that work on them.
 */
import type { SandboxArea } from '../core/area'
import { careersRoutes } from './careersRoutes'
import { seedChainRecruiting } from './demo/chain'
import { seedInterviews } from './demo/interviews'
import { seedRecruiting } from './demo/seed'
import { documentRequestRoutes } from './documentRequestRoutes'
import { intakeRoutes } from './intakeRoutes'
import { interviewRoutes } from './interviewRoutes'
import { invitationRoutes } from './invitationRoutes'
import { portalRoutes } from './portalRoutes'
import { templateRoutes } from './templateRoutes'
import { uploadRoutes } from './uploadRoutes'

export const recruiting: SandboxArea = {
  seed(backend) {
    const { store } = backend
    // The seeders are handed over as functions next to the names of their tables, so nothing is
    // filled at this point. Interviews have a seeder of their own, apart from the other recruiting
    // tables.
    store.seedOnUse(['availability_slots', 'interview_bookings', 'interview_invitations'], () =>
      seedInterviews(backend),
    )
    store.seedOnUse(
      [
        'candidates',
        'job_openings',
        'job_applications',
        'form_templates',
        'questionnaires',
        'form_submissions',
        'submission_files',
        'document_requests',
        'candidate_documents',
        'candidate_tokens',
      ],
      () => seedRecruiting(backend),
    )
  },
  seedChain: seedChainRecruiting,
  // Hono tries handlers in the order of their registration, so where paths of two modules overlap,
  // the one registered first answers.
  routes(app, backend) {
    careersRoutes(app, backend)
    intakeRoutes(app, backend)
    uploadRoutes(app, backend)
    templateRoutes(app, backend)
    invitationRoutes(app, backend)
    interviewRoutes(app, backend)
    documentRequestRoutes(app, backend)
    portalRoutes(app, backend)
  },
}
