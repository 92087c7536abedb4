/*
 * Pins down how photos are grouped into sessions and how a photo's upload time and size are
 * worded. Plain photo records with just the fields under test go straight into the functions,
 * without rendering or requests. The timing cases depend on time zones: one table uses the zone of
 * the machine that runs it, and the test after it sets its own.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { groupPhotosBySession, newestReadyPhoto } from './photoSessions'
import { formatPhotoSize, photoTimingChip } from './photoTexts'

test('a session is one employee’s photos of one shift, under its newest photo', () => {
  // These two ids make the key `17::log-902`. Photo 1 has neither, so it falls back to
  // `employee::date-unknown--`.
  const own = { uploaded_by_employee_id: 17, related_shift_log_id: 902 }
  const sessions = groupPhotosBySession([
    { id: 1, created_at: '2025-03-05T10:30:00Z' },
    { ...own, id: 2, created_at: '2025-03-05T10:00:00Z', is_download_ready: true },
    { ...own, id: 3, created_at: '2025-03-05T11:00:00', download_status: 'Processing' },
    { ...own, id: 4, created_at: '2025-03-05T09:00:00Z', scan_status: 'blocked' },
  ])
  expect(sessions).toMatchObject([
    {
      key: '17::log-902',
      primary: { id: 3 },
      photos: [{ id: 4 }, { id: 2 }, { id: 3 }],
      waitingCount: 1,
      blockedCount: 1,
    },
    { key: 'employee::date-unknown--' },
  ])
  // The cover, photo 3, is still being scanned, so the first session yields photo 2. The other
  // session has no ready photo at all.
  expect(sessions.map((session) => newestReadyPhoto(session)?.id)).toEqual([2, undefined])
})

test.each([
  ['2025-03-06T02:00', '06:00', 'Uploaded during shift'],
  ['2025-03-06T06:00', '06:00', 'Uploaded during shift'],
  ['2025-03-06T06:01', '06:00', 'Uploaded outside shift'],
  ['2025-03-05T21:59', '06:00', 'Uploaded outside shift'],
  ['2025-03-05T20:00', '', 'Uploaded on shift date'],
  ['2025-03-06T00:30', '', 'Uploaded outside shift'],
])('an upload at %s to a shift from 22:00 to "%s" is "%s"', (local, end_time, label) => {
  // An end before the start means the next morning, so 06:00 on 6 March still counts and 06:01
  // does not. An empty end leaves just the date to compare.
  const shift = { date: '2025-03-05', start_time: '22:00', end_time }
  expect(photoTimingChip({ id: 1, created_at: new Date(local).toISOString(), shift }).label).toBe(label)
})

test('an owner who looks from abroad is not told that photos were taken outside the shift', () => {
  vi.stubEnv('TZ', 'Europe/Lisbon')
  onTestFinished(() => void vi.unstubAllEnvs())
  const shift = { date: '2025-03-05', start_time: '10:00', end_time: '16:00' }
  // 10:00-16:00 in Toronto is 15:00-21:00 UTC on this date, while in Lisbon it is 10:00-16:00 UTC.
  // 20:30 fits the first window, 21:30 neither.
  const labelAt = (created_at: string) => photoTimingChip({ id: 1, created_at, shift }, 'America/Toronto').label
  expect(labelAt('2025-03-05T20:30:00Z')).toBe('Uploaded during shift')
  expect(labelAt('2025-03-05T21:30:00Z')).toBe('Uploaded outside shift')
})

test('sizes stop at megabytes', () => {
  expect([0, 1023, 1024, 5 * 1024 ** 3].map(formatPhotoSize)).toEqual(['—', '1023 B', '1.0 KB', '5120.0 MB'])
})
