/*
 * Takes the recurring form through its suggested start date, a save that opens days, and the same
 * save again, which opens none. The message of a save has to vanish once a field changes, because
 * it would no longer describe what the form holds.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { typeOver } from '@/testing/typeOver'
import { RecurringAvailabilityForm } from './RecurringAvailabilityForm'

test('only days that were opened are called saved, and only until the form is changed', async () => {
  const { user } = await renderControl(<RecurringAvailabilityForm />, {
    as: 'employee',
    now: '2026-06-10T15:00:00Z',
  })
  const save = () => user.click(screen.getByRole('button', { name: 'Set Recurring Availability' }))
  // The day after the last one that has hours: none that was closed before is opened again.
  const start = screen.getByLabelText('Start Date')
  // The form begins on today and moves on only when the calendar has loaded, hence the wait.
  await waitFor(() => expect(start).toHaveValue('08/12/2026'))
  await user.click(screen.getByText('Repeat until date'))
  expect(screen.getByLabelText('End date')).toHaveValue('08/12/2026')
  await user.click(screen.getByText('Repeat for N weeks'))
  // Back to Wednesday, June 10: two weeks of Monday to Friday from there are ten days, the last
  // being Tuesday, June 23.
  await typeOver(user, start, '6/10/2026')
  // Nobody works at that time yet.
  await typeOver(user, screen.getByLabelText('Start Time'), '4 am')
  await typeOver(user, screen.getByLabelText('End Time'), '5 am')
  await save()
  await screen.findByText('10 day(s) saved. Last day: Jun 23, 2026.')
  // The hours now exist, so the same values open nothing.
  await save()
  await screen.findByText(/^Nothing was changed/)

  await typeOver(user, screen.getByLabelText('End Time'), '6 am')
  expect(screen.queryByText(/^Nothing was changed/)).toBeNull()
})
