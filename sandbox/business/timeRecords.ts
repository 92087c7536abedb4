// What the clock leaves behind besides the punches: the policy, attestations and photos of shifts.
import { defaultClockInPolicy } from '@/settings/workspace/clockInPolicy'
import type { AttestationStatus, AttestationTrigger, ShiftAttestation } from '@/time/shared/attestations'
import type { FieldPhoto, PhotoLocation } from '@/time/shared/fieldPhotos'
import type { PunchLocation } from '@/time/shared/punchLocations'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import type { Backend } from '../core/backend'
import type { OfTenant } from '../core/store'
import { minutes, mondayOf, wallClock } from '../core/zoneDay'
import { scanStatus } from './files'
import { breakMinutesTaken, LONG_SHIFT_MINUTES, type Punch, type StoredShift, workedHours } from './schedule'
import { type StaffMember, staffBrief } from './staff'

/**
 * Extends the policy with the row's `id` and `company_id`. A tenant has one row at most as long as
 * writes go through `saveTimePolicy`, which inserts only when it finds none.
 */
export interface StoredTimePolicy extends OfTenant, TimeTrackingPolicy {}

/**
 * One question put to one employee about one shift. It starts as `pending` with no response and no
 * `submitted_at`; `created_at` is the moment of the clock-out, not of the insert.
 */
export interface StoredAttestation extends OfTenant {
  shift_id: number
  recruiter_id: number
  trigger_type: AttestationTrigger
  status: AttestationStatus
  response_value: string | null
  comment: string
  created_at: string
  submitted_at: string | null
}

/**
 * Holds only references to the shift, the employee and the file, so `fieldPhotoView` looks up
 * names, sizes and the scan's state at each reading.
 */
export interface StoredFieldPhoto extends OfTenant {
  shift_id: number
  recruiter_id: number
  /** Among the stored files. */
  file_id: number
  note: string
  /** Null when the policy asked for none. */
  location: PunchLocation | null
  is_archived: boolean
  created_at: string
}

/**
 * Merges these tables into the store's `Tables`, which is what lets `store.table('time_policies')`
 * and the others return typed rows.
 */
declare module '../core/store' {
  interface Tables {
    time_policies: StoredTimePolicy
    shift_attestations: StoredAttestation
    field_photos: StoredFieldPhoto
  }
}

declare module './schedule' {
  interface Punch {
    /** What the device sent with the punch, refusals included; demo punches have only their `place`. */
    evidence?: PunchLocation
  }
}

const storedPolicy = ({ store }: Backend, company_id: number) =>
  store.table('time_policies').find((row) => row.company_id === company_id)

/** A tenant's clock-in policy; the defaults until it saves one. */
export function timePolicyOf(backend: Backend, company_id: number): TimeTrackingPolicy {
  // The placeholder row gives the destructuring something to take apart when nothing is saved.
  // Dropping `id` and `company_id` keeps the row's own keys out of the returned policy.
  const { id: _, company_id: __, ...policy } = storedPolicy(backend, company_id) ?? { id: 0, company_id }
  // Saved fields come last and win; a field that the saved row lacks falls back to its default.
  return { ...defaultClockInPolicy, ...policy }
}

export function saveTimePolicy(backend: Backend, company_id: number, changes: Partial<TimeTrackingPolicy>) {
  const policies = backend.store.table('time_policies')
  const stored = storedPolicy(backend, company_id)
  // An update passes on just the changed fields, while the first save writes a full policy with
  // the changes laid over the defaults.
  if (stored) policies.update(stored.id, changes)
  else policies.insert({ ...defaultClockInPolicy, ...changes, company_id })
}

/** The hours of a week beyond which work is overtime. */
export const WEEKLY_HOURS = 40
/**
 * Month and day as they stand in an ISO date, so the same days count in every year.
 */
const HOLIDAYS = { us: ['01-01', '07-04', '12-25'], ca: ['01-01', '07-01', '12-25'] }
type HolidayCountry = keyof typeof HOLIDAYS

/**
 * Anything but 'USA', a missing employee included, counts as Canada.
 */
export const holidayCountry = (member?: Pick<StaffMember, 'country'>): HolidayCountry =>
  member?.country === 'USA' ? 'us' : 'ca'

/**
 * Cuts the year off: '2025-07-04' becomes '07-04', a holiday for `us` but not for `ca`. The
 * shift's own `date` decides, even if its hours run past midnight.
 */
export const isHoliday = (country: HolidayCountry, { date }: StoredShift) => HOLIDAYS[country].includes(date.slice(5))

