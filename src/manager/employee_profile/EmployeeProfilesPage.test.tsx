/*
 * Exercises the employee profiles page against a test backend, and the form's helper functions
 * directly. The page tests render as a manager or as HR, act through labels and visible texts, and
 * then look at the backend's tables or recorded requests. Several change a table or make the next
 * request fail at a chosen moment, so the order of their steps is part of what they check.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { renderControl } from '@/testing/renderControl'
import { EmployeeProfilesPage } from './EmployeeProfilesPage'
import { documentProblem, postalCodeOf, withAnswer } from './profileForm'

test('a profile and its contract are stored, and an election that fails is said and kept', async () => {
  const { user, backend } = await renderControl(<EmployeeProfilesPage />, { as: 'manager' })
  // The retirement election is offered only for an American address, so the country has to be set
  // before the profile is opened.
  backend.store.table('staff').update(2, { country: 'USA', province: 'TX' })
  await user.click(await screen.findByRole('combobox', { name: 'Select Employee' }))
  await user.click(await screen.findByText(/^Elias Berg \(/))
  await user.type(await screen.findByLabelText('Contribution %'), '6')
  // Digits of another script are typed on purpose: the stored number has to end in the plain
  // digits 123.
  await user.type(screen.getByLabelText('SIN'), '۱۲۳')
  await user.upload(
    screen.getByLabelText('Upload signed doc'),
    new File(['x'], 'Contract.PDF', { type: 'application/pdf' }),
  )
  await screen.findByText('Open document')

  // Only the next election request fails. The first save therefore stores the profile alone, and
  // the second has to send the 6 percent that is still in the field.
  backend.failNext('POST /automation/retirement/elections')
  await user.click(screen.getByText('Save Profile'))
  await screen.findByText('Profile saved, but the 401(k) election could not be saved.')
  await user.click(screen.getByText('Save Profile'))
  await screen.findByText('Profile updated successfully.')
  expect(backend.store.table('staff').get(2)?.profile.sin).toMatch(/123$/)
  expect(backend.store.table('retirement_elections').list().at(-1)).toMatchObject({
    employee_id: 2,
    contrib_percent: 6,
  })
})

// The rows sit on the edges of the rules. Only the last extension counts, 2,097,153 bytes is one
// more than 2 MiB, and with seven documents stored the limit is reported even though the type is
// wrong too, so the count is checked first.
test.each([
  ['scan.jpeg.exe', 1, 0, /^File type/],
  ['a.pdf', 2_097_153, 0, /too large/],
  ['a.exe', 1, 7, /7 document limit/],
])('%s of %i bytes beside %i documents is refused', (name, size, stored, words) => {
  expect(documentProblem({ name, size }, stored, employeeRecordTexts.english.documents.problems)).toMatch(words)
})

test('a Canadian postal code gets its blank', () => {
  // The blank appears once something follows the third character: a half-typed "k1a" gets none, or
  // it would be hard to delete backwards.
  expect(['h0h0h0', 'k1a'].map((typed) => postalCodeOf(typed, 'Canada'))).toEqual(['H0H 0H0', 'K1A'])
})

test('a save’s answer without an address is taken over, and leaves the typed address', () => {
  // The nested address still holds the old city while the flat field holds the typed one, which
  // has to win. The undefined pay cycle in the answer must not wipe out "weekly".
  const edited = { id: 1, address: { city: 'Old' }, address_city: 'New', default_pay_cycle: 'weekly', email: 'A@b.c' }
  expect(withAnswer(edited, { email: 'a@b.c', default_pay_cycle: undefined })).toMatchObject({
    email: 'a@b.c',
    address_city: 'New',
    default_pay_cycle: 'weekly',
  })
})

test('a link opens the profile that it names', async () => {
  await renderControl(<EmployeeProfilesPage />, { as: 'manager', path: '/manager/employee-profiles?employee_id=2' })
  expect(await screen.findByDisplayValue('Elias')).toBeVisible()
  expect(screen.getByText(/^Elias Berg \(/)).toBeVisible()
})

test('a save changes only what was typed, an emptied wage is refused, and another page asks before it drops edits', async () => {
  const { user, backend } = await renderControl(<EmployeeProfilesPage />, { as: 'manager' })
  await user.click(await screen.findByText('Sofia Marin'))
  const phone = await screen.findByLabelText('Phone')
  const staff = backend.store.table('staff')
  // The rate and the dues change in the store after the profile has been loaded. Saving must not
  // write the older values back, which the last expectation checks.
  staff.update(3, { hourly_rate: 33, profile: { ...staff.get(3)?.profile, default_union_dues: 15 } })
  fireEvent.change(phone, { target: { value: '+1 416 555 0999' } })
  // Turning the page with an unsaved phone number asks first, and cancelling has to keep both the
  // profile and the edit.
  await user.click(screen.getByText('Next'))
  await user.click(await screen.findByText('Cancel'))

  const rate = screen.getByLabelText(/^Hourly Rate/)
  const shown = (rate as HTMLInputElement).value
  fireEvent.change(rate, { target: { value: '' } })
  await user.click(screen.getByText('Save Profile'))
  await screen.findByText('Enter a rate. For none, type 0.')
  // Putting the shown rate back makes it unchanged again, so the 33 in the store has to survive
  // the save.
  fireEvent.change(rate, { target: { value: shown } })
  backend.failNext('PUT /api/recruiters/3', 409, { error: 'This email belongs to another account.' })
  await user.click(screen.getByText('Save Profile'))
  await screen.findByText('Failed to update recruiter. This email belongs to another account.')
  await user.click(screen.getByText('Save Profile'))
  await screen.findByText('Profile updated successfully.')
  expect(staff.get(3)).toMatchObject({
    phone: '+1 416 555 0999',
    hourly_rate: 33,
    profile: { default_union_dues: 15 },
  })
})

test('a link shows HR no manager’s profile, and a profile does not lead HR to the shifts', async () => {
  const { user, backend } = await renderControl(<EmployeeProfilesPage />, {
    as: 'hr',
    path: '/manager/employee-profiles?employee_id=1',
  })
  await user.click(await screen.findByText('Elias Berg'))
  // It is not enough that the manager's profile stays hidden: it must not even be requested.
  expect(backend.seen('GET /api/recruiters/1')).toHaveLength(0)
  await user.click(await screen.findByText('Employee Snapshot'))
  // The leaves link proves that the snapshot is open, so the missing shifts link below is not just
  // folded away.
  expect(screen.getByText('Open leaves')).toBeVisible()
  expect(screen.queryByText('Open shifts')).toBeNull()
})
