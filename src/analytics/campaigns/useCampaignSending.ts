import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { type SentNote, sentNotes } from '../common/sentNotes'
import { type CampaignPreviewRow, campaignsApi } from './campaignsApi'
import type { CampaignKey } from './campaignTypes'

type Rows = CampaignPreviewRow[]

interface Sending {
  subject: string
  /** Whom it was for, with what they were to get. */
  mails: string[]
  /** To how many of them it went. */
  sent?: number
}

export type EarlierSending = SentNote<Sending>

/** Tells an e-mail from all others, in few characters, since thousands are noted. Another visit makes it another one. */
function markOf({ email, subject, html, last_service_date }: CampaignPreviewRow): string {
  const text = JSON.stringify([email, subject, html, last_service_date])
  let [one, other] = [0, 0]
  for (let index = 0; index < text.length; index++) {
    one = Math.imul(one ^ text.charCodeAt(index), 2654435761)
    other = Math.imul(other ^ text.charCodeAt(index), 1597334677)
  }
  return (one >>> 0).toString(36) + (other >>> 0).toString(36)
}

/**
 * Sends a card's rows. An e-mail cannot be called back and the back end cannot tell a repeat from a new one: where all are
 * meant, those who got theirs are left out, and a send without an answer blocks the next until somebody has checked.
 */
export function useCampaignSending(key: CampaignKey) {
  const [leftOut, setLeftOut] = useState(0)
  const notes = sentNotes<Sending>('campaign', key)
  const dryRun = useAction({ mutationFn: (rows: Rows) => campaignsApi.send(key, true, rows) })
  const delivery = useMoneyAction({
    subject: `campaign:${key}`,
    mutationFn(rows: Rows) {
      const sending = { subject: rows[0]?.subject ?? '', mails: rows.map(markOf) }
      return notes.whileSending(
        sending,
        () => campaignsApi.send(key, false, rows),
        (answer) => (answer?.sent && !answer.dry_run ? { ...sending, sent: answer.sent } : null),
      )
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
  async function send(
    rows: Rows,
    { isDryRun, isAll }: { isDryRun: boolean; isAll: boolean },
    isMeant: (fresh: Rows, earlier: EarlierSending[]) => boolean | Promise<boolean>,
  ) {
    const earlier = notes.list()
    const delivered = new Set(earlier.flatMap(({ mails, sent }) => (sent === mails.length ? mails : [])))
    const fresh = isAll ? rows.filter((row) => !delivered.has(markOf(row))) : rows
    if (!fresh.length) clearOutcome()
    else if (isDryRun) {
      forgetDelivery()
      dryRun.run(fresh)
    } else {
      const marks = new Set(fresh.map(markOf))
      const told = isAll ? earlier : earlier.filter(({ mails }) => mails.some((mail) => marks.has(mail)))
      if (!(await isMeant(fresh, told))) return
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
    answer: answered && { ...answered.data, meant: answered.variables?.length },
    error: dryRun.error ?? (delivery.isUnknown ? null : delivery.error),
    isPending: dryRun.isPending || delivery.isPending,
    shownBy: delivery.shownBy,
    isUnknown: delivery.isUnknown,
    markChecked: delivery.markChecked,
  }
}
