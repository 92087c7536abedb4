/*
 * Joins the queue, the device status and the phone into the one object that the queue page works
 * with. A step calls the back end, then has the queue loaded again, and the effect passes the new
 * data on to the phone, which can itself ask for a reload. Submitting or skipping also clears the
 * drafts; taking the next lead and calling leave them.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useAction } from '@/core/http/useAction'
import { banner, showBanner } from '../../common/banner'
import { OutboundPhone } from '../../softphone/OutboundPhone'
import { usePhone } from '../../softphone/usePhone'
import { deviceStatusQuery } from '../../softphone/voiceApi'
import type { OutcomeBody } from './outcome'
import { mayDropOutcomes, outcomeDrafts } from './outcomeDrafts'
import { queueApi, queueQuery } from './queueApi'
import type { RepLead } from './repQueue'

interface Submission {
  id: number
  body: OutcomeBody
}

/** The rep's queue, its steps, and the phone that follows it. A step lasts until the queue has been loaded anew. */
export function useLeadQueue() {
  const queryClient = useQueryClient()
  const queue = useQuery(queueQuery)
  const device = useQuery(deviceStatusQuery)

  function loadQueue() {
    // Not waited for, so a slow device status does not hold up the step; the queue's own reload is
    // returned and can be awaited.
    void queryClient.invalidateQueries({ queryKey: deviceStatusQuery.queryKey })
    return queryClient.invalidateQueries({ queryKey: queueQuery.queryKey })
  }

  function finishLead() {
    // Cleared before the reload, since the new lead mounts a new form that reads the drafts: the
    // text just submitted would otherwise be listed there as unsaved. This drops the drafts of
    // other leads as well.
    outcomeDrafts.clear()
    return loadQueue()
  }

  const [phone, phoneState] = usePhone(() => new OutboundPhone(loadQueue))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone hears of every load, also of one that changed nothing
  useEffect(() => {
    // Waits for the queue, but not for the device status, which may still be undefined here.
    if (queue.data) phone.followQueue({ ...queue.data, deviceStatus: device.data })
  }, [phone, queue.data, queue.dataUpdatedAt, device.data])

  const next = useAction({
    mutationFn: queueApi.takeNext,
    // The answer may be the lead that the rep already has: with lead 7 on screen and 7 returned, a
    // banner explains why nothing moved.
    onSuccess(lead) {
      if (!lead) showBanner('info', 'No lead is available right now.')
      else if (lead.id === queue.data?.lead?.id)
        showBanner('info', `${lead.company_name} is still with you. Submit an outcome or skip the lead to move on.`)
      // Shows the lead at once, before the reload ends. With no queue cached, the updater returns
      // undefined and the cache stays as it is.
      queryClient.setQueryData(queueQuery.queryKey, (known) => known && { ...known, lead })
      return loadQueue()
    },
    isRepeatable: true,
    failureText: 'Failed to fetch the next lead.',
    notice: banner,
  })
  const skip = useAction({
    mutationFn: queueApi.skip,
    onSuccess: finishLead,
    successText: 'Lead skipped.',
    failureText: 'Failed to skip lead.',
    notice: banner,
  })
  const submit = useAction({
    mutationFn: ({ id, body }: Submission) => queueApi.submit(id, body),
    onSuccess: finishLead,
    successText: 'Outcome submitted.',
    failureText: 'Failed to submit outcome.',
    notice: banner,
  })
  const bridgeCall = useAction({
    mutationFn: queueApi.startBridgeCall,
    onSuccess: loadQueue,
    // Receives what `startBridgeCall` returned: true for the status `initiated`, false for others
    // that were not refused.
    successText: (isRinging) =>
      isRinging ? 'Twilio bridge call started. Answer your phone to connect.' : 'Call request sent.',
    failureText: 'Failed to start Twilio call.',
    notice: banner,
  })

  async function skipLead(lead: RepLead) {
    const question = { title: 'Skip without an outcome?', confirmLabel: 'Skip lead' }
    // Resolves to true without a question when nothing was typed about this lead. If the rep
    // declines, nothing is sent and the draft remains.
    if (await mayDropOutcomes(question, lead.id)) skip.run(lead.id)
  }

  return {
    queue,
    device,
    phone,
    phoneState,
    next,
    skipLead,
    submit,
    bridgeCall,
    isSubmitting: skip.isPending || submit.isPending,
    isCalling: bridgeCall.isPending || phoneState.isCalling,
  }
}

export type LeadQueue = ReturnType<typeof useLeadQueue>
