import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { showBanner, showFailure } from '../../common/banner'
import { OutboundPhone } from '../../softphone/OutboundPhone'
import { usePhone } from '../../softphone/usePhone'
import { deviceStatusQuery } from '../../softphone/voiceApi'
import type { OutcomeBody } from './outcome'
import { queueApi, queueQuery } from './queueApi'

const NO_ANSWER = 'No answer came. Check Recent History before you try again.'

/** The rep's queue, its steps, and the phone that follows it. A step lasts until the queue has been loaded anew. */
export function useLeadQueue() {
  const queryClient = useQueryClient()
  const queue = useQuery(queueQuery)
  const device = useQuery(deviceStatusQuery)

  function loadQueue() {
    void queryClient.invalidateQueries({ queryKey: deviceStatusQuery.queryKey })
    return queryClient.invalidateQueries({ queryKey: queueQuery.queryKey })
  }

  const [phone, phoneState] = usePhone(() => new OutboundPhone(loadQueue))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone hears of every load, also of one that changed nothing
  useEffect(() => {
    if (queue.data) phone.followQueue({ ...queue.data, deviceStatus: device.data })
  }, [phone, queue.data, queue.dataUpdatedAt, device.data])

  const thenReload = (successText: string) => () => {
    showBanner('success', successText)
    return loadQueue()
  }

  /** Without an answer the step may have been taken, and an admin may have taken the lead away: the queue tells. */
  const failing = (failureText: string) => ({
    rechecks: [queueQuery],
    onError: (error: unknown) =>
      isOutcomeUnknown(error) ? showBanner('warning', NO_ANSWER) : showFailure(error, failureText),
  })

  const next = useAction({
    mutationFn: queueApi.takeNext,
    onSuccess(lead) {
      queryClient.setQueryData(queueQuery.queryKey, (known) => known && { ...known, lead })
      if (!lead) showBanner('info', 'No lead is available right now.')
      return loadQueue()
    },
    ...failing('Failed to fetch the next lead.'),
  })
  const skip = useAction({
    mutationFn: queueApi.skip,
    onSuccess: thenReload('Lead skipped.'),
    ...failing('Failed to skip lead.'),
  })
  const submit = useAction({
    mutationFn: ({ id, body }: { id: number; body: OutcomeBody }) => queueApi.submit(id, body),
    onSuccess: thenReload('Outcome submitted.'),
    ...failing('Failed to submit outcome.'),
  })
  const bridgeCall = useAction({
    mutationFn: queueApi.startBridgeCall,
    onSuccess: (isRinging) =>
      thenReload(isRinging ? 'Twilio bridge call started. Answer your phone to connect.' : 'Call request sent.')(),
    ...failing('Failed to start Twilio call.'),
  })

  return {
    queue,
    device,
    phone,
    phoneState,
    next,
    skip,
    submit,
    bridgeCall,
    isSubmitting: skip.isPending || submit.isPending,
    isCalling: bridgeCall.isPending || phoneState.isCalling,
  }
}

export type LeadQueue = ReturnType<typeof useLeadQueue>
