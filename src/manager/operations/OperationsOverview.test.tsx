/*
 * Runs the overview and its neighbouring pages against a simulated back end and checks what the
 * user sees when requests fail and succeed. Each test renders a route as some user, waits for the
 * page, then acts and waits again. A fault has to be planted before the request it is meant for:
 * in prepare for those made on arrival, or through backend.failNext before a click.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a signal that fails leaves a dash and a way to try again, while the others show', async () => {
  const { user } = await renderApp('/manager/overview', {
    as: 'manager',
    // Without today's statuses the readiness is unknown, but the leave count comes from another
    // request and still shows.
    prepare: ({ faults }) => faults.failNext('GET /team/status/today'),
  })
  expect(await screen.findByLabelText('Payroll Readiness')).toHaveTextContent('Payroll Readiness—')
  expect(screen.getByText('5 pending leave requests')).toBeVisible()
  await user.click(screen.getByText('Try again'))
  await waitFor(() => expect(screen.getByLabelText('Payroll Readiness')).toHaveTextContent(/Readiness\d+%/))
  expect(screen.queryByText('Some figures could not be loaded.')).toBeNull()
})

test('a new tenant generates its plan; a ticked task makes room for the next, unless that fails', async () => {
  const { user, backend } = await renderApp('/manager/overview', { as: 'blank' })
  await screen.findByText('No summaries yet. They will appear after your next weekly cycle.')
  await user.click(await screen.findByText('Generate plan'))
  const first = await screen.findByLabelText('Create your departments')
  const task = backend.store.table('onboarding_tasks').find((row) => row.company_id === 2)
  // The task comes into being with the generated plan, so its id is read from the store before the
  // fault is set for exactly that task.
  backend.failNext(`POST /api/onboarding/tasks/${task?.id}/complete`)
  await user.click(first)
  await screen.findByText('Failed to complete the task.')
  expect(first).not.toBeChecked()
  expect(screen.getByText('0/10')).toBeVisible()

  // The fault is used up, so the same tick now goes through and moves the count from 0 to 1.
  await user.click(first)
  await screen.findByText('1/10')
  expect(screen.getByLabelText('Plan next week’s shifts')).toBeInTheDocument()
})

test('the plan’s page groups the tasks, and sends no made-up id', async () => {
  const tasks = [
    { task_id: 77, title: 'Rates', category: 'payroll setup', due_day_offset: 0 },
    { title: 'Nameless', due_day_offset: '3' },
  ]
  const { user, backend } = await renderApp('/manager/onboarding', {
    as: 'manager',
    // With status 200 the planted fault is simply a prepared answer.
    prepare: ({ faults }) => faults.failNext('GET /api/onboarding/plan', 200, { plan: { tasks } }),
  })
  expect(await screen.findByLabelText('Nameless')).toBeDisabled()
  // The end anchor proves that the offset '3', a string, shows no day, whereas the number 0 reads
  // as Day 0.
  expect(screen.getByRole('main')).toHaveTextContent(/Payroll SetupRatesDay 0GeneralNameless$/)
  await user.click(screen.getByLabelText('Rates'))
  await waitFor(() => expect(backend.seen('POST /api/onboarding/tasks/77/complete')).toHaveLength(1))
})

test('summaries that fail to load do not read as none', async () => {
  const { user } = await renderApp('/manager/attendance-summaries', {
    as: 'manager',
    prepare: ({ faults }) => faults.failNext('GET /api/reports/attendance-summaries'),
  })
  await screen.findByText('Unable to load attendance summary.')
  expect(screen.queryByText('No summaries yet.')).toBeNull()
  await user.click(screen.getByText('Try again'))
  expect(
    await screen.findAllByText(/^Shifts: \d+ • Missed breaks: \d+ • Late clock-ins: \d+ • OT shifts: \d+$/),
  ).toHaveLength(12)
})
