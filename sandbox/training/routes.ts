/*
 * Joins the training area together: the seeds for its tables, a summary route for managers, and
 * the route groups of the neighbouring modules. The manager groups share one staffRoutes object,
 * while the employee routes get their own, made with 'employee'.
 */
import type { TrainingOverview } from '@/training/admin/overview'
import { staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { assignmentRoutes, currentAssignments } from './assignmentRoutes'
import { seedChainTraining, seedSunriseTraining } from './demo'
import { employeeRoutes } from './employeeRoutes'
import { assetRoutes, resourceRoutes } from './libraryRoutes'
import { programRoutes } from './programRoutes'
import { quizRoutes } from './quizRoutes'
import { CAPABILITIES, TRAINING, TRAINING_TABLES } from './tables'
import { categoriesOf, countByStatus, trainingViews } from './views'

/** Training content, its assignments, and what employees have done of them. */
export const training: SandboxArea = {
  seed: (backend) => backend.store.seedOnUse(TRAINING_TABLES, () => seedSunriseTraining(backend)),
  seedChain: (backend) => backend.store.seedOnUse(TRAINING_TABLES, () => seedChainTraining(backend)),
  routes(app, backend) {
    const manager = staffRoutes(app, backend)

    manager.get(`${TRAINING}/overview`, (request): TrainingOverview => {
      const { rows } = request
      // Archived assets and quizzes count too, as nothing is filtered here.
      const [assets, quizzes] = [rows('training_assets'), rows('training_quizzes')]
      const collections = rows('training_programs', ({ kind }) => kind === 'collections')
      // Status is not stored on an assignment; the view works it out from progress, and
      // countByStatus needs it.
      const assignments = currentAssignments(request).map(trainingViews(backend, request).assignment)
      return {
        summary: {
          assets: assets.length,
          quizzes: quizzes.length,
          collections: collections.length,
          assignments: assignments.length,
          completed_assignments: countByStatus(assignments).completed,
        },
        capabilities: CAPABILITIES,
        categories: categoriesOf([...assets, ...quizzes, ...collections]),
      }
    })
    assetRoutes(manager, backend)
    resourceRoutes(manager, backend)
    quizRoutes(manager, backend)
    // One function serves both kinds; the second argument pair differs just in the kind, which
    // sets the paths and the programs they reach.
    programRoutes(manager, backend, 'sets')
    programRoutes(manager, backend, 'collections')
    assignmentRoutes(manager, backend)
    employeeRoutes(staffRoutes(app, backend, 'employee'), backend)
  },
}
