/*
 * Drives the employee's training page through its visible texts and labels, against a test backend
 * whose requests can be made to fail or whose answers can be lost. The tests follow quizzes,
 * confirmations and videos through such failures and check what the employee is then told. They
 * lean on the seeded data, such as the set "First week at Sunrise" and its quiz options, so a
 * change there shows up here.
 */
import { act, screen, waitFor, within } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const PATH = '/employee/my-training'

test('a quiz keeps its answers through a lost submission and a failed attempt, and completes on a pass', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'employee' })
  const week = within(await screen.findByLabelText('First week at Sunrise'))
  // Submit must be disabled before each choice, so the options given have to cover the questions
  // exactly: one too many would find the button enabled and fail.
  async function answer(button: string, ...options: string[]) {
    await user.click(week.getByText(button))
    const quiz = within(await screen.findByRole('dialog'))
    for (const option of options) {
      expect(quiz.getByText('Submit quiz')).toBeDisabled()
      await user.click(quiz.getByLabelText(option))
    }
    await user.click(quiz.getByText('Submit quiz'))
    return quiz
  }

  // The first submission fails. The next click sends the same answers without choosing them again,
  // which shows that the dialog kept them.
  backend.failNext(`POST ${PATH}/*/items/*/quiz-submit`)
  const first = await answer('Start quiz', 'In the staff room', 'Never', 'Ten minutes')
  await first.findByText('Training action failed.')
  await user.click(first.getByText('Submit quiz'))
  await first.findByText('Not passed · Score 33%')
  await user.click(first.getByText('Close'))
  expect(week.getByText('25% complete')).toBeVisible()

  // Here the submission arrives but its answer does not. The dialog still has to close and the
  // progress has to rise from 25% to 50%.
  backend.loseAnswer(`POST ${PATH}/*/items/*/quiz-submit`)
  await answer('Retry quiz', 'By the bakery across the street', '48 hours before a first color', 'Ten minutes')
  await week.findByText('50% complete')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // One that failed, one not passed and one whose answer was lost make three. A pass that had been
  // sent again would make four.
  expect(backend.seen(`POST ${PATH}/*/items/*/quiz-submit`)).toHaveLength(3)
})

test('a half-answered quiz is not closed unasked, and the figures follow each step', async () => {
  const { user } = await renderApp(PATH, { as: 'employee' })
  const refresher = within(await screen.findByLabelText('Hygiene refresher'))
  // A function, so that the card is looked up afresh after each step.
  const notStarted = () => screen.getByText('Waiting for your first step').parentElement
  expect(notStarted()).toHaveTextContent(/1/)
  // Confirming a single document is enough to move the set out of "Not started", so the figure
  // drops from 1 to 0.
  await user.click(refresher.getAllByText('I reviewed this document')[0] as HTMLElement)
  await waitFor(() => expect(notStarted()).toHaveTextContent(/0/))

  await user.click(screen.getByText('Start quiz'))
  const answer = within(await screen.findByRole('dialog')).getByLabelText('Ten minutes')
  await user.click(answer)
  // Escape with one answer chosen must bring up the question about leaving, and "Keep answering"
  // must return to the same radio button, still checked.
  await user.keyboard('{Escape}')
  await user.click(await screen.findByText('Keep answering'))
  expect(answer).toBeChecked()
})

test('answers outlive a page that a phone has dropped, but not a quiz that was left', async () => {
  const { user } = await renderApp(PATH, { as: 'employee' })
  const week = within(await screen.findByLabelText('First week at Sunrise'))
  async function open(button: string) {
    await user.click(week.getByText(button))
    return within(await screen.findByRole('dialog')).getByLabelText('Ten minutes')
  }
  // Waited for, because the next step looks for a dialog and must not find the one that is
  // closing.
  const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())

  await user.click(await open('Start quiz'))
  // Copied while the draft is stored. Leaving the quiz deletes the draft, so putting this copy
  // back later imitates a page that was dropped without any cleanup.
  const whenDropped = { ...sessionStorage }
  await user.keyboard('{Escape}')
  await user.click(await screen.findByText('Leave quiz'))
  await isClosed()
  expect(await open('Retry quiz')).not.toBeChecked()
  await user.keyboard('{Escape}')
  await isClosed()

  // The retry finds the restored draft although it is a new attempt, because drafts are kept by
  // assignment and questions and not by attempt.
  Object.assign(sessionStorage, whenDropped)
  expect(await open('Retry quiz')).toBeChecked()
})

test('a blocked document cannot be opened, and a video plays although its start was not recorded', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'employee' })
  const blocked = within(await screen.findByLabelText('Supplier safety sheets'))
  expect(blocked.getByRole('button', { name: 'Blocked' })).toBeDisabled()

  // Only the recording of the start fails. The player must open all the same, with the failure
  // shown on the page.
  backend.failNext(`POST ${PATH}/*/items/*/start`)
  await user.click(screen.getByText('Resume video'))
  await within(await screen.findByRole('dialog')).findByText('1 min counted · resumes near 0:30')
  expect(screen.getByText('Training action failed.')).toBeInTheDocument()
})

test('nobody watches a video that was taken out since the page was opened', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'employee' })
  const resume = await screen.findByText('Resume video')
  const items = backend.store.table('training_items')
  // Removed behind the page's back, so the button is still there to be clicked although its item
  // is gone.
  for (const { id } of items.list(({ item_type }) => item_type === 'video')) items.remove(id)
  await user.click(resume)
  await waitFor(() => expect(resume).not.toBeInTheDocument())
  expect(screen.queryByRole('dialog')).toBeNull()
})

test('a confirmation whose answer was lost is shown as confirmed', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'employee' })
  const week = within(await screen.findByLabelText('First week at Sunrise'))
  // The confirmation is carried out but its answer is lost, so the page has to find out for itself
  // that the item is done.
  backend.loseAnswer(`POST ${PATH}/*/items/*/confirm`)
  await user.click(week.getByText('Confirm acknowledgement'))
  await week.findByText('Confirmed')
  expect(screen.queryByText(/No answer came/)).toBeNull()
})

test('watching that could not be counted is said while the video plays', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'employee' })
  // Only intervals are faked: ten seconds of watching pass at once, while timeouts and promises
  // keep running in real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  // Registered before anything can fail, so real timers return even if the test breaks off.
  onTestFinished(() => void vi.useRealTimers())
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue()
  await user.click(await screen.findByText('Resume video'))
  await user.click(await screen.findByText('Play'))
  const playOn = () => act(async () => void vi.advanceTimersByTime(10_000))
  // The first progress report never gets through and brings up the notice; the second succeeds and
  // must take it away.
  backend.dropNext(`POST ${PATH}/*/items/*/video-progress`)
  await playOn()
  await screen.findByText(/what you watch now is not counted/)
  await playOn()
  await waitFor(() => expect(screen.queryByText(/is not counted/)).toBeNull())
})
