/*
 * Plays a business's first week through the browser as one long test, with the manager, a client
 * and an employee taking turns on the same page. The steps run in order and build on the data left
 * by earlier ones: the rate, price, shift and leave entered early on reappear as sums in the last
 * step. Between them `travelTo` moves the clock of both back end and browser, and `open` swaps the
 * stored session to change who is acting. The `sandbox` fixture gives direct access to the back
 * end's tables, which `open` uses to find accounts.
 */
import { expect } from '@playwright/test'
import { storedSession } from '@sandbox/sign_in/storedSession'
import { choose } from './choose'
import { storeSession } from './enterAs'
import { test } from './ownSandbox'

/** The first full week of March 2027, on Toronto's clock. */
const on = (day: number, time: string) => `2027-03-0${day}T${time}:00-05:00`

test('one week of one business, from an empty account to its figures', async ({ page, sandbox, travelTo }) => {
  test.setTimeout(400_000)
  // Locators are looked up again at each use, so `last()` means whichever dialog, button or field
  // stands last in the page at that moment. With a dialog open over a page that has a button of
  // the same name, this tends to pick the dialog's.
  const dialog = page.getByRole('dialog').last()
  const click = (name: string) => page.getByRole('button', { name, exact: true }).last().click()
  const fill = (name: string | RegExp, text: string) => page.getByRole('textbox', { name }).last().fill(text)
  const said = (text: string) => expect(page.getByText(text).first()).toBeVisible()

  async function open(path: string, as = 'blank') {
    const account = sandbox.store.table('accounts').find(({ email }) => email === `${as}@demo.test`)
    await storeSession(page, account ? storedSession(account, sandbox) : {})
    await page.goto(path)
  }
  async function openPanel(name: string) {
    await page.goto('/manager/advanced-management')
    await page.getByRole('main').getByText(name, { exact: true }).click()
  }

  // The clock has to be set before the first page opens, so that what is saved on Monday carries
  // Monday's time. The fixed offset of -05:00 holds for the whole week, as Toronto changes to
  // summer time on the second Sunday of March.
  await travelTo(on(1, '08:00'))
  await test.step('Monday: the profile, an employee and a way to be paid', async () => {
    await open('/manager/CompanyProfile')
    await fill('Company Name', 'Fern & Flint')
    // The province decides the sales tax: Ontario's 13% is what turns the price of 80 into the
    // 90.40 expected on Sunday.
    await choose(page, 'Province / State Code', 'ON')
    await click('Save Company Profile')
    await said('Company profile saved successfully.')

    await page.goto('/manager/add-member')
    await fill('First name', 'Ida')
    await fill('Last name', 'Voss')
    await fill('Work email', 'ida@demo.test')
    await page.getByLabel(/^Password/).fill('Fern-and-Flint-27!')
    await page.getByLabel(/^Confirm password/).fill('Fern-and-Flint-27!')
    await page.getByRole('checkbox', { name: /I confirm/ }).check()
    await click('Add team member')
    await said('was added')

    await page.goto('/manager/employee-profiles')
    await page.getByRole('combobox', { name: 'Select Employee' }).click()
    await page.getByRole('option', { name: /Ida Voss/ }).click()
    // Sunday's labour figures rest on this rate: 8 hours of leave give 200.00, and 16 paid hours
    // give 400.00.
    await fill(/Hourly Rate/, '25')
    await click('Save Profile')
    await said('Profile updated successfully.')

    await page.goto('/manager/settings?tab=checkout')
    await page.getByRole('radio', { name: 'Pay during checkout' }).check()
    await click('Save Stripe Settings')
    await said('Stripe payment settings saved.')
    await page.getByRole('tab', { name: 'Stripe Hub' }).click()
    await click('Connect with Stripe')
    await click('Finish onboarding')
    // Waits for the way back from onboarding, so that the next step's navigation does not cut it
    // short.
    await expect(page).toHaveURL(/stripe\/return/)
  })

  await test.step('a service, her hours and a site', async () => {
    await openPanel('Services')
    await click('Add Service')
    await fill('Name', 'Fern cut')
    await fill(/Base Price/, '80')
    await click('Create')
    await said('Service added')

    await openPanel('Assign Services')
    await click('Add Assignment')
    // Until it has opened, the list's own filter is named alike.
    await page.getByLabel(/^Price Override/).waitFor()
    await choose(page, /^Employee/, /^Ida Voss/)
    await choose(page, /^Service/, /^Fern cut/)
    await page.keyboard.press('Tab')
    await click('Create')
    await said('1 service assigned successfully.')

    await openPanel('Employee Availability')
    await choose(page, /^Employee/, /^Ida Voss/)
    // The same start and end date opens a single day, Wednesday, from nine to five. The client's
    // choice of day on Tuesday relies on there being no other.
    await fill('Start date', '2027-03-03')
    await fill('End date', '2027-03-03')
    await fill('Start Time', '09:00 AM')
    await fill('End Time', '05:00 PM')
    await click('Save Availability')
    await said('Bookable hours saved')

    await page.goto('/manager/team')
    await choose(page, 'Select Employees', /^Ida Voss/)
    await page.keyboard.press('Escape')
    await click('Assign Shift')
    // Just the date is filled in; the shift's times are those the form already offers.
    await fill('Date', '2027-03-03')
    await click('Submit Shift')
    await said('1 shift(s) assigned successfully.')

    await page.goto('/manager/website/templates')
    await click('Use Hair Salon')
    await click('Import and publish')
    // The canvas shows that the import has got through to the builder. Tuesday's client visits the
    // site published here.
    await expect(page.locator('#visual-builder-canvas')).toBeVisible()
  })

  // The evening before the bookable day, so the ten o'clock slot still lies ahead.
  await travelTo(on(2, '19:00'))
  await test.step('Tuesday: a client books and pays', async () => {
    // An empty session takes the manager's place, so the client books as a guest and has to give a
    // name and an email.
    await storeSession(page, {})
    await page.goto('/blank-studio')
    await page.getByRole('banner').getByRole('link', { name: 'Services' }).click()
    await click('View & Book Fern cut')
    // The booking wizard runs in an iframe inside the dialog, and locators on the page do not
    // reach into it. The final payment button is back on the page itself, hence `page` instead of
    // `wizard` there.
    const wizard = dialog.frameLocator('iframe')
    await wizard.getByRole('button', { name: 'Check Availability' }).click()
    // A click fails when its locator matches several elements, so this also checks that exactly
    // one day in view has free times.
    await wizard.getByRole('gridcell', { name: /times available/ }).click()
    await wizard.getByRole('button', { name: /^10:00/ }).click()
    await wizard.getByRole('button', { name: 'Confirm & Continue' }).click()
    await wizard.getByLabel('Your name').fill('Ines Duarte')
    await wizard.getByLabel('Your email').fill('ines@example.test')
    await wizard.getByRole('button', { name: 'Pay & Book' }).click()
    await page.getByRole('button', { name: /^Pay CA/ }).click()
    await expect(page.getByRole('heading', { name: 'Order confirmed' })).toBeVisible()
  })

  await test.step('Wednesday: she works eight hours and asks for Friday off', async () => {
    await travelTo(on(3, '09:00'))
    await open('/employee/my-time', 'ida')
    await click('Clock In')
    await said('On shift')
    // The approval takes half an hour off, as her unpaid break.
    await travelTo(on(3, '17:30'))
    // Setting the system time does not fire the page's timers, so a reload brings the page up to
    // the new hour. From 09:00 to 17:30 is 8.5 hours, of which 8 are paid once the break is taken
    // off.
    await page.reload()
    await click('Clock Out')
    // The first press just opens a dialog, whose confirming button has the same name.
    await dialog.getByRole('button', { name: 'Clock Out' }).click()
    await said('completed')

    await page.getByText('My Shift', { exact: true }).click()
    await click('Request time off')
    await fill('Start date', '2027-03-05')
    await fill('End date', '2027-03-05')
    await click('Submit')
    // The form closing is the sign that the request was taken; the manager needs it on Thursday.
    await expect(page.getByRole('dialog', { name: 'Request time off' })).toBeHidden()
  })

  await travelTo(on(4, '09:00'))
  await test.step('Thursday: the manager approves both', async () => {
    // Without a second argument this signs the manager back in, replacing the employee's session.
    // That session then also serves Sunday's step, which goes straight to its page.
    await open('/manager/time-tracking')
    await click('This week')
    // No row is picked by name: the click works because the week holds a single time entry, and
    // would fail with two.
    await page
      .getByRole('table', { name: 'Time entries' })
      .getByLabel(/^Row actions for /)
      .click()
    await page.getByRole('menuitem', { name: 'Approve' }).click()
    await said('Time entry approved.')

    await page.goto('/manager/leaves')
    await page.getByRole('button', { name: /^Details: / }).click()
    await click('Approve')
    await said('Leave approved.')
  })

  await travelTo(on(7, '12:00'))
  await test.step('Sunday: payroll, and the week in figures', async () => {
    await page.goto('/manager/payroll')
    // Monday to Sunday takes in both Wednesday's shift and Friday's leave.
    await fill('Start Date', '2027-03-01')
    await fill('End Date', '2027-03-07')
    await choose(page, /^Employee$/, /^Ida Voss/)
    await click('Load Preview')
    // Her shift and her paid day off.
    await expect(page.getByLabel('Hours Worked')).toHaveValue('16')
    // The wait for the download starts before the click, since an event that fires earlier would
    // be missed. It is awaited afterwards, so the analytics open once the payslip has arrived.
    const payslip = page.waitForEvent('download')
    await click('Finalize Payroll + Send to Employee')
    await payslip

    await page.goto('/manager/analytics')
    // The client's payment with tax: 80 × 1.13 = 90.40.
    await expect(page.getByLabel('Gross Balance')).toContainText('90.40')
    await page.getByRole('tab', { name: 'Workforce Cost' }).click()
    // Leave is counted within the labour cost, not on top of it: 8 × 25 = 200.00 is part of 16 ×
    // 25 = 400.00.
    await expect(page.getByLabel('Paid Leave Cost')).toContainText('200.00')
    await expect(page.getByLabel('Estimated Labor Cost')).toContainText('400.00')
  })
})
