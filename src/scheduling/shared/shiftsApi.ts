// The manager's requests on shifts: a range of them, creating, changing, deleting and the export.
import { queryOptions } from '@tanstack/react-query'
import { addDays } from '@/core/dates/formatDate'
import { saveFile } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { BreakFields } from './breakPolicy'
import type { Shift, ShiftStatus } from './shift'

interface ShiftRangeFilter {
  start_date: string
  end_date: string
  recruiter_ids: readonly number[]
}

export interface ShiftBody extends Partial<BreakFields> {
  recruiter_id?: number | string | null
  date?: string
  /** Wall-clock texts without an offset: "2025-03-10T09:00". */
  clock_in?: string
  clock_out?: string
  /** A new shift that is made from a slot sends this in place of its date and times. */
  availability_id?: number | null
  location?: string | null
  note?: string | null
  role?: string | null
  status?: ShiftStatus
  created_by?: string | number | null
}

const SHIFTS = '/automation/shifts'

const rangeParams = (range: ShiftRangeFilter) => ({ ...range, recruiter_ids: range.recruiter_ids.join(',') })

/** The shifts as they are stored: pass each through `decorateShift` with the loaded employees. */
export async function listShifts(range: ShiftRangeFilter): Promise<Shift[]> {
  const { data } = await apiClient.get(`${SHIFTS}/range`, { params: rangeParams(range) })
  return listIn<Shift>(data, 'shifts')
}

/** Loaded shifts, or those of time entries, as they are stored by now, without those that are gone from their days. */
export async function storedShifts(
  loaded: readonly (Pick<Shift, 'date' | 'recruiter_id'> & { id: number | string })[],
): Promise<Shift[]> {
  const dates = loaded.flatMap(({ date }) => date ?? []).sort()
  const recruiter_ids = [...new Set(loaded.flatMap(({ recruiter_id }) => recruiter_id ?? []))]
  const stored = await listShifts({ start_date: dates[0] ?? '', end_date: dates.at(-1) ?? '', recruiter_ids })
  const ids = new Set(loaded.map(({ id }) => id))
  return stored.filter(({ id }) => ids.has(id))
}

export const movedError = (whatHas: string) =>
  new UserError(`${whatHas} been moved, swapped or deleted meanwhile. Close this to see the schedule as it is now.`, {
    // Reads as the back end's own refusal, after which the screen loads anew.
    cause: { response: { status: 409 } },
  })

/**
 * An employee's shifts around a loaded one, and that one itself as it is stored by now: shifts are not polled, and it may have
 * been clocked or approved since. One that stands on another day than its own or `date`, or belongs to somebody else by now, is
 * not the shift that the user means.
 */
export async function readAround(loaded: Shift, date = loaded.date) {
  const dates = [loaded.date, date].flatMap((day) => day ?? []).sort()
  const [first, last] = [dates[0], dates.at(-1)]
  if (!first || !last || !loaded.recruiter_id) return { shift: loaded, around: [] }
  const range = { start_date: addDays(first, -1), end_date: addDays(last, 1), recruiter_ids: [loaded.recruiter_id] }
  const around = await listShifts(range)
  return { shift: around.find((one) => one.id === loaded.id && dates.includes(one.date ?? '')), around }
}

/** Every loaded range, for `invalidates`. */
export const allShiftQueries = { queryKey: ['shifts'] }

export const shiftsQuery = (range: ShiftRangeFilter) =>
  queryOptions({ queryKey: [...allShiftQueries.queryKey, range], queryFn: () => listShifts(range) })

/** The times of a shift's body. Both stand on its date, also the end of a night shift. */
export const shiftTimeFields = (date: string, startTime: string, endTime: string) => ({
  date,
  clock_in: `${date}T${startTime}`,
  clock_out: `${date}T${endTime}`,
})

export const createShift = (body: ShiftBody) => bodyOf(apiClient.post(`${SHIFTS}/create`, body))

function sayWhenGone(error: unknown): never {
  if (errorStatus(error) !== 404) throw error
  throw new UserError('This shift is no longer on the schedule.', { cause: error })
}

export const updateShift = (id: number, changes: ShiftBody) =>
  bodyOf(apiClient.put(`${SHIFTS}/update/${pathSegment(id)}`, changes)).catch(sayWhenGone)

export const deleteShift = (id: number) =>
  bodyOf(apiClient.delete(`${SHIFTS}/delete/${pathSegment(id)}`)).catch(sayWhenGone)

export const deleteShifts = (ids: readonly number[]) =>
  bodyOf(apiClient.post<{ message?: string }>(`${SHIFTS}/delete-bulk`, { shift_ids: ids }))

export async function exportShifts(range: ShiftRangeFilter) {
  const { data } = await apiClient.get<Blob>(`${SHIFTS}/export`, { params: rangeParams(range), responseType: 'blob' })
  saveFile(data, 'shifts.csv')
}
