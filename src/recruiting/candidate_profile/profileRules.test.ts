// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { conversionOf, intakeSummaryOf, resumeVersionsOf } from './candidate'
import { cleanClientNote, currentBookingOf, formatBookingWhen } from './profileFormats'
import { notifyAtInUtc } from './reminderDraft'

// Covers a named zone, no zone and an unknown zone, which falls back to the raw text. The patterns
// use \s because the space before AM or PM may be a special one, depending on the runtime's locale
// data.
test.each([
  [
    { start_time: '10:30', end_time: '11:00', timezone: 'Asia/Tokyo' },
    /^Mar 1, 2025, 10:30\sAM – 11:00\sAM \(Asia\/Tokyo\)$/,
  ],
  [{ start_time: '23:30' }, /^Mar 1, 2025, 11:30\sPM$/],
  [{ start_time: '10:30', timezone: 'Nowhere/City' }, /^2025-03-01 10:30 \(Nowhere\/City\)$/],
])('a booking %j is written in its own zone', (booking, text) => {
  expect(formatBookingWhen({ date: '2025-03-01', ...booking })).toMatch(text)
})

// The mixed case shows that the lookup ignores it; "withdrawn" stands for a status that is not in
// the table.
test.each([
  [null, true],
  ['Rejected', true],
  ['PENDING', false],
  ['withdrawn', false],
])('with the conversion %s a request is offered: %s', (conversion_status, canRequest) => {
  expect(conversionOf({ conversion_status }).canRequest).toBe(canRequest)
})

test('second sources stand in for what the record lacks', () => {
  const [latest, versions] = [{ missing_required: ['phone'] }, [{ filename: 'old.pdf' }]]
  const candidate = {
    id: 1,
    profile_summary: { sections: [] },
    latest_submission_profile: latest,
    custom_data: { resume_versions: versions },
  }
  // toBe compares identity: the helpers must hand back the source object itself, not a copy.
  expect(intakeSummaryOf(candidate)).toBe(latest)
  expect(resumeVersionsOf(candidate)).toBe(versions)
})

// The first row has only past interviews, so the later one wins. The third needs a clock before
// 10:30 in Toronto on the 16th, as that interview must not have ended.
test.each([
  ['2026-09-15', '2026-09-14', '2026-09-15'],
  ['2026-09-15', '2026-09-18', '2026-09-18'],
  ['2026-09-16', '2026-09-18', '2026-09-16'],
  ['2026-09-19', '2026-09-18', '2026-09-18'],
])('of interviews on %s and %s, on the 16th that of %s is the current one', (one, other, current) => {
  const times = { start_time: '09:30', end_time: '10:30', timezone: 'America/Toronto' }
  const booking_history = [one, other].map((date) => ({ ...times, date }))
  expect(currentBookingOf({ id: 1, booking_history })?.date).toBe(current)
})

test('a note loses the lines that are shown elsewhere', () => {
  // Splitting at \n leaves a \r behind, which the trimming removes; the blank line goes as well.
  expect(cleanClientNote('Website: a.test\r\n Hello \n\nCOUNTRY/REGION: CA\nBye')).toBe('Hello\nBye')
})

test('a reminder is sent in UTC, without milliseconds', () => {
  // Berlin is one hour ahead of UTC on that day.
  expect(notifyAtInUtc('2025-03-01T10:30', 'Europe/Berlin')).toBe('2025-03-01T09:30:00Z')
  expect(notifyAtInUtc('', 'Europe/Berlin')).toBeNull()
})
