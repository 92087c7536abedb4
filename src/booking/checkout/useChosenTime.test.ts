// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { apiClient } from '@/core/http/apiClient'
import { openQuestion } from '@/core/ui/ask'
import { isServiceLine } from '../basket/cartLine'
import { persistCart, readCart, updateCart } from '../basket/cartStore'
import { withPercentTip } from './pricing'
import { productLine, serviceLine } from './testLines'
import { useChosenTime, type WizardChoice } from './useChosenTime'

/**
 * Every slot lies on the same day in the same zone, so two slots differ in their start time alone.
 */
const slot = (start_time: string) => ({ date: '2026-03-04', start_time, timezone: 'America/Toronto' })
/**
 * Each call brings a fresh lastChoice that holds null, as when somebody comes back through the
 * site. Passing one wizard to two takes stands for a client who changes the choice within it.
 */
const wizard = () => ({
  service: { id: 12, name: 'Massage', base_price: 100 },
  artist: { id: 7, full_name: 'Ada' },
  lastChoice: { current: null as string | null },
})
/**
 * A line that is no service gives false here in place of a time.
 */
const times = () => readCart('acme').map((line) => isServiceLine(line) && line.start_time)

const [accept, refuse, tellBought] = [vi.fn(), vi.fn(), vi.fn()]
const listeners = { onAccepted: accept, onRefused: refuse, onBought: tellBought }
/**
 * The choice id is the start time unless the given choice brings its own. The slot comes last, so
 * it follows from the start time whatever the choice holds.
 */
const take = (start: string, choice: WizardChoice = wizard()) =>
  renderHook(() => useChosenTime('acme', { choiceId: start, ...choice, slot: slot(start) }, listeners))

/**
 * The question may open only after the slots have been loaded, hence the wait.
 */
async function answer(isWanted: boolean) {
  const question = await vi.waitUntil(openQuestion.get)
  await act(async () => question.answer(isWanted))
  return question.text
}
/**
 * Marks the lines as they are once the client has gone on to add another service, so that a second
 * appointment is taken without a question.
 */
const keepAll = () => updateCart('acme', (lines) => lines.map((line) => ({ ...line, is_kept: true })))

test('a changed choice takes the place of the one before, with what was chosen beside it, and of no other', () => {
  persistCart('acme', [serviceLine({ id: 'other', service_id: 13, start_time: '08:00' })])
  const choice = wizard()
  take('09:30', choice)
  updateCart('acme', (lines) =>
    lines.map((line) => (isServiceLine(line) && line.id !== 'other' ? withPercentTip(line, 15) : line)),
  )
  // The shared lastChoice now holds '09:30', which finds the line to replace. Nothing is awaited
  // on that path, so the basket can be checked at once.
  take('11:00', { ...choice, service: { ...choice.service, base_price: 120, allow_packages: true } })
  expect(times()).toEqual(['08:00', '11:00'])
  // The tip keeps its percentage and not its amount: 15% of 100 was 15, and 15% of 120 is 18.
  expect(readCart('acme')[1]).toMatchObject({ price: 120, tip_amount: 18, allow_packages: true })
  expect(refuse).not.toHaveBeenCalled()
})

test('who comes back for another time says whether it is a second one, unless they have gone on to add one', async () => {
  take('09:30')
  // With a new wizard nothing links the two choices but the service, and that is enough to ask.
  take('11:00', { ...wizard(), artist: { id: 8, full_name: 'Grace' } })
  expect(times(), 'until it is answered').toEqual(['09:30'])
  await answer(false)
  expect(readCart('acme')).toMatchObject([{ start_time: '11:00', artist_name: 'Grace' }])
  keepAll()
  // All lines are kept, so 14:00 joins without a question. It is not kept itself, which is why
  // 15:00 asks again, about the latest line of the service.
  take('14:00')
  await vi.waitUntil(() => times().length === 2)
  expect(openQuestion.get()).toBeNull()
  take('15:00')
  expect(await answer(false)).toMatch(/ at 2:00.PM/)
  expect(times()).toEqual(['11:00', '15:00'])
})

