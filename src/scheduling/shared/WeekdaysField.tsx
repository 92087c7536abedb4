import { CheckboxSelect } from '../fields/CheckboxSelect'
import { smartShiftWeekdays } from './weekdays'

interface Props {
  label: string
  /** From 0 = Monday, in the order in which they were picked. */
  value: number[]
  onChange: (days: number[]) => void
  helperText?: string
}

export const WeekdaysField = (props: Props) => <CheckboxSelect {...props} options={smartShiftWeekdays} emptyText="" />
