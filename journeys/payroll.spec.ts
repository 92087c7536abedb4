/*
 * Takes one employee's approved hours through payroll: preview, bonus, finalizing and history.
 * `openPeriod` works out which dates to enter from today's date, so the test does not depend on
 * the day it runs. The net pay read from the preview is then looked for in the PDF, in the mail
 * and in the history row, which must agree with it.
 */
import { readFile } from 'node:fs/promises'
import { expect, test } from '@playwright/test'
import { daysLater } from '@sandbox/core/zoneDay'
import { formatDate } from '@/core/dates/formatDate'
import { generatePayPeriods } from '@/payroll/periods/payPeriods'
import { enterAs, SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

/** The oldest period that the demo leaves open: Theo's shifts in it are approved, whatever the day. */
function openPeriod() {
  // The en-CA format is YYYY-MM-DD, so dates compare correctly as plain strings and the year is
  // the first four characters.
  const today = new Date().toLocaleDateString('en-CA', { timeZone: 'America/Toronto' })
  const year = Number(today.slice(0, 4))
  // Early in January the period sought may still belong to last year's list. Last year comes
  // first, so `find` meets the older periods before the newer ones.
  const periods = [year - 1, year].flatMap((one) => generatePayPeriods('biweekly', one))
  // Takes the first period that ended no more than 14 days ago: on 2027-03-20 the limit is
  // 2027-03-06.
  return periods.find(({ end }) => end >= daysLater(today, -14)) ?? { start: '', end: '' }
}

test('approved hours get a bonus, are finalized and sent, and stand in the history', async ({ page, request }) => {
  const { start, end } = openPeriod()
  await enterAs(page, 'payroll', '/manager/payroll')
  await page.getByRole('textbox', { name: 'Start Date' }).fill(start)
  await page.getByRole('textbox', { name: 'End Date' }).fill(end)
  await page.getByRole('combobox', { name: 'Employee', exact: true }).fill('Theo')
  await page.getByRole('option', { name: 'Theo Laurent' }).click()
  const send = page.getByRole('button', { name: 'Finalize Payroll + Send to Employee' })
  await expect(send).toBeDisabled()

  await page.getByRole('button', { name: 'Load Preview' }).click()
  await expect(send).toBeEnabled()
  await expect(page.getByLabel('Hours Worked')).not.toHaveValue('0')
  const gross = page.getByRole('textbox', { name: 'Gross Pay' })
  // Drops the dollar sign to calculate with the amount: '$640.00' becomes 640, and the bonus must
  // make it '$840.00'.
  const wages = Number((await gross.inputValue()).slice(1))
  await page.getByLabel('Bonus ($)', { exact: true }).fill('200')
  await expect(gross).toHaveValue(`$${(wages + 200).toFixed(2)}`)
  const netPay = (await page.getByRole('group', { name: 'Net pay' }).innerText()).split('$')[1] ?? ''
  await expectSound(page)

  const [download] = await Promise.all([page.waitForEvent('download'), send.click()])
  // Latin-1 maps each byte to one character, so a binary file can be searched as text. The search
  // for the amount relies on the PDF holding its text uncompressed.
  const pdf = await readFile(await download.path(), 'latin1')
  expect(pdf).toMatch(/^%PDF/)
  expect(pdf).toContain(`$${netPay}`)
  expect(await (await request.get(`${SANDBOX}/outbox.json`)).text()).toContain(`Net pay: $${netPay}`)

  await page.getByRole('button', { name: 'History', exact: true }).click()
  await expect(page.getByRole('row').filter({ hasText: formatDate(start) })).toContainText(netPay)
})
