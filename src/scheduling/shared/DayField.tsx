import { DateField } from '@/core/dates/DateField'
import { todayIn } from '@/core/dates/formatDate'

interface Props {
  label: string
  value: string
  onChange: (date: string) => void
}

/** Falls back to today when it is left empty. A mistyped date stays, to be corrected. */
export const DayField = ({ onChange, ...field }: Props) => (
  <DateField
    {...field}
    onChange={({ target }) => onChange(target.value)}
    onBlur={({ target }) => {
      if (!target.value) onChange(todayIn())
    }}
  />
)
