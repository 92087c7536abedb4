import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { SmartShiftAvailabilityPanel } from './SmartShiftAvailabilityPanel'

test('a preset that half fails shows what it made, adds only the rest, and leaves typed preferences alone', async () => {
  const { user, backend } = await renderControl(<SmartShiftAvailabilityPanel />, { as: 'blank' })
  await user.type(await screen.findByLabelText('Min rest (hours)'), '0')
  backend.failNext('POST */availability-rules')
  await user.click(screen.getByText('Weekends'))
  await screen.findByText('Could not apply preset. Some rules may already exist.')
  expect(screen.getAllByText(/10:00 - 18:00/)).toHaveLength(1)
  await user.click(screen.getByText('Weekends'))
  await waitFor(() => expect(screen.getAllByText(/10:00 - 18:00/)).toHaveLength(2))
  await user.click(screen.getByText('Weekends'))
  await screen.findByText('Preset already exists.')
  expect(backend.seen('POST */availability-rules')).toHaveLength(3)

  await user.click(screen.getByText('Save Preferences'))
  await screen.findByText('Preferences saved.')
  expect(backend.seen('PUT */preferences')[0]?.body).toMatchObject({
    min_hours_between_shifts: 0,
    max_hours_per_week: null,
    earliest_start: null,
  })
})
