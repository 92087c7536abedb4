/*
 * Gives the studio's finished shifts their attestations and photos. The time policy is saved at
 * once, while the rows wait in seeders registered with the store, all working from one reading of
 * the clock. workedShifts supplies the clocked-out shifts, newest first, and both attestations and
 * photos pick theirs by position in that order. They build on the punches that schedule.ts seeds,
 * so the results shift with the hour at which the sandbox starts.
 */
import type { AttestationTrigger } from '@/time/shared/attestations'
import type { Backend } from '../../core/backend'
import { drawPicture } from '../../core/pictures'
import { iso, minutes } from '../../core/zoneDay'
import { SUNRISE_ID } from '../companies'
import { seedFile } from '../files'
import type { StoredShift } from '../schedule'
import { missingBreakMinutes, saveTimePolicy, timePolicyOf, WEAK_ACCURACY_M } from '../timeRecords'

const DAY = minutes(24 * 60)
const [ELIAS, SOFIA, AMIRA] = [2, 3, 4]

/**
 * A shift with its clock-out as a number, and a staff id that is never null, so callers can
 * compare both directly.
 */
type Worked = StoredShift & { recruiter_id: number; endedAt: number }

/** Sunrise's shifts that were clocked out in the last days, newest first. */
const workedShifts = ({ store }: Backend, present: number, days: number): Worked[] =>
  store
    .table('shifts')
    .list(({ company_id, punch_out }) => company_id === SUNRISE_ID && punch_out)
    .map((shift) => ({
      ...shift,
      recruiter_id: shift.recruiter_id ?? 0,
      endedAt: Date.parse(shift.punch_out?.at ?? ''),
    }))
    .filter(({ endedAt }) => endedAt < present && endedAt > present - days * DAY)
    .sort((a, b) => b.endedAt - a.endedAt)

function seedAttestations(backend: Backend, present: number) {
  const policy = timePolicyOf(backend, SUNRISE_ID)
  const add = (shift: Worked, trigger_type: AttestationTrigger, response_value: string | null, comment = '') => {
    // The answer follows the shift: once the manager has approved it, its attestation counts as
    // reviewed. Without an answer the row stays pending and has no submission time.
    const answered = shift.status === 'approved' ? 'reviewed' : 'submitted'
    backend.store.table('shift_attestations').insert({
      company_id: SUNRISE_ID,
      shift_id: shift.id,
      recruiter_id: shift.recruiter_id,
      trigger_type,
      status: response_value ? answered : 'pending',
      response_value,
      comment,
      created_at: iso(shift.endedAt),
      submitted_at: response_value && iso(shift.endedAt),
    })
  }
  // The index is the shift's rank from the newest. Ranks 1, 7 and 13 stay unanswered, rank 4
  // reports an injury, the others below 14 say yes, and older shifts get no injury question. The
  // short-break check stands apart, so one shift can receive both rows.
  for (const [index, shift] of workedShifts(backend, present, 30).entries()) {
    if (missingBreakMinutes(shift, policy) > 0) add(shift, 'short_break', 'workload', 'A client came early.')
    // The two demo employees owe no answer, so that their page opens without a question.
    if (index % 6 === 1 && index < 14 && ![ELIAS, SOFIA].includes(shift.recruiter_id)) add(shift, 'injury_free', null)
    else if (index === 4) add(shift, 'injury_free', 'no', 'Nicked a finger; plaster from the first-aid box.')
    else if (index < 14) add(shift, 'injury_free', 'yes')
  }
}

/**
 * `shiftsAgo` counts back through that person's own finished shifts, 0 being the latest. Two rows
 * with the same person and number put two photos on one shift. The name containing "blocked"
 * matches the pattern in files.ts, so that photo shows a blocked scan.
 */
