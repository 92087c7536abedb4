/*
 * Checks that one approved leave is counted the same everywhere it is shown. A colleague's request
 * is sent straight to the back end, a manager approves it on screen, and the balance, the ledger
 * and the colleague's own page must then agree. The dates from day identify the request
 * throughout, and the new balance is worked out from the one shown before the approval.
 */
import { expect, test } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'
import { enterAs, SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

/** Beyond every booking and shift, and other days on each run. */
const firstDay = Date.now() + (120 + Math.floor(Math.random() * 300)) * 86_400_000
/**
 * Whole days from the first one, cut to the UTC date: if day(0) is 2030-05-01, day(2) is
 * 2030-05-03. Start and end both count, which makes three days.
 */
const day = (offset: number) => new Date(firstDay + offset * 86_400_000).toISOString().slice(0, 10)

test('three days are approved as 24 hours: the balance falls, the ledger shows it, the employee sees it', async ({
  page,
}) => {
  const { token } = await demoSession(SANDBOX, 'colleague@demo.test')
  // A refused request fails here at once rather than later as a missing row.
  await page.request.post(`${SANDBOX}/leave/request`, {
    headers: { Authorization: `Bearer ${token}` },
    data: {
      leave_type: 'vacation',
      duration_mode: 'full_day',
      start_date: day(0),
      end_date: day(2),
      requested_hours: 24,
    },
    failOnStatusCode: true,
  })

  await enterAs(page, 'manager', '/manager/leaves')
  await page.getByRole('combobox', { name: 'Employee' }).fill('Sofia')
  await page.getByRole('option', { name: /Sofia/ }).click()
  await page.getByRole('button', { name: new RegExp(`^Details: .*${day(0)}`) }).click()
  const review = page.getByRole('dialog', { name: 'Leave details' })
  await expect(review.getByLabel('Approved hours').last()).toHaveValue('24')
  // Has to be read before the approval, as the expected balance is derived from it.
  const before = await review.getByRole('group', { name: 'Vacation' }).innerText()
  // Strips everything but digits, dot and minus: Vacation 80h becomes 80, and 56h is expected
  // afterwards.
  const left = `${Number(before.replace(/[^\d.-]/g, '')) - 24}h`
  await expectSound(page)
  await review.getByRole('button', { name: 'Approve', exact: true }).click()
  await expect(page.getByText('Leave approved.')).toBeVisible()

  await page.getByRole('button', { name: 'Employee leave details' }).click()
  const details = page.getByRole('dialog', { name: 'Employee leave details' })
  await expect(details.getByRole('group', { name: 'Vacation' })).toContainText(left)
  await details.getByRole('button', { name: 'Show ledger' }).click()
  await expect(details.getByRole('listitem').filter({ hasText: day(0) })).toContainText('Vacation · -24h')

  // The same page now changes over to the colleague, whose view must show the range and the hours.
  await enterAs(page, 'colleague', '/employee/my-time')
  await page.getByText('My Shift', { exact: true }).click()
  await page.getByText('Leave requests', { exact: true }).click()
  await expect(page.getByLabel(`${day(0)} → ${day(2)}`)).toContainText('Approved 24h')
})
