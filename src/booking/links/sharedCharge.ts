import type { CardPayment } from '@/core/platform/payments'
import { localStore } from '@/core/storage'
import type { StartedPayment } from './startedPayment'

/** The last charge of a link in this browser: one that was begun, or, without its secret, one that was recorded. */
type SharedCharge = { at: number } & ({ started: StartedPayment; paid?: undefined } | { paid: CardPayment })

const keyOf = (page: string) => `card_payment_shared:${page}`
const read = (page: string) => localStore.getJson<SharedCharge>(keyOf(page))
const write = (page: string, charge: SharedCharge) => localStore.set(keyOf(page), JSON.stringify(charge))

/** Each tab prepares a payment of its own for a link. This tells it what the others have done with theirs. */
export const sharedCharge = {
  read,
  /** One tab at a time: storage reaches the others a moment late, so two that press together would both find it empty. */
  inTurn: async <Result>(page: string, work: () => Promise<Result>) =>
    navigator.locks ? await navigator.locks.request(keyOf(page), work) : work(),
  begin: (page: string, started: StartedPayment) => write(page, { started, at: Date.now() }),
  finish: (page: string, { id, status, amount }: CardPayment) =>
    write(page, { paid: { id, status, amount }, at: Date.now() }),

  /** The payment with this secret has come to nothing; another tab's stays known. */
  giveUp(page: string, secret: string) {
    const charge = read(page)
    if (charge && !charge.paid && charge.started.secret === secret) localStore.remove(keyOf(page))
  },
}
