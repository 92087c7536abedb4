import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { type CampaignParameters, type CampaignPreviewRow, campaignsApi } from './campaignsApi'
import type { CampaignType } from './campaignTypes'
import { couponTerms, usableCouponsQuery } from './couponTerms'
import { useCampaignSending } from './useCampaignSending'

const NO_OVERRIDES = { subject: '', heading: '', intro: '', subtext: '' }

export const rowKeyOf = ({ client_id, last_service_date }: CampaignPreviewRow) =>
  `${client_id}_${last_service_date ?? ''}`

/** One card's parameters, and the preview that belongs to exactly these parameters. */
export function useCampaign({ key, fields }: CampaignType) {
  const [parameters, setParameters] = useState<CampaignParameters>(() => ({
    ...Object.fromEntries(fields.map((field) => [field.name, field.default])),
    ...(key !== 'broadcast' && NO_OVERRIDES),
  }))
  // Every edit makes it another query, so that an answer to an earlier one can never be sent.
  const [edits, setEdits] = useState(0)
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set())
  const [isDryRun, setIsDryRun] = useState(false)
  const [nothingToSend, setNothingToSend] = useState<'noSelection' | 'noPreviewRows'>()
  const preview = useQuery({
    queryKey: ['campaign-preview', key, edits],
    async queryFn({ client, signal }) {
      const coupons = await client.fetchQuery(usableCouponsQuery)
      return campaignsApi.preview(key, { ...parameters, ...couponTerms(parameters, coupons) }, signal)
    },
    enabled: false,
  })
  const terms = couponTerms(parameters, useQuery(usableCouponsQuery).data)
  const sending = useCampaignSending(key)

  function clearMessages() {
    setNothingToSend(undefined)
    sending.clearOutcome()
  }

  return {
    parameters: { ...parameters, ...terms },
    /** The parameters that the chosen coupon settles. */
    terms,
    preview,
    sending,
    nothingToSend,
    selected,
    setSelected,
    isDryRun,
    setIsDryRun,
    edit(name: string, value: string | number, others: CampaignParameters = {}) {
      setParameters({ ...parameters, [name]: value, ...others })
      setEdits(edits + 1)
    },
    loadPreview() {
      clearMessages()
      setSelected(new Set())
      void preview.refetch()
    },
    send(mode: 'selected' | 'all') {
      const targets = (preview.data ?? []).filter((row) => mode === 'all' || selected.has(rowKeyOf(row)))
      if (targets.length) {
        setNothingToSend(undefined)
        return sending.send(targets, isDryRun)
      }
      clearMessages()
      setNothingToSend(mode === 'all' ? 'noPreviewRows' : 'noSelection')
    },
  }
}

export type Campaign = ReturnType<typeof useCampaign>
