import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { Muted } from '@/core/ui/Muted'
import { payrollBoxesQuery, payrollDiffers } from './payrollBoxes'
import type { TaxForm, TaxFormType } from './yearEndForms'

interface Props {
  type: TaxFormType
  form: TaxForm
  year: number
  /** How the form gets payroll's amounts. */
  children: ReactNode
}

/** Says in a form's row where payroll has moved on since the form was made. */
export function PayrollCheck({ type, form, year, children }: Props) {
  const difference = payrollDiffers(form, useQuery(payrollBoxesQuery(type, form.employee_id, year)).data)
  if (!difference) return null
  return (
    <>
      <Muted variant="caption" component="div" sx={{ color: 'warning.text' }}>
        Differs from finalized payroll, which has {difference}
      </Muted>
      {children}
    </>
  )
}
