import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { type CampaignPreviewRow, type CampaignTarget, campaignsApi } from './campaignsApi'
import type { CampaignKey } from './campaignTypes'

type Rows = CampaignPreviewRow[]

const identityOf = ({ email, subject, html }: CampaignTarget) => JSON.stringify([email, subject, html])

/**
 * Sends a card's rows. An e-mail cannot be called back and the back end cannot tell a repeat from a new one: what this
 * card has sent is left out from then on, and a send without an answer blocks the next until somebody has checked.
 */
export function useCampaignSending(key: CampaignKey) {
  const [delivered, setDelivered] = useState<ReadonlySet<string>>(new Set())
  const [leftOut, setLeftOut] = useState(0)
  const dryRun = useAction({ mutationFn: (rows: Rows) => campaignsApi.send(key, true, rows) })
  const delivery = useMoneyAction({
    subject: `campaign:${key}`,
    mutationFn: (rows: Rows) => campaignsApi.send(key, false, rows),
    onSuccess(answer, rows) {
      if (answer?.dry_run || answer?.sent === 0) return
      setDelivered((earlier) => new Set([...earlier, ...rows.map(identityOf)]))
    },
  })

  function forgetDelivery() {
    if (!delivery.isUnknown) delivery.reset()
  }

  function clearOutcome() {
    setLeftOut(0)
    dryRun.reset()
    forgetDelivery()
  }

  /** `isMeant` is asked before anything leaves. */
  async function send(rows: Rows, isDryRun: boolean, isMeant: (fresh: Rows) => boolean | Promise<boolean>) {
    const fresh = rows.filter((row) => !delivered.has(identityOf(row)))
    if (!fresh.length) clearOutcome()
    else if (isDryRun) {
      forgetDelivery()
      dryRun.run(fresh)
    } else {
      if (!(await isMeant(fresh))) return
      dryRun.reset()
      delivery.run(fresh)
    }
    setLeftOut(rows.length - fresh.length)
  }

  const answered = [dryRun, delivery].find(({ isSuccess }) => isSuccess)
  return {
    send,
    clearOutcome,
    /** How many rows of the last send had got their e-mail before. */
    leftOut,
    answer: answered && (answered.data ?? {}),
    error: dryRun.error ?? (delivery.isUnknown ? null : delivery.error),
    isPending: dryRun.isPending || delivery.isPending,
    isUnknown: delivery.isUnknown,
    markChecked: delivery.markChecked,
  }
}