const PHOTOS: [staffId: number, shiftsAgo: number, picture: string, name: string, note: string][] = [
  [ELIAS, 0, 'interior-room-sage', 'treatment-room-2', 'Room 2 reset for the morning.'],
  [ELIAS, 0, 'product-oil-sunrise', 'oil-shelf', 'Room 2 reset for the morning.'],
  [ELIAS, 2, 'treatment-massage-lake', 'new-table', 'The new table is set up.'],
  [SOFIA, 0, 'interior-salon-blush', 'station-3', 'Station 3 after closing.'],
  [SOFIA, 0, 'product-shampoo-blush', 'retail-shelf', 'Station 3 after closing.'],
  [SOFIA, 3, 'interior-reception-sunrise', 'blocked-scan-front-desk', ''],
  [AMIRA, 1, 'product-serum-lake', 'delivery', 'Two boxes arrived dented.'],
]

function seedPhotos(backend: Backend, present: number) {
  const worked = workedShifts(backend, present, 21)
  for (const [staffId, shiftsAgo, picture, name, note] of PHOTOS) {
    // Filtering keeps the newest-first order, which is what makes the index mean "shifts ago".
    // Somebody with too few shifts in the 21 days simply gets no photo.
    const shift = worked.filter(({ recruiter_id }) => recruiter_id === staffId)[shiftsAgo]
    if (!shift) continue
    const created_at = iso(shift.endedAt - minutes(10))
    const atStudio = { lat: 43.6406, lng: -79.3776, accuracy_m: 18, captured_at: created_at }
    backend.store.table('field_photos').insert({
      company_id: SUNRISE_ID,
      shift_id: shift.id,
      recruiter_id: staffId,
      file_id: seedFile(backend, SUNRISE_ID, `${name}.svg`, drawPicture(picture), 'image/svg+xml').id,
      note,
      location: staffId === AMIRA ? { permission_state: 'denied' } : { ...atStudio, permission_state: 'granted' },
      is_archived: false,
      created_at,
    })
  }
}

/** The latest shift that was begun far from the studio has a photo from there, for whoever follows up its risk score. */
function seedHomeVisit(backend: Backend, present: number) {
  // Ten minutes are added because the photo is dated that long after the start and must not lie in
  // the future. Shifts still running qualify too, unlike in workedShifts.
  const shift = backend.store
    .table('shifts')
    .list(({ company_id, start }) => company_id === SUNRISE_ID && Date.parse(start) + minutes(10) < present)
    .filter(({ recruiter_id }) => recruiter_id !== ELIAS && recruiter_id !== SOFIA)
    .sort((a, b) => b.start.localeCompare(a.start))
    .find(({ punch_in }) => (punch_in?.place?.accuracy_m ?? 0) > WEAK_ACCURACY_M)
  // Besides ending the search when nothing matched, this narrows the types for the lines below.
  if (!shift?.recruiter_id || !shift.punch_in?.place) return
  // Reuses the punch's own position, so photo and clock-in agree on where the person was.
  const { latitude: lat, longitude: lng, accuracy_m } = shift.punch_in.place
  const created_at = iso(Date.parse(shift.start) + minutes(10))
  backend.store.table('field_photos').insert({
    company_id: SUNRISE_ID,
    shift_id: shift.id,
    recruiter_id: shift.recruiter_id,
    file_id: seedFile(backend, SUNRISE_ID, 'home-visit.svg', drawPicture('interior-room-lake'), 'image/svg+xml').id,
    note: 'Home visit; clocked in on the client’s computer.',
    location: { lat, lng, accuracy_m, captured_at: created_at, permission_state: 'weak_accuracy' },
    is_archived: false,
    created_at,
  })
}

export function seedTimeRecords(backend: Backend) {
  const present = backend.now().toMillis()
  // Saved before the seeders are registered, because seedAttestations reads the policy to decide
  // which breaks were too short.
  saveTimePolicy(backend, SUNRISE_ID, {
    enable_shift_attestations: true,
    require_injury_free_attestation: true,
    punch_location_mode: 'optional',
    // The demo employee's shift begins with the sandbox, and can be clocked for as long as it lasts.
    allow_late_clock_in_minutes: 480,
  })
  backend.store.seedOnUse(['shift_attestations'], () => seedAttestations(backend, present))
  // Both share one seeder, so the table is filled with the ordinary photos and the home visit
  // together.
  backend.store.seedOnUse(['field_photos'], () => {
    seedPhotos(backend, present)
    seedHomeVisit(backend, present)
  })
}
