import type { Hono } from 'hono'
import type { Backend } from './backend'

/** What one area of the application needs of the back end. */
export interface SandboxArea {
  routes: (app: Hono, backend: Backend) => void
  /** Adds the area's demo records; areas seed in their listed order. */
  seed?: (backend: Backend) => void
  /** Runs when every area has seeded: for bulk that their seeds should not set off. */
  afterSeeds?: (backend: Backend) => void
  /** Adds its share of the large tenant, when that is first asked for. */
  seedChain?: (backend: Backend) => void
}
