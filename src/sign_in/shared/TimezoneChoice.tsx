/*
 * Shows the time zone of an account form and lets it be changed. A customer first gets a note with
 * a button that opens and closes the picker, while other roles get the picker at once. The
 * picker's code loads later; until then, or for good if loading fails, a disabled text field shows
 * the same zone.
 */
import { useState } from 'react'
import { formatTimezoneLabel } from '@/core/dates/zones'
import { laterPart } from './laterPart'
import { TextInput } from './TextInput'
import { TimezoneDetectedNote } from './TimezoneDetectedNote'

interface PickerProps {
  value: string
  onChange: (zone: string) => void
  required?: boolean
}

/**
 * Takes the picker's props but leaves `onChange` unused, so the form keeps the zone it had while
 * this field is shown.
 */
const DetectedTimezone = ({ value, required }: PickerProps) => (
  <TextInput
    label="Timezone"
    disabled
    required={required}
    value={formatTimezoneLabel(value)}
    helperText="Detected automatically when possible. You can still search any IANA timezone if needed."
    sx={{ mb: '40px' }}
  />
)

const TimezoneSelect = laterPart<PickerProps>(
  async () => (await import('@/core/dates/TimezoneSelect')).TimezoneSelect,
  { Placeholder: DetectedTimezone, StandIn: DetectedTimezone },
)

/** The time zone of an account: customers see the detected one first, everybody else the picker. */
export function TimezoneChoice({ role, ...picker }: PickerProps & { role: string }) {
  const [isOpen, setIsOpen] = useState(false)
  const isCustomer = role === 'customer'
  return (
    <>
      {isCustomer && <TimezoneDetectedNote zone={picker.value} isOpen={isOpen} onToggle={() => setIsOpen(!isOpen)} />}
      {(!isCustomer || isOpen) && <TimezoneSelect {...picker} />}
    </>
  )
}
