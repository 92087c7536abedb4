import type { DateTime } from 'luxon'
import type { Faults } from './faults'
import type { Outbox } from './outbox'
import type { Store } from './store'

/** The parts of the local back end that its routes work with. */
export interface Backend {
  store: Store
  outbox: Outbox
  faults: Faults
  now: () => DateTime
  password: string
  /** Signs session tokens; new at each start unless given, so that no token outlives its data. */
  signingKey: string
  appOrigin: string
  apiOrigin: string
}
