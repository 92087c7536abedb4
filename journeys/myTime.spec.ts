/*
 * Takes an employee through a whole shift on a phone-sized screen, with a position granted by the
 * browser: clock in, break, clock out, two questions and the exported history. The steps build on
 * one another and use up the only shift there is, so their order is fixed. attest answers one
 * question at a time in the dialog that follows clocking out.
 */
import { readFileSync } from 'node:fs'
import { expect, type Page, test } from '@playwright/test'
import { enterAs } from './enterAs'
import { expectSound } from './expectSound'

test.use({
  viewport: { width: 360, height: 740 },
  permissions: ['geolocation'],
  geolocation: { latitude: 43.6406, longitude: -79.3776, accuracy: 20 },
})
// The demo employee has one shift that can be clocked now, and a first try uses it up.
test.describe.configure({ retries: 0 })

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/**
 * Checks the question before answering, because one dialog asks several in turn and the second
 * call must not answer the first question again.
 */
async function attest(page: Page, question: RegExp, answer: string) {
  const dialog = page.getByRole('dialog', { name: 'Shift attestation' })
  await expect(dialog).toContainText(question)
  await dialog.getByRole('combobox').click()
  await page.getByRole('option', { name: answer }).click()
  await button(page, 'Submit').click()
}

test('an employee clocks in, takes a break, clocks out and attests, on a phone', async ({ page }) => {
  await enterAs(page, 'employee', '/employee/my-time')
  await expect(button(page, 'Clock In')).toBeInViewport()
  await expect(button(page, 'Download CSV')).toBeVisible()
  await expectSound(page)

  // The wait is in place before the click, as the request leaves at once.
  const punch = page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/clock-in'))
  // A double click, as happens on a phone, must still end in one running shift.
  await button(page, 'Clock In').dblclick()
  // Compares only the named parts of the position and lets others, such as the accuracy, be there.
  expect((await punch).postDataJSON().location).toMatchObject({ lat: 43.6406, permission_state: 'granted' })
  await expect(page.getByText('On shift · In progress')).toBeVisible()

  await button(page, 'Start Break').click()
  await expect(page.getByText(/On break since/)).toBeVisible()
  // The running break has to survive a reload, so the page cannot merely remember it.
  await page.reload()
  await button(page, 'End Break').click()
  await expect(button(page, 'Start Break')).toBeEnabled()

  await button(page, 'Clock Out').click()
  // The dialog repeats the name of the button that opened it, so the second click is bound to the
  // dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Clock Out' }).click()
  await attest(page, /before the end of your shift/, 'My manager agreed')
  await attest(page, /free of injury/, 'Yes')
  await expect(page.getByText('Attestation submitted.')).toBeVisible()

  // The shift may have begun before midnight, and so before today and this week.
  await page.getByRole('textbox', { name: 'From' }).fill('2020-01-01')
  await expect(page.getByRole('table', { name: 'Time history' }).locator('tbody tr').first()).toContainText('Completed')
  const download = page.waitForEvent('download')
  await button(page, 'Download CSV').click()
  // The line after the column names is the newest shift.
  const [, latest] = readFileSync(await (await download).path(), 'utf8').split('\n')
  // The shift lasted only moments, so a number below one is expected, then a single digit and the
  // state: ,0.02,1,completed would match.
  expect(latest).toMatch(/,0(\.\d+)?,\d,completed/)
})
