/*
 * Offers the provinces or states of the chosen region and warns about codes for which payroll can
 * only be previewed. The parent holds the code and decides whether a missing one is an error.
 */
import { SelectField } from '@/core/ui/form/SelectField'
import { isPreviewOnly, type PayrollRegion, payrollRegionStates } from '../shared/payrollRegions'

const RAW_HINT =
  'Payroll finalize is supported only in AK, FL, NV, SD, TX, WA, WY, TN, NH. You can still preview raw payroll data.'
const WASHINGTON_HINT =
  'WA has no state income tax. WA-specific programs (PFML / WA Cares) are not automated and must be handled externally.'

interface Props {
  region: PayrollRegion
  code: string
  /** Nobody knows it, and a preview needs it. */
  isWanted: boolean
  onChange: (code: string) => void
}

export function ProvinceSelect({ region, code, isWanted, onChange }: Props) {
  const options = payrollRegionStates[region].map((value) => ({
    value,
    label: isPreviewOnly(region, value) ? `${value} (Raw mode — finalize blocked)` : value,
  }))
  // Only the first hint that applies is shown, the missing code before the others. The Washington
  // hint is mere information and does not mark the field as an error.
  return (
    <SelectField
      label="Province / State"
      options={options}
      value={code}
      onChange={onChange}
      error={isWanted || isPreviewOnly(region, code)}
      helperText={
        (isWanted && 'Choose where the employee works: the taxes depend on it.') ||
        (isPreviewOnly(region, code) && RAW_HINT) ||
        (region === 'us' && code === 'WA' && WASHINGTON_HINT)
      }
    />
  )
}
