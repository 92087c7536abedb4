/*
 * Shows the filters of the payroll ledger and the button that loads it. The form keeps no copy of
 * the choice: an edit is merged into `value` and handed up whole through `onChange`, and the
 * parent passes the result back down. Editing does not load anything; that waits for `onLoad`,
 * which needs both dates.
 */
import TextField from '@mui/material/TextField'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { isCompleteRange } from '@/core/dates/dateRange'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { HintedButton } from '../common/HintedButton'
import { type PayrollStaffChoice, StaffFields, useEmployeeDirectory } from '../common/StaffFields'
import { hasPreviewOnly, type LedgerFilter } from './ledgerApi'

export type LedgerChoice = LedgerFilter & PayrollStaffChoice

const REGIONS = optionsOf<string>({ '': 'All', ca: 'Canada', qc: 'Quebec', us: 'US', other: 'Other' })

interface Props {
  value: LedgerChoice
  onChange: (choice: LedgerChoice) => void
  onLoad: () => void
}

export function LedgerFilters({ value, onChange, onLoad }: Props) {
  const { directory } = useEmployeeDirectory(value)
  const change = (changes: Partial<LedgerChoice>) => onChange({ ...value, ...changes })

  // Staff and region edits come through here, because either may lead to payroll that exists as a
  // preview only. Such a choice combined with "finalized only" would ask for rows that cannot be
  // there.
  function changeWho(changes: Partial<LedgerChoice>) {
    // `changes` carries just the edited fields, so the check needs them merged over the current
    // value.
    const { region, employeeId } = { ...value, ...changes }
    const isPreviewOnly = hasPreviewOnly(region, directory.get(Number(employeeId)))
    // The switch is turned off here but not back on: after leaving such a region, it stays off
    // until the user sets it.
    change(isPreviewOnly ? { ...changes, finalizedOnly: false } : changes)
  }

  return (
    <>
      <FilterBar>
        <StaffFields value={value} onChange={changeWho} allEmployees="All Employees" />
        <SwitchField
          label="Show finalized only"
          value={value.finalizedOnly}
          onChange={(finalizedOnly) => change({ finalizedOnly })}
        />
      </FilterBar>
      <FilterBar>
        <SelectField
          label="Region"
          options={REGIONS}
          value={value.region}
          onChange={(region) => changeWho({ region })}
        />
        <DateRangeField fromLabel="Start date" toLabel="End date" value={value} onChange={change} />
        <TextField
          label="Month (YYYY-MM)"
          value={value.month}
          onChange={({ target }) => change({ month: target.value })}
        />
        <HintedButton
          variant="contained"
          hint={isCompleteRange(value) ? '' : 'Choose the start and the end date first.'}
          disabled={!isCompleteRange(value)}
          onClick={onLoad}
        >
          Load data
        </HintedButton>
      </FilterBar>
    </>
  )
}