/** By shift of one employee, what it adds beyond the regular hours of its week. Holidays, paid at their own rate, do not count. */
export function overtimeHours(country: HolidayCountry, shifts: readonly StoredShift[]): Map<number, number> {
  // Running total of worked hours, keyed by the Monday of each week.
  const weeks = new Map<string, number>()
  // The order matters: hours add up from the earliest shift, so overtime lands on the later shifts
  // of a week. `filter` has already made a new array, so sorting leaves the caller's list alone.
  const counted = shifts.filter((shift) => !isHoliday(country, shift)).sort((a, b) => (a.start < b.start ? -1 : 1))
  return new Map(
    counted.map((shift) => {
      const [week, hours] = [mondayOf(shift.date), workedHours(shift)]
      const soFar = (weeks.get(week) ?? 0) + hours
      weeks.set(week, soFar)
      // With 38 hours before it, a shift of 8 brings the week to 46 and gets min(8, 6) = 6 hours
      // of overtime. The next shift of 8 makes 54 and gets min(8, 14) = 8, since a shift never
      // adds more than its own length.
      return [shift.id, Math.min(hours, Math.max(0, soFar - WEEKLY_HOURS))]
    }),
  )
}

/** A position that is less exact than this counts as weak. */
export const WEAK_ACCURACY_M = 100
const LONG_SHIFT_MS = minutes(LONG_SHIFT_MINUTES)

/** The break minutes that a clocked-out shift of six hours or more lacks. */
export function missingBreakMinutes(shift: StoredShift, policy: TimeTrackingPolicy): number {
  // The length runs from punch to punch, breaks included. A shift that lacks either punch yields
  // 0, and so does one with more break than required; with 30 minutes required and 10 taken, 20
  // are missing.
  const { punch_in, punch_out } = shift
  const isLong = punch_in && punch_out && Date.parse(punch_out.at) - Date.parse(punch_in.at) >= LONG_SHIFT_MS
  return isLong ? Math.max(0, policy.unpaid_break_minutes_over_6h - breakMinutesTaken(shift)) : 0
}

/** Puts the policy's questions to the employee of a shift that has just been clocked out, by them or for them. */
export function askAttestations(backend: Backend, shift: StoredShift) {
  // Call this once per clock-out: it inserts new rows without looking for earlier ones. A shift
  // without an employee or without a clock-out gets no questions.
  const { company_id, recruiter_id, punch_out } = shift
  const policy = timePolicyOf(backend, company_id)
  if (!policy.enable_shift_attestations || !recruiter_id || !punch_out) return
  // Positive when the employee left before the planned end, negative when they stayed longer. The
  // threshold itself does not count as early: with 15 minutes allowed, leaving 15 minutes early
  // asks nothing, 16 does.
  const early = Date.parse(shift.end) - Date.parse(punch_out.at)
  // Each entry is a trigger or `false`. The first one picks between two triggers, so a shift is
  // asked about a short break or a missed one, not both.
  const triggers = [
    missingBreakMinutes(shift, policy) > 0 && (shift.breaks.length ? 'short_break' : 'missed_break'),
    early > minutes(policy.attestation_early_clock_out_threshold_minutes) && 'early_clock_out',
    policy.require_injury_free_attestation && 'injury_free',
  ] as const
  for (const trigger_type of triggers.filter((trigger) => trigger !== false))
    backend.store.table('shift_attestations').insert({
      company_id,
      shift_id: shift.id,
      recruiter_id,
      trigger_type,
      status: 'pending',
      response_value: null,
      comment: '',
      created_at: punch_out.at,
      submitted_at: null,
    })
}

/**
 * Turns a map of stored values and their labels into the options of a choice, in the order
 * written.
 */
const reasons = (labels: Record<string, string>) => ({
  response_type: 'choice',
  options: Object.entries(labels).map(([value, label]) => ({ value, label })),
})
const BREAK_REASONS = reasons({ my_choice: 'It was my choice', workload: 'Work did not allow it', other: 'Other' })

/**
 * Keyed by trigger, so the type demands a question for each one. `injury_free` sets its
 * `response_type` after the spread because `reasons` would otherwise leave it as 'choice'.
 */
