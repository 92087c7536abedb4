/*
 * Takes an employee through a training set of three required items, a video, a document and a
 * quiz, and then reads the result as the manager. The set is prepared by requests to the sandbox
 * under the manager's token, while the screens are used only for what is tested. The browser's
 * clock is replaced before the first screen opens, so that a minute of video passes in moments.
 */
import { expect, type Locator, type Page, test } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'
import { enterAs, SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

const button = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true })

interface Listed {
  id: number
  name: string
}

/** A set of its own, made of the demo collection and given to the demo colleague. */
async function assignNewSet(page: Page, name: string) {
  const { token } = await demoSession(SANDBOX, 'manager@demo.test')
  // Sends a POST when there is data and a GET otherwise, and fails at once on a refusal, so a
  // broken setup does not show up later as a puzzling screen.
  async function ask(path: string, data?: object) {
    const options = { method: data ? 'POST' : 'GET', data, headers: { Authorization: `Bearer ${token}` } }
    const answer = await page.request.fetch(`${SANDBOX}/manager/training/${path}`, options)
    await expect(answer).toBeOK()
    return answer.json()
  }
  // Looks ids up by name, so that none is written into the test; a missing name gives undefined.
  const named = (records: Listed[], wanted: string) => records.find((record) => record.name === wanted)?.id
  const { training_set } = await ask('sets', { name })
  await ask(`sets/${training_set.id}/add-collection`, {
    collection_id: named((await ask('collections')).items, 'New Employee Basics'),
  })
  const employee_id = named((await ask('assignments')).context.employees, 'Sofia Marin')
  await ask('assignments', { employee_id, training_set_id: training_set.id })
}

test('an employee watches, confirms, fails a quiz and passes it, and the manager sees the same', async ({ page }) => {
  // Triples the time limit, from the configured 120 seconds to 360.
  test.slow()
  const name = `Day one ${Date.now()}`
  await assignNewSet(page, name)
  // Has to come before the page loads, or its timers would run on the real clock.
  await page.clock.install()
  await enterAs(page, 'colleague', '/employee/my-training')
  const card = page.getByRole('article', { name })
  const dialog = page.getByRole('dialog')
  await expect(card).toContainText('0 of 3 required items complete')
  await expectSound(page)

  await test.step('dragging the playhead to the end is not watching', async () => {
    await button(card, 'Watch video').click()
    await dialog.getByLabel('Playhead').fill('59')
    // Starts listening before the click, since the answer could otherwise come before anyone waits
    // for it.
    const ended = page.waitForResponse((answer) => Boolean(answer.request().postData()?.includes('ended')))
    await button(dialog, 'Play').click()
    await ended
    await expect(dialog).toContainText('Watching required')
  })

  await button(dialog, 'Play').click()
  // Fires the timers of 61 seconds in one go, which plays the video through without a jump.
  await page.clock.runFor(61_000)
  await expect(dialog).toContainText('Completion ready')
  await button(dialog, 'Close and save progress').click()
  await button(card, 'I reviewed this document').click()
  // Video and document are two of three items: 2 / 3 is 67%.
  await expect(card).toContainText('67% complete')

  async function takeQuiz(start: string, answers: string[]) {
    await button(card, start).click()
    for (const answer of answers) await dialog.getByLabel(answer).check()
    await button(dialog, 'Submit quiz').click()
  }
  // Only 'Ten minutes' is also among the passing answers below, so one of three is right: 33%.
  await takeQuiz('Start quiz', ['In the staff room', 'Never', 'Ten minutes'])
  await expect(dialog).toContainText('Not passed · Score 33%')
  await button(dialog, 'Close').click()
  await takeQuiz('Retry quiz', ['By the bakery', '48 hours before', 'Ten minutes'])
  await expect(card).toContainText('100% complete')

  await enterAs(page, 'manager', '/manager/training')
  await page.getByRole('tab', { name: 'Progress' }).click()
  const progress = page.getByRole('article', { name: `Sofia Marin: ${name}` })
  await expect(progress).toContainText(/Required completion\s*100%/)
  // The failed attempt still counts as one of the two, but the score shown is that of the passed
  // one.
  await expect(progress).toContainText(/2 attempt\(s\)\s*Passed · 100%/)
})
