import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQueryClient } from '@tanstack/react-query'
import { type ChangeEvent, type FormEvent, useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { tell } from '../../common/tell'
import { countryChanges, impersonalEdits, type NewRoe, provincesOf } from './recordOfEmployment'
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

export function NewRoeCard({ prefilled, isPrefilling }: { prefilled: NewRoe; isPrefilling: boolean }) {
  const [typed, setTyped] = useState({ of: prefilled.recruiter_id, edits: {} as Partial<NewRoe> })
  if (typed.of !== prefilled.recruiter_id) setTyped({ of: prefilled.recruiter_id, edits: impersonalEdits(typed.edits) })
  const roe = { ...prefilled, ...typed.edits }
  const change = (changes: Partial<NewRoe>) => setTyped({ ...typed, edits: { ...typed.edits, ...changes } })
  const text = (name: 'hours' | 'pay' | 'reason' | 'sin') => ({
    value: roe[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => change({ [name]: target.value }),
  })
  const queryClient = useQueryClient()
  const creation = useAction({
    mutationFn: roeApi.create,
    onSuccess: () => tell('ROE successfully created.', 'success'),
    // The form stays filled, so the button waits until the list shows what was made: after a lost answer too.
    onSettled: async (_answer, error) => {
      if (!error || isOutcomeUnknown(error)) await queryClient.invalidateQueries({ queryKey: roeListQuery.queryKey })
    },
  })

  function submit(event: FormEvent) {
    event.preventDefault()
    creation.run(roe)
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
          <TextField label="Total Hours" required slotProps={DECIMAL} {...text('hours')} />
          <TextField label="Total Pay" required slotProps={DECIMAL} {...text('pay')} />
          <TextField label="Reason" required {...text('reason')} />
          <TextField label="SIN" autoComplete="off" {...text('sin')} />
        </AutoGrid>
        {creation.error && creation.variables?.recruiter_id === roe.recruiter_id && (
          <Alert severity="error">
            <AlertTitle>Failed to create ROE.</AlertTitle>
            {errorMessage(creation.error, '')}
          </Alert>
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
    </SectionCard>
  )
}
