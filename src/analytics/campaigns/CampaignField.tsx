/*
 * Picks the input for one campaign parameter by the field's type and gives it a label, a hint and
 * a disabled state. Types with a fixed set of choices are handled first, then the special inputs,
 * and a text field takes the rest. The value is a string or a number, with an empty string for
 * "not filled in", so branches convert it to what their input expects and back.
 */
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { DateField } from '@/core/dates/DateField'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { clientExportTexts } from '@/core/i18n/resources/en/campaigns.export'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { useTexts } from '@/core/i18n/useTexts'
import { CodeField } from '@/core/ui/form/CodeField'
import { NumberField } from '@/core/ui/form/NumberField'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { serviceOption } from '@/services/shared/catalog'
import { servicesQuery } from '@/services/shared/catalogApi'
import type { CampaignFieldDef } from './campaignTypes'

interface Props {
  value: string | number
  onChange: (value: string | number) => void
}

export function CampaignField({
  field: { word, type, rows },
  value,
  isFromCoupon,
  hint,
  onChange,
}: Props & { field: CampaignFieldDef; isFromCoupon: boolean; hint?: string | null }) {
  const texts = useTexts(campaignTexts)
  const { yes, no } = useTexts(commonTexts)
  // A hint goes before the note about the coupon, which goes before the field's usual helper text.
  // An empty hint counts as none.
  const words = {
    label: texts.fields[word].label,
    helperText: hint || (isFromCoupon ? texts.fromCoupon : texts.fields[word].helper),
    disabled: isFromCoupon,
  }
  // The keys are strings, months included: index 0 becomes "1" for January. That is why the select
  // gets String(value).
  const choices: Partial<Record<string, Record<string, string>>> = {
    segment: { all: texts.segments.all, no_future: texts.segments.noFuture },
    yesNo: { true: yes, false: no },
    month: Object.fromEntries(texts.monthShort.map((name, index) => [index + 1, name])),
  }
  // Undefined for a plain text field, which looks up the empty key, and for the types handled
  // further down.
  const options = choices[type ?? '']

  if (options) return <SelectField {...words} options={optionsOf(options)} value={String(value)} onChange={onChange} />
  if (type === 'service') return <ServicePicker {...words} value={value} onChange={onChange} />
  if (type === 'date')
    return <DateField {...words} value={String(value)} onChange={({ target }) => onChange(target.value)} />
  // Number('') would be 0, so an empty field is passed as null, and null comes back as an empty
  // string.
  if (type === 'number')
    return (
      <NumberField {...words} value={value === '' ? null : Number(value)} onChange={(typed) => onChange(typed ?? '')} />
    )
  if (type === 'code') return <CodeField {...words} value={String(value)} onChange={onChange} />
  return (
    <TextField
      {...words}
      multiline={Boolean(rows)}
      minRows={rows}
      data-wide={rows}
      value={value}
      onChange={({ target }) => onChange(target.value)}
    />
  )
}

/**
 * A component of its own, so the services are asked for only where such a field is shown.
 */
function ServicePicker({ value, onChange, ...words }: Props & { label: string; helperText: string }) {
  const { servicesFailed } = useTexts(clientExportTexts)
  const { data, isLoading, isError } = useQuery(servicesQuery)
  const options = useMemo(() => (data ?? []).map(serviceOption), [data])
  // The failure text is spread after the usual words and so replaces their hint. An empty value
  // gives Number 0 and then null, meaning no service chosen.
  return (
    <SearchSelect
      {...words}
      {...(isError && { error: true, helperText: servicesFailed })}
      options={options}
      loading={isLoading}
      value={Number(value) || null}
      onChange={(id) => onChange(id ?? '')}
    />
  )
}