const QUESTIONS: Record<AttestationTrigger, Omit<ShiftAttestation, 'id'>> = {
  missed_break: { trigger_label: 'Missed break', prompt_text: 'Why did you not take your break?', ...BREAK_REASONS },
  short_break: {
    trigger_label: 'Short break',
    prompt_text: 'Why was your break shorter than planned?',
    ...BREAK_REASONS,
  },
  early_clock_out: {
    trigger_label: 'Early clock-out',
    prompt_text: 'Why did you clock out before the end of your shift?',
    ...reasons({ manager_approved: 'My manager agreed', work_done: 'The work was done', other: 'Other' }),
  },
  injury_free: {
    trigger_label: 'Injury-free confirmation',
    prompt_text: 'Did you finish this shift free of injury?',
    ...reasons({ yes: 'Yes', no: 'No' }),
    response_type: 'yes_no',
  },
}

/** An attestation as employee and manager read it. */
export function attestationView({ store }: Backend, { company_id: _, ...row }: StoredAttestation): ShiftAttestation {
  const shift = store.table('shifts').get(row.shift_id)
  const member = store.table('staff').get(row.recruiter_id)
  // Gives the punch's time in the shift's time zone, with the date in front when it falls on
  // another day than the shift's, as after a night shift. Null without a shift or a punch.
  const local = (punch?: Punch | null) => {
    const clock = shift && punch && wallClock(Date.parse(punch.at), shift.timezone)
    if (!clock) return null
    return clock.date === shift?.date ? clock.start_time : `${clock.date} ${clock.start_time}`
  }
  return {
    ...row,
    ...QUESTIONS[row.trigger_type],
    employee: member && staffBrief(member),
    employee_name: member?.full_name,
    date: shift?.date,
    actual_start_local: local(shift?.punch_in),
    actual_end_local: local(shift?.punch_out),
    break_recorded_minutes: shift && breakMinutesTaken(shift),
    break_expected_minutes: shift?.break_minutes,
  }
}

/**
 * Compares with `undefined` because 0 is a valid coordinate. The label is rounded to five
 * decimals, so 43.653226 reads 43.65323, while the map link keeps the full value.
 */
function placeView(location?: Partial<PunchLocation> | null): PhotoLocation {
  const { lat, lng, accuracy_m, captured_at } = location ?? {}
  if (lat === undefined || lng === undefined) return { has_location: false, label: 'No location captured' }
  const maps_url = `https://www.openstreetmap.org/?mlat=${lat}&mlon=${lng}`
  return { has_location: true, label: `${lat.toFixed(5)}, ${lng.toFixed(5)}`, accuracy_m, captured_at, maps_url }
}

/**
 * Renames the punch's coordinates to those `placeView` reads and takes the punch's time as the
 * time of capture. Without a place the answer is null, not the "No location captured" entry that a
 * photo gets.
 */
const punchPlaceView = (punch?: Punch | null) =>
  punch?.place
    ? placeView({ ...punch.place, lat: punch.place.latitude, lng: punch.place.longitude, captured_at: punch.at })
    : null

const SCAN_LABELS = { pending: 'Security check', scanning: 'Security check', clean: 'Ready', blocked: 'Blocked' }

/** A photo as employee and manager read it. */
export function fieldPhotoView(backend: Backend, photo: StoredFieldPhoto): FieldPhoto {
  const { store } = backend
  const shift = store.table('shifts').get(photo.shift_id)
  const member = store.table('staff').get(photo.recruiter_id)
  const file = store.table('stored_files').get(photo.file_id)
  // A photo whose file record is missing reads as pending, so it is not offered for download.
  const scan = file ? scanStatus(backend, file) : 'pending'
  const clock = (instant: string) => wallClock(Date.parse(instant), shift?.timezone ?? 'UTC').start_time
  // `download_status` repeats the scan's state except that 'clean' becomes 'ready'.
  return {
    id: photo.id,
    shift: shift && {
      id: shift.id,
      type: 'shift',
      date: shift.date,
      start_time: clock(shift.start),
      end_time: clock(shift.end),
    },
    related_shift_id: photo.shift_id,
    uploaded_by: member?.full_name,
    uploaded_by_employee_id: photo.recruiter_id,
    department: store.table('departments').get(member?.department_id) ?? null,
    created_at: photo.created_at,
    file_name: file?.name,
    original_filename: file?.name,
    file_size: file?.size,
    note: photo.note,
    location: placeView(photo.location),
    shift_location: { clock_in: punchPlaceView(shift?.punch_in), clock_out: punchPlaceView(shift?.punch_out) },
    is_download_ready: scan === 'clean',
    scan_status: scan,
    download_status: scan === 'clean' ? 'ready' : scan,
    security_status_label: SCAN_LABELS[scan],
    is_archived: photo.is_archived,
  }
}
