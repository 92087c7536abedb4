/*
 * Gathers what a new ROE needs and sends it. What the fields show is put together at each render
 * from three layers: the prefilled values, then hours and pay summed from the payslips, then what
 * was typed, and a later layer wins. The sums need the ROE list too, because an earlier ROE may
 * have counted some of the payslips. On submit the merged record is compared with payroll and the
 * listed ROEs, a question is put if they disagree or one exists, and then the record is created
 * and the list invalidated.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { createOrFind } from '@/core/http/createOrFind'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { NumberField } from '@/core/ui/form/NumberField'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { say } from '../../common/say'
import type { FinalizedPayrollRow } from '../../ledger/finalizedPayrollRow'
import {
  countryChanges,
  earlierRoeDay,
  type NewRoe,
  paidUntil,
  payslipsSince,
  provincesOf,
  sameRoes,
} from './recordOfEmployment'
import { listRoes, outdatedRoe, roeApi, roeListQuery } from './roeApi'

/**
 * The type parameter keeps the literals, so COUNTRIES yields 'Canada' or 'USA' to its field's
 * onChange and not just any string.
 */
const named = <Value extends string>(values: readonly Value[]) => values.map((value) => ({ value, label: value }))
const COUNTRIES = named(['Canada', 'USA'] as const)
/**
 * Widened to string, since the type prefilled from the employee's summary is free text and may be
 * none of these three.
 */
const EMPLOYMENT_TYPES = named<string>(['Full-time', 'Part-time', 'Contract'])
/**
 * Literal names let roe[name] be typed as a boolean and let one change handler serve the three
 * boxes.
 */
const DEDUCTIONS = [
  ['ei_deductions', 'EI'],
  ['cpp_qpp_deductions', 'CPP/QPP'],
  ['income_tax_deductions', 'Income Tax'],
] as const

interface Props {
  /**
   * May change while the requests behind it come in; fields that nobody has touched follow it.
   */
  prefilled: NewRoe
  /**
   * Has to be the date the payslips were fetched with, so that the check before sending uses the
   * same cache entry.
   */
  hireDate?: string | null
  /**
   * Undefined until they are loaded, and then nothing is summed: hours and pay stay as prefilled
   * or typed.
   */
  payslips?: readonly FinalizedPayrollRow[]
  isPrefilling: boolean
}

