/*
 * Holds the requests behind the lead queue: one query that gathers the whole page, and the steps
 * that change it. The steps do not touch the cache; their caller has to reload `queueQuery`
 * afterwards. History serves twice, as part of the page and as the place to look up a submission.
 */
import { queryOptions } from '@tanstack/react-query'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { UserError } from '@/core/http/errorMessage'
import { pathSegment } from '@/core/http/requestParts'
import { fieldsOf, listOf } from '../../common/answers'
import { salesRepApi } from '../salesRepApi'
import type { OutcomeBody } from './outcome'
import type { DueCallback, QueueHistoryEntry, QueueProgress, RepLead } from './repQueue'

const leadPath = (id: number) => `/leads/${pathSegment(id)}`

/**
 * Asks for at most 20 entries, so a submission can be found again only among those.
 */
const loadHistory = remembered(() =>
  listOf<QueueHistoryEntry>(salesRepApi.get('/leads/history', { params: { limit: 20 } }), 'history'),
)

/**
 * A missing lead becomes null, the one value that callers test for "no lead".
 */
const leadIn = async (answer: ReturnType<typeof salesRepApi.get>) =>
  (await fieldsOf<{ lead: RepLead }>(answer)).lead ?? null

export const queueQuery = queryOptions({
  queryKey: ['sales-rep', 'queue'],
  async queryFn() {
    // The four requests run side by side, and one failure fails the whole load, so the page does
    // not mix fresh parts with absent ones.
    const [progress, lead, callbacks, history] = await Promise.all([
      fieldsOf<QueueProgress>(salesRepApi.get('/leads/progress')),
      leadIn(salesRepApi.get('/leads/current')),
      listOf<DueCallback>(salesRepApi.get('/leads/callbacks/today'), 'callbacks'),
      loadHistory(),
    ])
    return { progress, lead, callbacks, history }
  },
})

export const queueApi = {
  takeNext: () => leadIn(salesRepApi.post('/leads/next')),
  skip: (id: number) => salesRepApi.post(`${leadPath(id)}/skip`, {}),
  // An entry counts as this submission when both lead and outcome agree: an earlier `voicemail`
  // for lead 7 is not taken for a `busy` sent now.
  submit: (id: number, body: OutcomeBody) =>
    createOrFind<QueueHistoryEntry, unknown>(
      () => salesRepApi.post(`${leadPath(id)}/submit`, body),
      loadHistory,
      ({ lead_id, outcome }) => lead_id === id && outcome === body.outcome,
    ),
  /** Has the back end ring the rep's own phone first. True when it is ringing; a refusal may come as a success. */
  async startBridgeCall(id: number) {
    const answer = salesRepApi.post(`${leadPath(id)}/twilio-call`)
    const { ok, call_status } = await fieldsOf<{ ok: boolean; call_status: string }>(answer)
    // Compared with `false` strictly, so an answer without `ok` is not a failure by itself.
    if (ok === false || call_status === 'failed') throw new UserError('Failed to start Twilio call.')
    return call_status === 'initiated'
  },
}
