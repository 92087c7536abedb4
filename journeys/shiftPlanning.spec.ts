/*
 * Plans shifts for three employees from a template, changes two of them, and checks that the
 * export and both insight tabs give the same hours. Each step builds on the one before: the first
 * employee's single shift causes the conflict, the template fills the remaining days, and the drag
 * and the keyboard edit alter what is counted at the end. All of it hangs on the Monday from
 * `farMonday`, which is used in the address, the template's name and the browser's clock.
 */
import { readFile } from 'node:fs/promises'
import { expect, type Page, test } from '@playwright/test'
import { enterAs } from './enterAs'
import { expectSound } from './expectSound'

const TEAM = ['Elias', 'Sofia', 'Amira']
const DAY = 86_400_000

/** A Monday long after the demo's shifts, and another for each run, so that nothing stands in the way. */
function farMonday() {
  // Lands between 20 and 519 weeks ahead, so that runs seldom meet on the same week.
  const day = new Date(Date.now() + (20 + Math.floor(Math.random() * 500)) * 7 * DAY)
  // Steps back to Monday. `getUTCDay` counts from Sunday as 0, so (day + 6) % 7 is the number of
  // days since Monday: 2 for a Wednesday, 6 for a Sunday, 0 for a Monday.
  return new Date(day.getTime() - ((day.getUTCDay() + 6) % 7) * DAY).toISOString().slice(0, 10)
}

async function choose(page: Page, label: string, option: string) {
  await page.getByRole('combobox', { name: label }).click()
  await page.getByRole('option', { name: option }).click()
}

const typeTime = (page: Page, label: string, time: string) =>
  page.getByRole('dialog').getByRole('textbox', { name: label }).fill(time)

async function addEmployee(page: Page, name: string) {
  await choose(page, 'Select Employees', name)
  // Escape closes the list of employees, which would otherwise stay open over the page.
  await page.keyboard.press('Escape')
}

test('a template fills two weeks, a shift is moved, and export, coverage and cost agree', async ({ page }) => {
  test.slow()
  const monday = farMonday()
  const template = `Early ${monday}`
  const dialog = page.getByRole('dialog')
  const click = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await enterAs(page, 'manager', `/manager/team?shift_date=${monday}`)

  await test.step('a template with a break rule', async () => {
    await click('Edit Templates')
    await dialog.getByLabel('Template Label').fill(template)
    await typeTime(page, 'Start Time', '09:00 AM')
    await typeTime(page, 'End Time', '03:00 PM')
    await click('Fixed time')
    await typeTime(page, 'Break start', '12:00 PM')
    await typeTime(page, 'Break end', '12:30 PM')
    for (const day of ['Mon', 'Wed']) await dialog.getByRole('checkbox', { name: day }).check()
    await expectSound(page)
    await click('Save Template')
    await expect(dialog).toBeHidden()
  })

  await test.step('three employees for two weeks, one of them already busy', async () => {
    // The first employee gets an ordinary shift on that Monday, without the template, and so is
    // busy when the template comes to the same day.
    await addEmployee(page, 'Elias')
    await click('Assign Shift')
    await click('Submit Shift')
    await expect(page.getByText('✅ 1 shift(s) assigned successfully.')).toBeVisible()
    for (const name of TEAM.slice(1)) await addEmployee(page, name)
    await choose(page, 'Shift Template', template)
    await click('Assign Shift')
    await click('Submit Shift')
    // Three employees on two weekdays over two weeks make 12 shifts, less the one in conflict.
    await expect(page.getByText('✅ 11 shift(s) assigned successfully.')).toBeVisible()
    await expect(page.getByText(`Some issues occurred: 🟡 Conflict - Elias Berg on ${monday}`)).toBeVisible()
  })

  const sofias = page.locator('.shift-event', { hasText: 'Sofia' })
  await test.step('a shift is dragged an hour later', async () => {
    // Freezes the browser's clock at midday in Toronto on that Monday, so that 'Today' leads to
    // the planned week.
    await page.clock.setFixedTime(`${monday}T17:00:00Z`)
    await click('Today')
    await expect(page.locator(`[data-date="${monday}"]`).first()).toBeVisible()
    await sofias.first().scrollIntoViewIfNeeded()
    const box = await sofias.first().boundingBox()
    if (!box) throw new Error('The shift is not drawn.')
    // Takes hold of the shift 100 pixels below its top edge, away from the border, and drops it 66
    // pixels lower, which the calendar reads as one hour. The move goes in steps because dragging
    // is recognised from a series of mouse moves, not from one jump.
    await page.mouse.move(box.x + box.width / 2, box.y + 100)
    await page.mouse.down()
    await page.mouse.move(box.x + box.width / 2, box.y + 166, { steps: 8 })
    await page.mouse.up()
    await expect(page.getByRole('region', { name: 'Unsaved shift update' })).toContainText('10:00–16:00')
    // Dropping the shift leaves the change pending; it takes this click to store it.
    await click('Save')
    await expect(page.getByText('Shift update saved successfully.')).toBeVisible()
  })

  await test.step('another is lengthened by keyboard', async () => {
    await sofias.last().press('Enter')
    await typeTime(page, 'End Time', '04:00 PM')
    // Enter in the note field submits the form, so the edit is made without the mouse.
    await dialog.getByLabel('Note').press('Enter')
    await expect(sofias.last()).toContainText('09:00 - 16:00')
  })

  // Eleven shifts that pay five and a half hours, one of them an hour longer now, and the first one of eight.
  const hours = `${11 * 5.5 + 1 + 8} h`
  // The eleven template shifts make 60.5 hours; with the added hour and the first shift's 8 that
  // gives '69.5 h'.
  const download = page.waitForEvent('download')
  await click('Export')
  const rows = (await readFile(await (await download).path(), 'utf8')).trim().split('\r\n')
  // One header line and 12 shifts: the single first one and the eleven from the template.
  expect(rows).toHaveLength(1 + 12)
  // The moved shift keeps its length: 10:00 to 16:00 less 30 minutes is 5.5 hours. Exactly one row
  // may have these times.
  expect(rows.filter((row) => row.includes(`${monday},10:00,16:00,America/Toronto,30,5.5`))).toHaveLength(1)

  await page.getByRole('tab', { name: 'Shift Insights' }).click()
  // The group's text has no spaces between its parts, so label, count and hours run together.
  await expect(page.getByRole('group', { name: 'Scheduled shifts' })).toHaveText(`Scheduled shifts12${hours}`)
  await page.getByRole('tab', { name: 'Cost Insights' }).click()
  const lines = page.getByRole('list', { name: 'Employee cost breakdown' }).getByRole('listitem')
  await expect(lines).toHaveCount(TEAM.length)
  // Recalculates each employee's cost from the hours and rate in the line. A line in another form
  // gives NaN, which spoils the total instead of being left out unnoticed.
  const costs = (await lines.allInnerTexts()).map((line) => {
    const [, worked, rate] = line.match(/([\d.]+) h · .*rate \D*([\d.]+)/) ?? []
    return Number(worked) * Number(rate)
  })
  const total = costs.reduce((sum, cost) => sum + cost).toLocaleString('en-US', { minimumFractionDigits: 2 })
  await expect(page.getByRole('group', { name: 'Scheduled cost', exact: true })).toContainText(`${total}${hours}`)
  await expectSound(page)
})
