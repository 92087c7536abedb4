import { isKnownTimezone } from '@/core/dates/zones'
import { formatSlotDate } from '../../interview/formatSlotDate'
import { type InterviewSlot, slotDateIn, slotTimes, zoneOfSlot } from '../../interview/interviewSlot'

/** A slot on its own clock and, where that is another one, on the candidate's. */
export function describeSlotChoice(slot: InterviewSlot, listZone: string, candidateZone: string): string {
  const slotZone = zoneOfSlot(slot, listZone)
  // The zone field reports every keystroke, and half a name is no zone.
  const zones = candidateZone !== slotZone && isKnownTimezone(candidateZone) ? [slotZone, candidateZone] : [slotZone]
  const times = zones.map((zone) => {
    const date = slotDateIn(slot, listZone, zone)
    const day = date === slot.date ? '' : `${formatSlotDate(date)}, `
    return `${day}${slotTimes(slot, listZone, zone).join(' to ')} (${zone})`
  })
  return `${formatSlotDate(slot.date)} — ${times.join(' · ')}`
}
