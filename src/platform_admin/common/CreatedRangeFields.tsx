import { DateRangeField } from '@/core/dates/DateRangeField'

/** Two calendar dates; either is empty while it is not chosen. */
interface CreatedRange {
  created_from: string
  created_to: string
}

interface Props {
  value: CreatedRange
  onChange: (range: CreatedRange) => void
}

export const CreatedRangeFields = ({ value, onChange }: Props) => (
  <DateRangeField
    fromLabel="Created from"
    toLabel="Created to"
    value={{ from: value.created_from, to: value.created_to }}
    onChange={({ from, to }) => onChange({ created_from: from, created_to: to })}
  />
)
