import { screen } from '@testing-library/react'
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
  // Nobody works at that time yet.
  await typeOver(user, screen.getByLabelText('Start Time'), '4 am')
  await typeOver(user, screen.getByLabelText('End Time'), '5 am')
  await save()
  await screen.findByText('10 day(s) saved. Last day: Jun 23, 2026.')
  await save()
  await screen.findByText(/^Nothing was changed/)

  await typeOver(user, screen.getByLabelText('End Time'), '6 am')
  expect(screen.queryByText(/^Nothing was changed/)).toBeNull()
})
