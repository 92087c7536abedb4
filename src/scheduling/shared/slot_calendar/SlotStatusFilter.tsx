/*
 * Filters slots by whether they are booked. `slotStatusOf` turns a slot into a status and
 * `passesStatus` tests it against the chosen ones, while the control keeps no state and hands each
 * new choice to `onChange`.
 */
import { MultiSelect } from '@/core/ui/form/SearchSelect'

export type SlotStatus = 'available' | 'booked'

/**
 * A slot without `booked` counts as available.
 */
export const slotStatusOf = ({ booked }: { booked?: boolean }): SlotStatus => (booked ? 'booked' : 'available')

/** Nothing chosen lets every slot pass. */
export const passesStatus = (chosen: readonly SlotStatus[], status: SlotStatus) =>
  !chosen.length || chosen.includes(status)

interface Props {
  /**
   * Changes the option's wording only; its value stays `booked`.
   */
  bookedLabel: string
  value: readonly SlotStatus[]
  onChange: (statuses: SlotStatus[]) => void
}

export const SlotStatusFilter = ({ bookedLabel, value, onChange }: Props) => (
  <MultiSelect<SlotStatus>
    label="Slot Status"
    placeholder={value.length ? undefined : 'All'}
    options={[
      { value: 'available', label: 'Available' },
      { value: 'booked', label: bookedLabel },
    ]}
    value={value}
    onChange={onChange}
  />
)
