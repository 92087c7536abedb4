/*
 * Drives the leave settings tab as an HR user against a sandbox back end, checking both what the
 * page shows and the bodies it sends. Each test opens a visit of its own, and its steps build on
 * one another, so their order matters. Failures and held or lost answers are arranged before the
 * step that meets them. The recorded requests then prove what was sent once, sent again or not
 * sent at all.
 */
import { balanceOf } from '@sandbox/business/leaveLedger'
import { screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { fill, openLeavePage, openTab } from '@/testing/leavePageSteps'

const SOFIA = 3
const [SETTINGS, BALANCES, ENTITLEMENTS] = ['settings', 'balance-policies', 'entitlement-policies'].map(
  (name) => `/manager/leave-${name}`,
)

/**
 * Finds a labelled group and returns queries bound to it, because labels such as 'Allowance
 * amount' are looked up within one policy. The element is fixed at that moment; a group that is
 * mounted anew has to be looked up again.
 */
const part = async (label: string) =>
  within(
    await waitFor(() => {
      const found = document.querySelector<HTMLElement>(`[role=group][aria-label="${label}"]`)
      // Throwing is what makes waitFor try again until the group has been drawn.
      if (!found) throw new Error(`No "${label}" on the page`)
      return found
    }),
  )

/**
 * A function rather than a value, since the reminder comes and goes with the unsaved changes. The
 * parent of its title also holds both save buttons.
 */
const reminder = () => within(screen.getByText('Unsaved leave changes').parentElement as HTMLElement)

/**
 * The element to click is the one that shows the current choice, so a second pick has to start
 * from the newly shown text.
 */
async function pick(user: UserEvent, shown: HTMLElement, option: string) {
  await user.click(shown)
  // The role tells the option in the opened list from the same word elsewhere on the page.
  await user.click(await screen.findByText(option, { selector: '[role=option]' }))
}

async function openSettings() {
  const visit = await openLeavePage('hr')
  await openTab(visit.user, 'Leave Settings')
  return visit
}

test('nothing is edited before the policies have loaded; a half-failed save leaves only the other half unsaved', async () => {
  const { user, backend } = await openLeavePage('hr')
  // This has to be set before the tab opens, as opening it loads the policies.
  backend.failNext(`GET ${BALANCES}`, 500, { error: 'Policies are down' })
  await openTab(user, 'Leave Settings')
  await user.click(await screen.findByText('Setup profile'))
  expect(await screen.findByText('Policies are down')).toBeVisible()
  expect(screen.getByText('Apply recommended defaults')).toBeDisabled()
  // No allowance fields exist until the load succeeds, so no draft can start from missing
  // policies.
  expect(screen.queryByText('Core allowance settings')).toBeNull()

  await user.click(screen.getByText('Retry'))
  const emergency = await part('Emergency policy')
  await user.click(emergency.getByText('Enable paid entitlement'))
  // The second character is the letter o. The save is refused with a message, and the single
  // entitlement body expected below shows that this attempt sent none.
  await fill(user, emergency.getByLabelText('Allowance amount'), '1o')
  await user.click(reminder().getByText('Save allowances & rules'))
  await screen.findAllByText(/^Emergency: a number field/)

  await fill(user, emergency.getByLabelText('Allowance amount'), '10')
  // One save writes entitlements and balance policies separately. Failing just the second leaves
  // the first stored, which is the half-failed state under test.
  backend.failNext(`PUT ${BALANCES}`, 500, { error: 'Locked' })
  await user.click(reminder().getByText('Save allowances & rules'))
  await screen.findAllByText('Locked')
  await user.click(reminder().getByText('Save allowances & rules'))
  expect(await screen.findByText('No policy changes to save')).toBeDisabled()
  // One body over all three clicks on save: the half that was stored is not sent again by the
  // retry.
  expect(backend.seen(`PUT ${ENTITLEMENTS}`).map(({ body }) => body)).toEqual([
    { policies: [{ leave_type: 'emergency', enabled: true, paid_entitlement_enabled: true, allowance_amount: 10 }] },
  ])
  // Index 1 is the retry; index 0 met the arranged failure.
  expect(backend.seen(`PUT ${BALANCES}`)[1]?.body).toEqual({
    policies: [{ leave_type: 'emergency', balance_managed: true }],
  })
})

test('a save does not put back what a colleague has changed since the load', async () => {
  const { user, backend } = await openSettings()
  await user.click(await screen.findByText('Count weekends by default'))
  const table = backend.store.table('leave_settings')
  const stored = table.find(({ company_id }) => company_id === 1)
  // The colleague's change goes straight into the store, so the page's loaded copy is now out of
  // date. It touches another field than the one edited here.
  table.update(stored?.id ?? 0, { count_non_working_days: !stored?.count_non_working_days })

  // A conflict has everything read again.
  backend.failNext(`PUT ${SETTINGS}`, 409, { error: 'Busy.' })
  await user.click(reminder().getByText('Save leave settings'))
  // The first read is the page's own load, the second follows the conflict. Saving again has to
  // wait for it, hence the check below that the button is enabled.
  await waitFor(() => expect(backend.seen(`GET ${SETTINGS}`)).toHaveLength(2))
  await waitFor(() => expect(reminder().getByText('Save leave settings')).toBeEnabled())
  await user.click(reminder().getByText('Save leave settings'))
  await screen.findByText('Leave settings saved.')
  // The second attempt carries just the field edited here. With count_non_working_days in the
  // body, the colleague's value would be overwritten.
  expect(backend.seen(`PUT ${SETTINGS}`)[1]?.body).toEqual({ count_weekends: true })
})

test('what is changed during a save stays unsaved, outlives another tab, and goes with a reload', async () => {
  const { user, backend } = await openSettings()
  await user.click(await screen.findByText('Count weekends by default'))
  // The answer is held until release() is called, so the next click on a setting falls within the
  // running save.
  const release = backend.holdNext(`PUT ${SETTINGS}`)
  await user.click(reminder().getByText('Save leave settings'))
  await user.click(screen.getByText('Hourly leave requests'))
  release()
  await screen.findByText('Leave settings saved.')
  // The hourly setting is missing from the body, as it was changed after the save had begun. It
  // must therefore still count as unsaved.
  expect(backend.seen(`PUT ${SETTINGS}`).map(({ body }) => body)).toEqual([{ count_weekends: true }])

  await user.click(screen.getByText('Leave Requests'))
  // The text is found but not visible: the tab stays mounted while hidden, and that keeps the
  // draft.
  expect(screen.getByText('Unsaved leave changes')).not.toBeVisible()
  await user.click(screen.getByText('Leave Settings'))
  expect(screen.getByText('Unsaved leave changes')).toBeVisible()

  // Reloading drops the draft on purpose, so the save button has nothing left to send.
  await user.click(screen.getAllByText('Reload')[0] as HTMLElement)
  expect(await screen.findByText('No changes to save')).toBeDisabled()
})

test('only what was previewed is applied: not under other filters, nor under a policy saved since', async () => {
  const { user, backend } = await openSettings()
  const box = await part('Preview employee balance impact')
  const apply = box.getByText('Apply eligible rows')
  await user.click(box.getByText('Preview balance impact'))
  await box.findByText(/1 employee\(s\) eligible for 120h/)
  // The preview was made for Vacation. Another type blocks applying, and going back allows it
  // again without a new preview.
  await pick(user, box.getByText('Vacation'), 'Sick')
  expect(apply).toBeDisabled()
  await pick(user, box.getByText('Sick'), 'Vacation')
  expect(apply).toBeEnabled()

  await fill(user, (await part('Vacation policy')).getByLabelText('Allowance amount'), '10')
  await user.click(reminder().getByText('Save allowances & rules'))
  // The filters are unchanged here; it is the newly saved policy that makes the preview stale.
  await waitFor(() => expect(apply).toBeDisabled())

  await user.click(box.getByText('Preview balance impact'))
  // The total follows the saved amount: 120h before, 80h with an allowance of 10.
  await box.findByText(/1 employee\(s\) eligible for 80h/)
  await user.click(apply)
  // A double click must still apply once, which the count of posts at the end confirms.
  await user.dblClick(screen.getByText('Confirm and apply'))
  await box.findByText(/0 employee\(s\) eligible/)
  expect(box.getByText('Applied 80h for 1 employee(s).')).toBeVisible()
  expect(backend.seen('POST /manager/leave-entitlements/apply')).toHaveLength(1)
})

test('an accrual whose answer was lost is replayed, not posted again', async () => {
  const { user, backend } = await openSettings()
  // Read before posting, so that the gain can be checked exactly.
  const before = balanceOf(backend, SOFIA, 'vacation')
  // Waits for the policies to be on the page before the accrual is run.
  await part('Vacation policy')
  const panel = await part('Accrual preview / manual posting')
  await user.click(panel.getByText('Run dry run'))
  await panel.findAllByText('Applied (4h capped)')
  // What was previewed can be posted the next morning, as of the day of its preview.
  vi.setSystemTime('2026-06-13T13:00:00Z')
  await user.click(panel.getByText('Post accruals now'))
  // getByText throws if nothing matches, so this line checks by itself that the confirmation names
  // the month.
  screen.getByText('June 2026')
  // The page gets no answer to this post, yet has to end up showing the result below.
  backend.loseAnswer('POST /manager/leave-balance-accruals/post')
  await user.click(screen.getByText('Confirm and post'))
  expect(await panel.findByText(/^Posted 72h across 10 employee/)).toBeVisible()
  // The gain is 8 hours. A second posting in place of a replay would show up here as a larger
  // balance.
  expect(balanceOf(backend, SOFIA, 'vacation')).toBe(before + 8)
  await waitFor(() => expect(screen.getByLabelText('Recent runs loaded')).toHaveTextContent('5'))
  // Next month's posting is another one, though nobody chose a date.
  const [sent] = backend.seen('POST /manager/leave-balance-accruals/post')
  // The clock stands at 13 June by now, so 2026-06-12 in the key shows that the day of the preview
  // was kept.
  expect(sent?.body).toMatchObject({ idempotency_key: expect.stringContaining(':2026-06-12:') })
})
