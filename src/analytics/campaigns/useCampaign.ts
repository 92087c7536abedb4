/*
 * Holds the state of one campaign card: its parameters, the coupon they name, the preview, the
 * ticked rows and the outcome of a send. State keeps the values as typed, and the coupon's terms
 * are laid over them for display and again when the preview is requested. A send takes its rows
 * from the preview's data, so a preview has to be loaded first. The sending itself is left to
 * useCampaignSending, which calls back here for a confirmation.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { listed } from '@/core/i18n/listed'
import { localizedDollars } from '@/core/i18n/localizedMoney'
import { localizedTime } from '@/core/i18n/localizedTime'
import { readyTexts } from '@/core/i18n/readyTexts'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { fieldTexts } from '@/core/i18n/resources/en/kit.fields'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { formatDollars } from '@/core/money/formatMoney'
import { ask } from '@/core/ui/ask'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { type CampaignParameters, type CampaignPreviewRow, campaignsApi } from './campaignsApi'
import type { CampaignTexts, CampaignType } from './campaignTypes'
import { type CouponInUse, couponQuery, couponTerms } from './couponTerms'
import { type EarlierSending, useCampaignSending } from './useCampaignSending'

const NO_OVERRIDES = { subject: '', heading: '', intro: '', subtext: '' }

/**
 * The date keeps two rows of one client apart. Client 7 without a date gets "7_", with 2024-05-01
 * it gets "7_2024-05-01".
 */
export const rowKeyOf = ({ client_id, last_service_date }: CampaignPreviewRow) =>
  `${client_id}_${last_service_date ?? ''}`

/** E-mails are in English, whatever the manager reads. */
const IN_MAILS = {
  texts: campaignTexts.english as CampaignTexts,
  money: formatDollars,
  listed: (names: readonly string[]) => names.join(', '),
}

/** What a coupon is good for, on the screen or in the e-mail. */
function limitsOf({ services, min_order_value }: CouponInUse, { texts, money, listed }: typeof IN_MAILS) {
  // A missing or zero minimum stays falsy and is filtered out below, as is an empty list of
  // services; without either limit the result is an empty string.
  const least = min_order_value && fill(texts.fromAmount, { amount: money(min_order_value) })
  return [services.length && fill(texts.onlyFor, { services: listed(services) }), least].filter(Boolean).join(' ')
}

/** One card's parameters, and the preview that belongs to exactly these parameters. */
export function useCampaign({ key, fields }: CampaignType) {
  const texts = useTexts(campaignTexts)
  const [parameters, setParameters] = useState<CampaignParameters>(() => ({
    ...Object.fromEntries(fields.map((field) => [field.name, field.default])),
    ...(key !== 'broadcast' && NO_OVERRIDES),
  }))
  // Every edit makes it another query, so that an answer to an earlier one can never be sent.
  const [edits, setEdits] = useState(0)
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set())
  const [isDryRun, setIsDryRun] = useState(false)
  const [nothingToSend, setNothingToSend] = useState<'noSelection' | 'noPreviewRows'>()
  const code = String(parameters.coupon_code).trim().toUpperCase()
  // Undefined means no answer yet or no code to look up, null means that the code was refused.
  // Only null counts as a coupon problem below.
  const coupon = useQuery(couponQuery(useDebouncedValue(code))).data
  const terms = couponTerms(parameters, coupon)
  const couponProblem = coupon === null && fill(texts.unknownCoupon, { code })
  const sending = useCampaignSending(key)

  const describe = ({ at, subject, mails, sent }: EarlierSending) =>
    fill(sent ? texts.sentBefore : texts.maybeSentBefore, {
      at: localizedTime(at),
      subject,
      sent,
      count: mails.length,
    })

  // Disabled, so it runs only through refetch in loadPreview and typing never requests a preview
  // by itself.
  const preview = useQuery({
    queryKey: ['campaign-preview', key, edits],
    async queryFn({ client, signal }) {
      if (Object.values(parameters).some(Number.isNaN)) throw new UserError(readyTexts(fieldTexts).notNumber)
      // The coupon is asked for again here, because the one on the screen follows the debounced
      // code and may lag behind. Without a usable coupon the parameters go out as typed.
      const latest = code && (await client.fetchQuery(couponQuery(code)))
      if (!latest) return campaignsApi.preview(key, parameters, signal)
      const subtext = [limitsOf(latest, IN_MAILS), parameters.subtext].filter(Boolean).join(' ')
      // Spread after the typed parameters below, so the coupon's discount, expiry and own spelling
      // of the code win.
      const terms = { ...couponTerms(parameters, latest), coupon_code: latest.code }
      return campaignsApi.preview(key, { ...parameters, ...terms, subtext }, signal)
    },
    enabled: false,
  })

  // An unanswered delivery survives this: clearOutcome leaves it alone until it is marked as
  // checked.
  function clearMessages() {
    setNothingToSend(undefined)
    sending.clearOutcome()
  }

  return {
    parameters: { ...parameters, ...terms },
    /** The parameters that the chosen coupon settles. */
    terms,
    couponLimits: coupon && limitsOf(coupon, { texts, money: localizedDollars, listed }),
    couponProblem,
    preview,
    sending,
    nothingToSend,
    selected,
    setSelected,
    isDryRun,
    setIsDryRun,
    // Builds on the values of the current render, so a second call in the same handler would undo
    // the first. Fields that change together go into `others`.
    edit(name: string, value: string | number, others: CampaignParameters = {}) {
      setParameters({ ...parameters, [name]: value, ...others })
      setEdits(edits + 1)
      clearMessages()
    },
    loadPreview() {
      clearMessages()
      // The new answer may hold other rows, so earlier ticks must not carry over to it.
      setSelected(new Set())
      void preview.refetch()
    },
    send(mode: 'selected' | 'all') {
      const targets = (preview.data ?? []).filter((row) => mode === 'all' || selected.has(rowKeyOf(row)))
      if (targets.length) {
        setNothingToSend(undefined)
        // Runs only for real sends, since a dry run never asks. Ticked rows go without a question
        // if the coupon is fine and no earlier sending shares a mail with them.
        const isMeant = ({ length: count }: CampaignPreviewRow[], earlier: EarlierSending[]) =>
          (mode === 'selected' && !couponProblem && !earlier.length) ||
          ask({
            title: fill(texts.toSend, { count }),
            text: [`“${targets[0]?.subject}”`, couponProblem, earlier.slice(0, 3).map(describe).join('\n')]
              .filter(Boolean)
              .join('\n\n'),
            confirmLabel: mode === 'all' ? texts.sendAllServer : texts.sendSelected,
            isDangerous: Boolean(couponProblem),
          })
        return sending.send(targets, { isDryRun, isAll: mode === 'all' }, isMeant)
      }
      clearMessages()
      setNothingToSend(mode === 'all' ? 'noPreviewRows' : 'noSelection')
    },
  }
}

export type Campaign = ReturnType<typeof useCampaign>
