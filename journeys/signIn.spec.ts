/*
 * Walks the sign-in, registration and password-reset screens as a user would, and takes the codes
 * and links they depend on from the sandbox's outbox. The signIn helper fills the form and gets
 * its passcode through mailed, which polls until a fitting message exists; the registration
 * journey uses mailed again for the reset link. SANDBOX_URL has to be set before a mail is looked
 * up, which the Playwright config does.
 */
import { type APIRequestContext, expect, type Page, test } from '@playwright/test'

interface Mail {
  to: string
  code?: string
  links: { href: string }[]
}

/** The newest e-mail to an address that carries what is looked for. */
async function mailed<T>(request: APIRequestContext, to: string, find: (mail: Mail) => T | undefined): Promise<T> {
  // Lives outside the callback because toPass hands no value back; each attempt overwrites it.
  let found: T | undefined
  // Each retry fetches the outbox anew. Without a timeout of its own, toPass goes on until the
  // test's time is up, so a mail that never comes shows as a test timeout.
  await expect(async () => {
    const mails = (await (await request.get(`${process.env.SANDBOX_URL}/outbox.json`)).json()) as Mail[]
    // Takes the first hit in the outbox's own order, so the newest mail wins only if the outbox
    // lists it first. Mails without the wanted part are passed over: [undefined, '123456'] gives
    // '123456'.
    found = mails
      .filter((mail) => mail.to === to)
      .map(find)
      .find(Boolean)
    expect(found).toBeTruthy()
  }).toPass()
  return found as T
}

/**
 * Needs the sign-in form to be open already. It returns right after the last click, so the caller
 * has to wait for the address it expects.
 */
async function signIn(page: Page, email: string, role: string, password = 'demo-password') {
  await page.getByLabel('Email').fill(email)
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await page.getByRole('combobox', { name: 'Role' }).click()
  await page.getByRole('option', { name: role }).click()
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByLabel('One-time Passcode').fill(await mailed(page.request, email, ({ code }) => code))
  await page.getByRole('button', { name: 'Verify OTP' }).click()
}

for (const [email, role, home] of [
  ['manager@demo.test', 'Business Owner', '/manager/dashboard?view=CompanyProfile&company_id=1'],
  ['employee@demo.test', 'Employee', '/employee'],
  ['client@demo.test', 'Customer', '/dashboard'],
] as const)
  test(`${role}: signs in with the e-mailed code and lands at home`, async ({ page }) => {
    await page.goto('/login')
    await signIn(page, email, role)
    // Compares path and query as a whole, so '/employee' does not accept '/employee/other'.
    await expect(page).toHaveURL((url) => url.pathname + url.search === home)
    await page.goto('/login')
    await expect(page, 'the sign-in page sends home who is signed in').not.toHaveURL(/login/)
  })

test('the form works with the keyboard alone', async ({ page }) => {
  await page.goto('/login')
  await expect(page.getByLabel('Email')).toBeFocused()
  await expect(page.getByRole('combobox', { name: 'Role' })).toBeVisible()
  await page.keyboard.type('employee@demo.test')
  await page.keyboard.press('Tab')
  await page.keyboard.type('demo-password')
  const role = page.getByRole('combobox', { name: 'Role' })
  // Tabs until the role field has the focus, however many controls lie between, but six times at
  // most. If it is never reached, the value check below fails.
  for (let step = 0; step < 6 && !(await role.evaluate((field) => field === document.activeElement)); step++)
    await page.keyboard.press('Tab')
  await page.keyboard.type('emp')
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await expect(role).toHaveValue('Employee')
  // The first Enter took the option from the list; this one submits the form.
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('One-time Passcode')).toBeFocused()
})

test('a new owner registers, forgets the password, sets another by the mailed link and signs out', async ({ page }) => {
  // The time makes the address new on each run, so mailed cannot pick up a message of an earlier
  // one.
  const email = `owner-${Date.now()}@new.test`
  await page.goto('/register')
  await page.getByLabel('First Name').fill('Ida')
  await page.getByLabel('Last Name').fill('Moss')
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Phone').fill('+1 416 555 0199')
  // Without exact, 'Password' would also match 'Confirm Password', and Playwright refuses to fill
  // an ambiguous locator.
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Abcdef1!')
  await page.getByRole('textbox', { name: 'Confirm Password' }).fill('Abcdef1!')
  await page.getByRole('checkbox', { name: /I agree/ }).check()
  await page.getByRole('button', { name: 'Create account' }).click()
  await expect(page).toHaveURL(/\/login$/)

  await page.getByRole('link', { name: 'Forgot password?' }).click()
  await expect(page.getByRole('heading', { name: 'Reset your password' })).toBeVisible()
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Send reset email' }).click()
  await page.goto(await mailed(page.request, email, ({ links }) => links[0]?.href))
  await page.getByRole('textbox', { name: 'New Password', exact: true }).fill('quiet-harbour')
  await page.getByRole('textbox', { name: 'Confirm New Password' }).fill('quiet-harbour')
  await page.getByRole('button', { name: 'Reset Password' }).click()
  await expect(page).toHaveURL(/\/login\?role=manager$/)

  // Signing in with the new password is what proves that the reset took effect.
  await signIn(page, email, 'Business Owner', 'quiet-harbour')
  await expect(page).toHaveURL(/\/manager\/dashboard/)
  await page.getByRole('button', { name: 'Logout' }).click()
  await expect(page).toHaveURL(/\/login/)
  await expect(page.getByLabel('Email')).toBeVisible()
})