/** Key it by employee: what was typed for one is nobody else's. */
export function NewRoeCard({ prefilled, hireDate, payslips, isPrefilling }: Props) {
  // Holds the touched fields alone. A copy of the whole record would freeze the prefilled values
  // as they were at the first render.
  const [edits, setEdits] = useState<Partial<NewRoe>>({})
  // The key mounts this card anew for each employee. A list that is already cached is used as it
  // is, instead of being fetched again at each choice.
  const roes = useQuery({ ...roeListQuery, refetchOnMount: false })
  const { last_day = '' } = edits
  // Without the list nobody knows what an earlier ROE has counted.
  const earlierDay = earlierRoeDay(Number(prefilled.recruiter_id), last_day, payslips, roes.data)
  // With an earlier ROE up to 15 March, a payslip that starts on 10 March is left out and one that
  // starts on 24 March is summed. Undefined without the list and null without a payslip; both add
  // nothing to the record below.
  const paid = roes.data && paidUntil(last_day, payslipsSince(earlierDay, payslips))
  // The order decides: typed hours stay when another last day changes the sum, while untouched pay
  // still follows it. An emptied field counts as typed too, so the sum does not jump back in.
  const roe = { ...prefilled, ...(paid && { hours: paid.hours, pay: paid.pay }), ...edits }
  // Builds on the edits of this render, so a second call in the same event would undo the first.
  // Fields that change together go into one call, as country and province do.
  const change = (changes: Partial<NewRoe>) => setEdits({ ...edits, ...changes })
  const sumHint = paid && `${countOf(paid.count, 'payslip')}, ${formatDate(paid.from)} – ${formatDate(paid.to)}`
  // Number fields take numbers, but the record may hold text, such as the empty string at the
  // start, so text is parsed first. The hint keeps telling what the payslips come to, even beside
  // a typed figure.
  const figure = (name: 'hours' | 'pay') => ({
    value: typeof roe[name] === 'number' ? roe[name] : parseNumber(roe[name]),
    // An emptied field reports null, which the record's type does not allow; it is kept as an
    // empty string.
    onChange: (value: number | null) => change({ [name]: value ?? '' }),
    required: true,
    helperText: sumHint,
    sx: { maxWidth: 'none' },
  })

  const queryClient = useQueryClient()
  const creation = useAction({
    // A listed record is recognised by employee and last day, whatever its hours and pay are.
    // Without a last day none is recognised.
    mutationFn: (sent: NewRoe) =>
      createOrFind(
        () => roeApi.create(sent),
        listRoes,
        (listed) => sameRoes(sent, [listed]).length > 0,
      ),
    // Payroll is checked first, then the list. If the list has no such ROE, payroll's question, or
    // null for none, is passed on as it is. Otherwise both texts go into one dialog, so that
    // neither hides the other.
    async questionBefore(sent) {
      const outdated = await outdatedRoe(queryClient, sent, Number(sent.recruiter_id), hireDate)
      if (!sameRoes(sent, await queryClient.fetchQuery(roeListQuery)).length) return outdated
      const another = `There is an ROE of this employee with the last day ${formatDate(sent.last_day)} already.`
      return {
        title: 'Create another ROE?',
        text: [another, outdated?.text].filter(Boolean).join(' '),
        confirmLabel: 'Create another',
      }
    },
    onSuccess() {
      say('ROE successfully created.', 'success')
      // The form stays filled, so the button waits until the list shows what was made.
      return queryClient.invalidateQueries({ queryKey: roeListQuery.queryKey })
    },
  })

  function submit(event: FormEvent<HTMLElement>) {
    // Without this the browser would send the form itself and reload the page.
    event.preventDefault()
    // Number.isNaN is true of the number NaN alone: such a figure stops the submit, while text,
    // even empty, gets through.
    if (!focusHalfTyped(event.currentTarget) && ![roe.hours, roe.pay].some(Number.isNaN)) creation.run(roe)
  }

  // Switching the country also replaces a province that the new one lacks: ON becomes CA, the
  // first in the list for the USA. The button waits for the ROE list as well, but a list that
  // failed no longer counts as loading, so the form can still be sent with typed figures.
  return (
    <SectionCard title="New ROE">
      <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={submit}>
        <AutoGrid min={230}>
          <SelectField
            label="Country"
            options={COUNTRIES}
            value={roe.country}
            onChange={(country) => change(countryChanges(country, roe))}
          />
          <SelectField
            label={roe.country === 'USA' ? 'State' : 'Province'}
            options={named(provincesOf(roe.country, prefilled))}
            value={roe.province}
            onChange={(province) => change({ province })}
          />
          <SelectField
            label="Employment Type"
            options={EMPLOYMENT_TYPES}
            value={roe.employment_type}
            onChange={(employment_type) => change({ employment_type })}
          />
          <DateField
            label="Last Day"
            size="small"
            required
            value={roe.last_day}
            onChange={({ target }) => change({ last_day: target.value })}
          />
          <NumberField label="Total Hours" {...figure('hours')} />
          <NumberField label="Total Pay" {...figure('pay')} />
          <TextField
            label="Reason"
            required
            value={roe.reason}
            onChange={({ target }) => change({ reason: target.value })}
          />
          <CodeField label="SIN" autoComplete="off" value={roe.sin} onChange={(sin) => change({ sin })} />
        </AutoGrid>
        {earlierDay && (
          <Alert severity="info">
            Hours and pay are counted since the ROE of {formatDate(earlierDay)}. If the new one corrects it, reject the
            earlier one first.
          </Alert>
        )}
        <FailureAlert of={creation} fallback="Failed to create ROE." />
        <Row justify="between">
          <Row>
            {DEDUCTIONS.map(([name, label]) => (
              <SwitchField
                key={name}
                checkbox
                label={label}
                value={roe[name]}
                onChange={(isOn) => change({ [name]: isOn })}
              />
            ))}
          </Row>
          <Button type="submit" variant="contained" loading={creation.isPending || isPrefilling || roes.isLoading}>
            Create ROE
          </Button>
        </Row>
      </Stack>
    </SectionCard>
  )
}
