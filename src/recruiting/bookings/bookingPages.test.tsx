/*
 * Drives the bookings and interview stages pages through the rendered app against a test back end.
 * Most cases open Marcus Reid's booking, change something in the dialog or in the back end's
 * tables, save, and then check both what the screen says and what was stored or sent. Changes made
 * directly in the tables play the part of a colleague working at the same time.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { typeOver } from '@/testing/typeOver'

test('a refused correction stays in its dialog; an accepted one stands in the list', async () => {
  const { user, backend } = await renderApp('/manager/candidates-management', { as: 'manager' })
  await user.click(await screen.findByLabelText('Edit booking of Marcus Reid'))
  const dialog = within(await screen.findByRole('dialog'))
  await user.clear(dialog.getByLabelText('Position'))
  await user.paste('Colorist')
  // Only the next PUT fails, so the first Save shows the refusal inside the dialog and the second
  // Save, with the same text still in the form, goes through.
  backend.failNext('PUT /api/candidate/bookings/*', 409, { error: 'That time is taken.' })
  await user.click(dialog.getByText('Save'))
  expect(await dialog.findByText('That time is taken.')).toBeVisible()

  await user.click(dialog.getByText('Save'))
  expect(await screen.findByText('Booking updated successfully.')).toBeVisible()
  expect(await screen.findByText('Colorist')).toBeVisible()
})

test('a meeting link leads to the meeting, also when it is typed without its beginning', async () => {
  const { user } = await renderApp('/manager/candidates-management', { as: 'manager' })
  await user.click(await screen.findByLabelText('Edit booking of Marcus Reid'))
  const link = within(await screen.findByRole('dialog')).getByLabelText('Meeting Link')
  await user.clear(link)
  await user.type(link, ' meet.example.com/abc {Enter}')
  await screen.findByText('Booking updated successfully.')
  const row = within(screen.getByText('Marcus Reid').closest('tr') as HTMLElement)
  await waitFor(() => expect(row.getByText('Join')).toHaveAttribute('href', 'https://meet.example.com/abc'))
})

test('a correction on an older page leaves the interview where a colleague has moved it', async () => {
  const { user, backend } = await renderApp('/manager/candidates-management', { as: 'manager' })
  await user.click(await screen.findByLabelText('Edit booking of Marcus Reid'))
  const bookings = backend.store.table('interview_bookings')
  const marcus = bookings.find(({ candidate_name }) => candidate_name === 'Marcus Reid')?.id ?? 0
  // The time moves after the dialog has opened, so the form still holds the old one.
  bookings.update(marcus, { start_time: '19:00', end_time: '19:30' })

  const dialog = within(await screen.findByRole('dialog'))
  await user.clear(dialog.getByLabelText('Position'))
  await user.paste('Colorist')
  await user.click(dialog.getByText('Save'))
  expect(await screen.findByText('Booking updated successfully.')).toBeVisible()
  // The old time in the form was not edited, so the colleague's 19:00 stays, while the edited
  // position is taken over.
  expect(bookings.get(marcus)).toMatchObject({ start_time: '19:00', candidate_position: 'Colorist' })

  await user.click(await screen.findByLabelText('Edit booking of Marcus Reid'))
  // A cancelled booking drops out of the list that is read again before saving, so even a Save
  // without edits ends in the message.
  bookings.update(marcus, { status: 'cancelled' })
  await user.click(within(await screen.findByRole('dialog')).getByText('Save'))
  expect(await screen.findByText('This interview has been cancelled meanwhile.')).toBeVisible()
})

test('a coming interview is not moved into the past by a year that was left as it stood', async () => {
  const now = '2026-12-27T10:00-05:00'
  const { user, backend } = await renderApp('/manager/candidates-management', { as: 'manager', now })
  await user.click(await screen.findByLabelText('Edit booking of Marcus Reid'))
  const dialog = within(await screen.findByRole('dialog'))
  // The clock stands at 27 December 2026, so a January day of that same year has passed, while the
  // day first shown had not.
  await typeOver(user, dialog.getByLabelText('Date'), '1/7/2026')
  await user.click(dialog.getByText('Save'))
  expect(await dialog.findByText('This day has passed. Please check the year.')).toBeVisible()
  // The check throws before `updateBooking` is called, so no PUT may have been seen.
  expect(backend.seen('PUT /api/candidate/bookings/*')).toEqual([])
})

test('an added stage appears at once, and an empty name sends nothing', async () => {
  const { user, backend } = await renderApp('/manager/interview-stages', { as: 'manager' })
  await user.click(await screen.findByText('Add Stage'))
  await user.type(screen.getByLabelText('New Stage Name'), 'Offer{Enter}')
  expect(await screen.findByText('Offer')).toBeVisible()
  // Exactly one request proves that the earlier click on Add Stage, with the field still empty,
  // sent nothing.
  expect(backend.seen('POST /api/manager/interview-stages').map(({ body }) => body)).toEqual([{ name: 'Offer' }])
})