test('who leaves the checkout instead of answering has what they had', async () => {
  take('09:30')
  // Unmounting aborts the signal, so even a yes given afterwards changes nothing in the basket.
  take('11:00').unmount()
  await answer(true)
  expect(times()).toEqual(['09:30'])
})

test('who comes back through the site for somebody else keeps both appointments', async () => {
  take('09:30', { ...wizard(), choiceId: 'mother' })
  // Gives the first line a running hold, to show that keeping it beside a second one drops the old
  // start.
  updateCart('acme', (lines) => lines.map((line) => ({ ...line, hold_started_at: '2026-03-01T10:00:00Z' })))
  take('09:30', { ...wizard(), choiceId: 'child', artist: { id: 8, full_name: 'Grace' } })
  expect(await answer(true)).toBe(
    'You had already chosen Massage with Ada, Wednesday, Mar 4, 2026 at 9:30 AM (America/Toronto).',
  )
  const names = () => readCart('acme').map((line) => isServiceLine(line) && line.artist_name)
  expect(names()).toEqual(['Ada', 'Grace'])
  expect(readCart('acme')[0], 'held anew').not.toHaveProperty('hold_started_at')
  // After a reload the choice is still the same one.
  take('09:30', { ...wizard(), choiceId: 'child', artist: { id: 8, full_name: 'Grace' } })
  expect([names(), openQuestion.get()]).toEqual([['Ada', 'Grace'], null])
})

test('two people have the same time, with two providers or in one class', async () => {
  const slots = [{ ...slot('09:30'), mode: 'group' }]
  vi.spyOn(apiClient, 'get').mockResolvedValue({ data: { slots } } as never)
  const choices = [
    { ...wizard(), choiceId: 'mother' },
    { ...wizard(), choiceId: 'father', artist: { id: 8, full_name: 'Grace' } },
    { ...wizard(), choiceId: 'child' },
  ]
  // The father differs from the mother in the provider. The child has her provider and time too,
  // which counts as a second visit only because the slot's mode is group.
  for (const choice of choices) {
    take('09:30', choice)
    await vi.waitUntil(() => times().length === choices.indexOf(choice) + 1)
    keepAll()
  }
  // Taken up again with an empty lastChoice, each choice finds its own line by its id and adds
  // none.
  for (const choice of choices) take('09:30', { ...choice, ...wizard(), artist: choice.artist })
  expect(readCart('acme').map((line) => isServiceLine(line) && line.artist_name)).toEqual(['Ada', 'Grace', 'Ada'])
  // The two lines with Ada agree in service, provider and time. Lines are replaced by id, so with
  // a shared id replacing one would take out both.
  expect(new Set(readCart('acme').map(({ id }) => id)).size).toBe(3)
})

test('the same time chosen anew may be for somebody else, in a class only', async () => {
  async function chooseTwice(mode: string) {
    vi.spyOn(apiClient, 'get').mockResolvedValue({ data: { slots: [{ ...slot('09:30'), mode }] } } as never)
    persistCart('acme', [])
    for (const choiceId of ['mother', 'child']) take('09:30', { ...wizard(), choiceId })
    // No question within 200 ms counts as none, and gives null.
    return vi.waitUntil(openQuestion.get, { timeout: 200 }).catch(() => null)
  }
  expect(await chooseTwice('one_to_one')).toBeNull()
  expect(times()).toEqual(['09:30'])
  const question = await chooseTwice('group')
  await act(async () => question?.answer(true))
  expect(times()).toEqual(['09:30', '09:30'])
})

test('a time waits until the products that it cannot join are gone', () => {
  persistCart('acme', [productLine()])
  take('09:30')
  expect(refuse).toHaveBeenCalledWith('Please complete or clear your product purchase before booking a service.')
  expect(times()).toEqual([false])
  // Emptying the basket changes what blocks the choice, which runs the effect again without a new
  // render from the test.
  act(() => persistCart('acme', []))
  expect(times()).toEqual(['09:30'])
})
