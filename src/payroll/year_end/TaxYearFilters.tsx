/*
 * Renders the filter card for a tax year and its staff, and the button that downloads a year's
 * forms as one ZIP. The filters keep no state of their own: a change goes to the caller as a
 * complete new choice, built from the current value and the part that changed.
 */
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { downloadFile } from '../common/payrollFiles'
import { ALL_STAFF, type PayrollStaffChoice, StaffFields } from '../common/StaffFields'
import { outdatedInYear } from './payrollBoxes'
import type { FormDesk } from './useFormDesk'
import { DUE_TAX_YEAR, type TaxFormType, taxYearOptions } from './yearEndForms'

interface TaxYearChoice extends PayrollStaffChoice {
  year: number
}

export const DUE_FORMS: TaxYearChoice = { ...ALL_STAFF, year: DUE_TAX_YEAR }

const YEARS = taxYearOptions.map((value) => ({ value, label: value }))

interface Props {
  title: string
  description?: string
  value: TaxYearChoice
  onChange: (choice: TaxYearChoice) => void
  /** The buttons that act on the whole year. */
  children: ReactNode
}

/**
 * The current value is spread first and the changed part after it, so picking another year keeps
 * the chosen staff.
 */
export const TaxYearFilters = ({ title, description, value, onChange, children }: Props) => (
  <SectionCard title={title} description={description} actions={children}>
    <FilterBar>
      <SelectField
        label="Tax Year"
        options={YEARS}
        value={value.year}
        onChange={(year) => onChange({ ...value, year })}
      />
      <StaffFields value={value} onChange={(staff) => onChange({ ...value, ...staff })} allEmployees="All employees" />
    </FilterBar>
  </SectionCard>
)

export function PdfZipButton({ type, year, desk }: { type: TaxFormType; year: number; desk: FormDesk }) {
  // The desk gets functions and not a started download, which leaves room for the question about
  // outdated forms. Only the type and the year go into the request, so the staff filters do not
  // narrow the ZIP. For t4 and 2024 the file is t4_batch_2024.zip.
  const download = () =>
    desk.take({
      send: () => downloadFile(`/yearend/${type}/${year}/download-batch`, `${type}_batch_${year}.zip`),
      questionBefore: () => outdatedInYear(type, year),
      failureText: 'ZIP download failed.',
    })
  return (
    <Button variant="outlined" size="small" disabled={desk.isBusy} onClick={download}>
      Download PDF ZIP
    </Button>
  )
}
