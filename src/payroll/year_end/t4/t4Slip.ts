import { parseNumber } from '@/core/ui/form/parseNumber'
import { mapFields } from '../../common/payrollRecord'
import type { Boxes, TaxForm } from '../yearEndForms'

export const T4_BOXES = [
  { key: 'box14', label: 'Employment income' },
  { key: 'box16', label: 'CPP' },
  { key: 'box18', label: 'EI' },
  { key: 'box22', label: 'Tax' },
  { key: 'box24', label: 'EI ins. earnings' },
  { key: 'box26', label: 'CPP/QPP earnings' },
  { key: 'box40', label: 'Taxable benefits' },
  { key: 'box44', label: 'Union dues' },
  { key: 'box46', label: 'Charitable' },
] as const

/** A slip's boxes as the dialog edits them: amounts may be stored as texts. */
export const boxesOf = ({ json_boxes }: TaxForm): Boxes => ({
  ...json_boxes,
  ...mapFields(
    T4_BOXES.map(({ key }) => key),
    (key) => parseNumber(String(json_boxes?.[key] ?? '')),
  ),
})

export interface T4Slip extends TaxForm {
  created_at?: string
}

export interface T4YearSummary {
  slip_count?: number
  total_gross_pay?: number
  total_tax?: number
  total_cpp?: number
  total_ei?: number
  certified_by?: string | null
  certified_at?: string | null
}

/** The back end's check of one slip against the rules of the CRA. */
export interface T4ValidationResult {
  valid?: boolean
  errors?: unknown[]
  warnings?: unknown[]
}

/** A check with the boxes that it was made on. */
export interface SlipCheck {
  result: T4ValidationResult
  boxes: T4Slip['json_boxes']
}

/** Amounts that have changed since were never checked. */
export const checkOf = ({ json_boxes }: T4Slip, check?: SlipCheck) =>
  check && JSON.stringify(check.boxes) === JSON.stringify(json_boxes) ? check.result : undefined

/** What the check found, where the back end says it in words. */
export const checkFindings = ({ errors, warnings }: T4ValidationResult) =>
  [...(errors ?? []), ...(warnings ?? [])].filter((finding) => typeof finding === 'string').join(' ')

export const checkCaption = ({ valid, errors, warnings }: T4ValidationResult) =>
  valid ? 'CRA check: OK' : `CRA check: ${errors?.length ?? 0} errors, ${warnings?.length ?? 0} warnings`
