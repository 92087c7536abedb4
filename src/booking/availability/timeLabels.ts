import { isGroupSlotFull, isSlotBookable, seatsLeftLabel } from '../shared/slot_picker/slotRules'
import { type MergedTimeSlot, momentOf, type TimeProvider } from './mergedTimes'

const providersAvailable = (count: number) => `${count} ${count === 1 ? 'provider' : 'providers'} available`

const openProviders = ({ providers }: MergedTimeSlot) => providers.filter(isSlotBookable).length

/** "1 provider available", of those who can still be booked at that time. */
export const providersText = (time: MergedTimeSlot): string => providersAvailable(openProviders(time))

/** What a time's button says, and what it explains when pointed at. */
export function timeButtonTexts(time: MergedTimeSlot, zone: string, isSelected: boolean) {
  const isOpen = isSlotBookable(time)
  const isFull = isGroupSlotFull(time)
  const choices = openProviders(time)
  const taken = isFull ? ' • Full' : ' • booked'
  return {
    title: isOpen ? `${providersText(time)} at this time` : `This slot is ${isFull ? 'full' : 'already booked'}`,
    label: [
      momentOf(time, zone)?.clock,
      choices > 1 && ` • ${choices} providers`,
      !isOpen && taken,
      isSelected && seatsLeftLabel(time),
    ]
      .filter(Boolean)
      .join(''),
    /** The seats of a time are those of the provider who has most. */
    variesByProvider: isSelected && choices > 1 && seatsLeftLabel(time) !== '',
  }
}

/** The seats that one provider has left, for a session that several clients share. */
export function providerSeatsText(provider: TimeProvider): string {
  if (provider.mode !== 'group' || provider.seats_left === undefined) return ''
  return provider.seats_left > 0 ? `Seats left: ${provider.seats_left}` : 'Full'
}
