import { queryOptions } from '@tanstack/react-query'
import { DateTime } from 'luxon'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { localStore } from '@/core/storage'
import type { DayAction } from '@/scheduling/shared/dayActions'
import { dayActionTimes, firstAccepted, isSoundRange, removesSlot } from '@/scheduling/shared/dayActions'
import type { MeetingBlock } from '../meetings/meetingBlocks'

interface StoredSlot {
  id: number | string
  availability_id?: number
  recruiter_id?: number
  type?: string
  date: string
  start_time?: string
  end_time?: string
  timezone?: string
  booked?: boolean
  service_name?: string
  created_by_manager?: boolean
  meeting_title?: string
  description?: string
}

export interface Block extends MeetingBlock {
  type?: string
  appointment_id?: number
  service_name?: string
  service_duration_minutes?: number
  service_price?: number
  payment_status?: string
  paid_amount?: number
  notes?: string
}

export const KINDS = {
  available: { label: 'Available', tone: 'success' },
  booked: { label: 'Reserved', tone: 'error' },
  appointment: { label: 'Client Booking', tone: 'primary' },
  candidate: { label: 'Candidate Booking', tone: 'secondary' },
  meeting: { label: 'Meeting', tone: 'info' },
  leave: { label: 'Leave', tone: 'default' },
} as const

export type Kind = keyof typeof KINDS
export type Overlay = Block & { kind: Kind; title: string }
export type CalendarSlot = ReturnType<typeof toCalendarSlot>

export const userZone = () => localStore.get('timezone') || DateTime.local().zoneName
export const clockOf = (instant = '') => DateTime.fromISO(instant).toFormat('HH:mm')

function toCalendarSlot(slot: StoredSlot) {
  const tz = slot.timezone || userZone()
  const startHH = slot.start_time?.slice(0, 5) ?? ''
  const endHH = slot.end_time?.slice(0, 5) ?? ''
  const at = (time: string) => DateTime.fromISO(`${slot.date}T${time}`, { zone: tz }).toUTC().toISO() ?? ''
  const takenAs: Kind = slot.created_by_manager ? 'meeting' : 'booked'
  const kind: Kind = slot.booked ? takenAs : 'available'
  const titles = {
    available: 'Available',
    booked: slot.service_name ?? '',
    meeting: slot.meeting_title || slot.description || 'Meeting',
  }
  return { ...slot, tz, startHH, endHH, startISO: at(startHH), endISO: at(endHH || startHH), kind, title: titles[kind] }
}

async function loadAvailabilityCalendar() {
  const [calendar, blocks] = await Promise.all([
    bodyOf(apiClient.get<{ events?: StoredSlot[] }>('/recruiter/calendar', { params: { view: 'fragments' } })),
    bodyOf(apiClient.get<Record<string, Block[] | undefined>>('/my-availability')),
  ])
  const overlays = (kind: Kind, titleOf: (block: Block) => string | undefined): Overlay[] =>
    (blocks[`${kind}_blocks`] ?? []).map((block) => ({ ...block, kind, title: titleOf(block) || KINDS[kind].label }))
  return {
    slots: (calendar.events ?? [])
      .filter(({ type }) => type === 'availability')
      .map(toCalendarSlot)
      .sort((a, b) => a.startISO.localeCompare(b.startISO)),
    overlays: [
      ...overlays('appointment', (block) => block.service_name || block.candidate_name),
      ...overlays('candidate', (block) => block.candidate_name),
      ...overlays('leave', ({ type }) => type && `Leave: ${type}`),
    ],
  }
}

export const ownCalendarQuery = queryOptions({ queryKey: ['own-availability'], queryFn: loadAvailabilityCalendar })

const pathsTo = (end: string | number) =>
  ['/employee', '/api/employee', '/manager', '/api/manager'].map((prefix) => `${prefix}/availability/${end}`)

export async function deleteAvailabilitySlot(slot: StoredSlot): Promise<boolean> {
  const id = slot.availability_id ?? (typeof slot.id === 'number' ? slot.id : /^avail-(\d+)$/.exec(slot.id)?.[1])
  return id !== undefined && Boolean(await firstAccepted(pathsTo(id), (path) => apiClient.delete(path)))
}

/** When no path accepts the action, the matching free slots are deleted one by one. */
export async function applyDayAvailabilityAction(action: DayAction, date: string, slots: CalendarSlot[]) {
  if (action.mode === 'keep-range' && !isSoundRange(action.first, action.second))
    throw new UserError('Start must be earlier than end.')
  const body = { date, recruiter_id: slots[0]?.recruiter_id, ...dayActionTimes(action) }
  if (await firstAccepted(pathsTo(action.mode), (path) => apiClient.post(path, body))) return

  const outcomes: boolean[] = []
  for (const slot of slots) {
    if (!slot.booked && removesSlot(action, slot.startHH)) outcomes.push(await deleteAvailabilitySlot(slot))
  }
  if (outcomes.includes(false)) throw new UserError('Failed to update availability.')
}
