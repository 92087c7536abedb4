import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { type ChangeEvent, type FormEvent, useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { tell } from '../../common/tell'
import type { FinalizedPayrollRow } from '../../ledger/finalizedPayrollRow'
import { countryChanges, impersonalEdits, type NewRoe, paidUntil, provincesOf, sameRoes } from './recordOfEmployment'
import { roeApi, roeListQuery } from './roeApi'

const named = <Value extends string>(values: readonly Value[]) => values.map((value) => ({ value, label: value }))
const COUNTRIES = named(['Canada', 'USA'] as const)
const EMPLOYMENT_TYPES = named<string>(['Full-time', 'Part-time', 'Contract'])
const DEDUCTIONS = [
  ['ei_deductions', 'EI'],
  ['cpp_qpp_deductions', 'CPP/QPP'],
  ['income_tax_deductions', 'Income Tax'],
] as const
const DECIMAL = { htmlInput: { inputMode: 'decimal' } } as const

interface Props {
  prefilled: NewRoe
  payslips?: readonly FinalizedPayrollRow[]
  isPrefilling: boolean
}

export function NewRoeCard({ prefilled, payslips, isPrefilling }: Props) {
  const [typed, setTyped] = useState({ of: prefilled.recruiter_id, edits: {} as Partial<NewRoe> })
  if (typed.of !== prefilled.recruiter_id) setTyped({ of: prefilled.recruiter_id, edits: impersonalEdits(typed.edits) })
  const paid = paidUntil(typed.edits.last_day ?? '', payslips)
  const roe = { ...prefilled, ...(paid && { hours: paid.hours, pay: paid.pay }), ...typed.edits }
  const change = (changes: Partial<NewRoe>) => setTyped({ ...typed, edits: { ...typed.edits, ...changes } })
  const text = (name: 'hours' | 'pay' | 'reason' | 'sin') => ({
    value: roe[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  })
  const sumHint = paid && `${countOf(paid.count, 'payslip')}, ${formatDate(paid.from)} – ${formatDate(paid.to)}`

  const queryClient = useQueryClient()
  const roes = useQuery(roeListQuery)
  const existing = sameRoes(roe, roes.data)
  const [isAsking, setIsAsking] = useState(false)
  const creation = useAction({
    mutationFn: roeApi.create,
    findDone: async (sent) => sameRoes(sent, await queryClient.fetchQuery(roeListQuery)).length > existing.length,
    onSuccess() {
      tell('ROE successfully created.', 'success')
      // The form stays filled, so the button waits until the list shows what was made.
      return queryClient.invalidateQueries({ queryKey: roeListQuery.queryKey })
    },
  })

  function submit(event: FormEvent) {
    event.preventDefault()
    if (existing.length) setIsAsking(true)
    else creation.run(roe)
  }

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
          <TextField label="Total Hours" required slotProps={DECIMAL} helperText={sumHint} {...text('hours')} />
          <TextField label="Total Pay" required slotProps={DECIMAL} helperText={sumHint} {...text('pay')} />
          <TextField label="Reason" required {...text('reason')} />
          <TextField label="SIN" autoComplete="off" {...text('sin')} />
        </AutoGrid>
        {creation.variables?.recruiter_id === roe.recruiter_id && (
          <FailureAlert error={creation.error} fallback="Failed to create ROE." />
        )}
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
          <Button type="submit" variant="contained" loading={creation.isPending || isPrefilling}>
            Create ROE
          </Button>
        </Row>
      </Stack>
      {isAsking && (
        <ConfirmDialog
          open
          title="Create another ROE?"
          confirmLabel="Create another"
          onConfirm={() => {
            setIsAsking(false)
            creation.run(roe)
          }}
          onClose={() => setIsAsking(false)}
        >
          {`There is an ROE of this employee with the last day ${formatDate(roe.last_day)} already.`}
        </ConfirmDialog>
      )}
    </SectionCard>
  )
}
