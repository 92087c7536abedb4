import type { Locator, Page } from '@playwright/test'

export type Steps = (page: Page) => Promise<unknown>

/** A heavy screen and what is done on it. A file `bench/<area>.ts` exports its list of them as `cases`. */
export interface BenchCase {
  name: string
  /** The demo account; chain@demo.test when absent. */
  as?: string
  path: string
  /** What leads from the path to the screen, such as a click on a tab. */
  open?: Steps
  /** The content: it is there only once the screen can be used. */
  shows: (page: Page) => Locator
  /** By their names, done in this order. Each ends by waiting for its result. */
  interactions?: Record<string, Steps>
  /** Milliseconds that an interaction may take, where that is not the usual 100. */
  interactionLimit?: number
}
