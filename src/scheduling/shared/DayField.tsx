import { DateField } from '@/core/dates/DateField'
import { todayIn } from '@/core/dates/formatDate'

interface Props {
  label: string
  value: string
  onChange: (date: string) => void
}

/** Falls back to today when it is left empty. A date that is half typed reads as empty too, so not before. */
export const DayField = ({ onChange, ...field }: Props) => (
  <DateField
    {...field}
    onChange={({ target }) => onChange(target.value)}
    onBlur={({ currentTarget, relatedTarget }) => {
      if (!field.value && !currentTarget.contains(relatedTarget)) onChange(todayIn())
    }}
  />
)
