/*
 * Drives the whole page against a simulated back end, then checks the pure functions of newMember
 * directly. The page tests share visit, which signs in as a manager in a fixed timezone and
 * returns a helper for filling fields by label. They look at both ends: the words under the
 * fields, and the requests and rows in the backend's store. The later tests need no page, since
 * validation, body and strength depend on plain values.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { emptyMember, memberProblems, newMemberBody, passwordStrength } from './newMember'

/**
 * The pattern is anchored at the start, so "Password" does not match "Confirm password", while a
 * required mark after the label does no harm. The label goes in unescaped and must hold no special
 * characters of a regular expression.
 */
const field = (label: string) => screen.getByLabelText(new RegExp(`^${label}`), { selector: 'input' })

/**
 * The timezone is fixed so that the default of the form is known: the stored account is later
 * expected to have Europe/Lisbon.
 */
async function visit() {
  const page = await renderApp('/manager/add-recruiter', { as: 'manager', timezone: 'Europe/Lisbon' })
  await screen.findByText('Add team member')
  async function fill(values: Record<string, string>) {
    for (const [label, value] of Object.entries(values)) {
      // Clearing leaves the field focused, and paste puts its text into whatever has the focus, so
      // the two calls must stay in this order.
      await page.user.clear(field(label))
      await page.user.paste(value)
    }
  }
  return { ...page, fill }
}

test('whoever comes back is named as archived, and not called added when the answer is lost', async () => {
  const { user, backend, fill } = await visit()
  // Takes an address that already belongs to somebody on the staff. The fallbacks only satisfy the
  // types.
  const { id = 0, email = '' } = backend.store.table('staff').get(11) ?? {}
  backend.store.table('staff').update(id, { status: 'inactive' })
  const password = 'Abcdef1!'
  // The address is typed in capitals to show that the search for its holder ignores case.
  await fill({ 'First name': 'Nora', 'Last name': 'Feld', 'Work email': email.toUpperCase() })
  await fill({ Password: password, 'Confirm password': password })
  await user.click(field('I confirm'))

  // The first attempt ends without an answer, so the form cannot tell whether the member was
  // added. The second press leads to a question, and only "Do it again" brings the refusal that
  // names the archived holder.
  backend.dropNext('POST /manager/recruiters')
  await user.click(screen.getByText('Add team member'))
  await screen.findByText(/^No answer came/)
  await user.click(screen.getByText('Add team member'))
  await user.click(await screen.findByText('Do it again'))
  await waitFor(() =>
    expect(field('Work email')).toHaveAccessibleDescription(/^Nora Feld .* is archived\. You can restore them/),
  )
})

test('the form marks what is missing, shows the back end’s refusals under their fields, and adds once', async () => {
  const { user, backend, fill } = await visit()
  await user.click(screen.getByText('Add team member'))
  await screen.findByText('Please fix the highlighted fields.')
  expect(field('Work email')).toHaveAccessibleDescription('Email required')
  // One changed letter clears the error of this field and brings its help line back, though "i" is
  // no address. The first name was not touched and keeps its error.
  await fill({ 'Work email': 'i' })
  expect(field('Work email')).toHaveAccessibleDescription('Used for login + OTP')
  expect(field('First name')).toHaveAccessibleDescription('Required')

  const password = 'Abcdef1!'
  // "call me" passes the form's own checks, which do not look at the phone, so its refusal has to
  // come from the back end.
  await fill({ 'First name': ' Ida ', 'Last name': 'Voss', 'Work email': 'ida@example.test', Phone: 'call me' })
  await fill({ Password: password, 'Confirm password': password })
  await user.click(field('I confirm'))
  await user.click(screen.getByLabelText('Role'))
  await user.click(screen.getByRole('option', { name: 'Manager' }))
  await user.click(screen.getByText('Add team member'))
  await screen.findByText('Please review the highlighted items.')
  expect(field('Phone')).toHaveAccessibleDescription('Enter a phone number.')

  await fill({ Phone: '416 555 0100' })
  // Now the answer is lost and the button is pressed twice, yet success must be reported once.
  backend.loseAnswer('POST /manager/recruiters')
  await user.dblClick(screen.getByText('Add team member'))
  await screen.findByText('Recruiter added.')
  expect(screen.getByText(/^Ida can sign in now/)).toHaveTextContent(
    /\/login: as “Business Owner”, with ida@example.test/,
  )
  // One request was refused for the phone and one was accepted. A third would mean that the double
  // click or the lost answer had caused another attempt.
  expect(backend.seen('POST /manager/recruiters')).toHaveLength(2)
  expect(backend.store.table('accounts').find(({ email }) => email === 'ida@example.test')).toMatchObject({
    role: 'manager',
    timezone: 'Europe/Lisbon',
    password,
  })
  // After success the form is emptied except for the role, which stays as chosen.
  await waitFor(() => expect(field('Password')).toHaveValue(''))
  expect(screen.getByLabelText('Role')).toHaveTextContent('Manager')
})

// The confirmation is still empty here, which already differs from the password. The other fields
// are valid, so exactly three problems are left.
test('an address without a dot, an unknown zone and a differing confirmation are refused', () => {
  const member = { ...emptyMember(), first_name: 'A', last_name: 'B', agreed_to_terms: true, password: 'Abcdef1!' }
  expect(memberProblems({ ...member, email: 'a@b', timezone: 'Mars/Base' })).toEqual({
    email: 'Invalid email',
    timezone: 'This timezone is not known. Choose one from the list.',
    password_confirm: 'Passwords must match',
  })
})

// The phone is a space and 25 digits: trimming comes first, then the cut to 20, so the space takes
// no place. A blank city becomes null, and a blank timezone falls back to the default.
test('the body is trimmed, but for the password', () => {
  const member = { ...emptyMember(), phone: ` ${'1'.repeat(25)}`, timezone: ' ', address_city: ' ', password: ' x ' }
  expect(newMemberBody(member)).toMatchObject({
    phone: '1'.repeat(20),
    timezone: emptyMember().timezone,
    address_city: null,
    password: ' x ',
    terms_version: '2025-11',
  })
})

// "Abcdef1!" has four kinds of character and scores 4; "Abcdefgh1" has three and scores 3;
// "abcdefghijkl" has one kind and twelve characters, which scores 2.
test('a password’s strength counts its kinds of character and its length', () => {
  expect(['Abcdef1!', 'Abcdefgh1', 'abcdefghijkl'].map(passwordStrength)).toEqual(['Strong', 'Medium', 'Weak'])
})
