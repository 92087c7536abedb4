/*
 * Runs useAction in a small screen with a coupon list, a button and a failure alert, against a
 * test backend whose next answer can be lost, dropped or refused. The tests press the button, read
 * what the screen says and count the POSTs that the backend has seen, which shows whether a step
 * went out twice without consent. The number in each coupon code comes from one counter shared by
 * the tests; `open` sets it back before it renders, so the first coupon sent after that is
 * SPRING1.
 */
import { useQuery } from '@tanstack/react-query'
import { screen, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import type { TestBackend } from '@/testing/visit'
import { FailureAlert } from '../ui/FailureAlert'
import { apiClient } from './apiClient'
import { bodyOf } from './requestParts'
import { type ActionOptions, useAction } from './useAction'

const COUPONS = '/booking/coupons'
const ADD = `POST ${COUPONS}`
const MAY_BE_DONE = 'No answer came, so this may or may not have been done. Please check before you try again.'

const couponsQuery = { queryKey: ['coupons'], queryFn: () => bodyOf(apiClient.get<{ code: string }[]>(COUPONS)) }

let made = 0

function NewCoupon(options: Partial<ActionOptions<unknown, void>>) {
  const coupons = useQuery(couponsQuery)
  // Without `invalidates` a success leaves the list as it was. SPRING1 can therefore appear only
  // when the hook reads all queries again, after an unknown outcome or an outdated record. The
  // counter rises with each send, so a repeat carries a new code.
  const creation = useAction({ mutationFn: () => apiClient.post(COUPONS, { code: `SPRING${++made}` }), ...options })
  return (
    <>
      <ul>
        {coupons.data?.map(({ code }) => (
          <li key={code}>{code}</li>
        ))}
      </ul>
      {creation.isSuccess && <p>Added</p>}
      <FailureAlert of={creation} fallback="Failed to add the coupon." />
      <button type="button" disabled={creation.isPending} onClick={() => creation.run()}>
        Add
      </button>
    </>
  )
}

async function open(options: Partial<ActionOptions<unknown, void>> = {}) {
  made = 0
  const page = await renderControl(<NewCoupon {...options} />, { as: 'manager' })
  // The first load must be over before a press, or a new row might come from that load and not
  // from a second reading.
  await waitFor(() => expect(screen.getAllByRole('listitem').length).toBeGreaterThan(0))
  return page
}

const isShown = () => screen.queryByText('SPRING1') !== null
const press = async (user: Awaited<ReturnType<typeof open>>['user']) =>
  user.click(screen.getByRole('button', { name: 'Add' }))

interface Outcome {
  what: string
  befalls: (backend: TestBackend) => void
  says: string
  shows: boolean
  asks: boolean
}

// `shows` says whether the first POST took effect and `asks` whether the second press needs a yes.
// A 504 without words leaves the outcome as unknown as a lost answer does, while 400 and 409 are
// plain refusals that may be followed by another try at once.
test.each<Outcome>([
  { what: 'a lost answer', befalls: (b) => b.loseAnswer(ADD), says: MAY_BE_DONE, shows: true, asks: true },
  {
    what: 'a gateway without words',
    befalls: (b) => b.failNext(ADD, 504),
    says: MAY_BE_DONE,
    shows: false,
    asks: true,
  },
  {
    what: 'a refusal in a code',
    befalls: (b) => b.failNext(ADD, 400, { error: 'missing_code' }),
    says: 'Failed to add the coupon.',
    shows: false,
    asks: false,
  },
  {
    what: 'a refusal in words',
    befalls: (b) => b.failNext(ADD, 409, { error: 'missing_code', message: 'It has gone.' }),
    says: 'It has gone.',
    shows: false,
    asks: false,
  },
])('after $what the screen says what is known, and repeats only what it may', async (outcome) => {
  const { user, backend } = await open()
  outcome.befalls(backend)
  await press(user)
  expect(await screen.findByRole('alert')).toHaveTextContent(outcome.says)
  await waitFor(() => expect(isShown()).toBe(outcome.shows))
  // The button is disabled while the request runs, which can cost it the focus; the hook gives
  // that back once nothing is pending.
  expect(screen.getByRole('button', { name: 'Add' })).toHaveFocus()

  await press(user)
  if (outcome.asks) {
    expect(await screen.findByRole('dialog', { name: 'Do this again?' })).toBeVisible()
    // Still one: the second press has opened the question, and the POST waits for the answer.
    expect(backend.seen(ADD)).toHaveLength(1)
    await user.click(screen.getByRole('button', { name: 'Do it again' }))
  }
  expect(await screen.findByText('Added')).toBeVisible()
  expect(backend.seen(ADD)).toHaveLength(2)
})

test('what a look finds done counts as a success', async () => {
  const findDone = async () =>
    (await bodyOf(apiClient.get<{ code: string }[]>(COUPONS))).some(({ code }) => code === 'SPRING1')
  const { user, backend } = await open({ findDone })
  // Here the coupon is never made, so the look finds no SPRING1 and the first error stands.
  backend.dropNext(ADD)
  await press(user)
  expect(await screen.findByRole('alert')).toHaveTextContent(MAY_BE_DONE)

  // Set back so that the repeat carries SPRING1 again. With SPRING2, `findDone` would look for a
  // code that nobody has sent.
  made = 0
  backend.loseAnswer(ADD)
  await press(user)
  await user.click(await screen.findByRole('button', { name: 'Do it again' }))
  expect(await screen.findByText('Added')).toBeVisible()
  expect(screen.queryByRole('alert')).toBeNull()
})

test('a step that may be repeated is sent again unasked', async () => {
  const { user, backend } = await open({ isRepeatable: true })
  backend.loseAnswer(ADD)
  await press(user)
  // The failure is marked as repeatable, which changes the words here and lets the next press
  // through without a question.
  expect(await screen.findByRole('alert')).toHaveTextContent(/You can try again\.$/)
  await press(user)
  expect(await screen.findByText('Added')).toBeVisible()
})

test('a lost answer to an edit sends nobody looking: it may go out again', async () => {
  const { user, backend } = await open({ mutationFn: () => apiClient.put(`${COUPONS}/1`, {}) })
  backend.dropNext(`PUT ${COUPONS}/1`)
  await press(user)
  expect(await screen.findByRole('alert')).toHaveTextContent(/may or may not have been done\. You can try again\.$/)
})

function Rows({ children }: { children: ReactNode }) {
  const coupons = useQuery(couponsQuery)
  return coupons.data?.length === 0 ? 'No coupons' : children
}

test('a refusal whose row has gone with it is said as a notice, in the words that stood there', async () => {
  const { user, backend } = await renderControl(
    <Rows>
      <NewCoupon />
    </Rows>,
    { as: 'manager' },
  )
  backend.failNext(ADD, 409)
  await waitFor(() => expect(screen.getAllByRole('listitem').length).toBeGreaterThan(0))
  // Taken from the store behind the page's back, so the list empties only when the 409 has all
  // queries read again. `Rows` then replaces the control together with its alert, and the words
  // can reach the user only as a notice.
  for (const { id } of backend.store.table('coupons').list()) backend.store.table('coupons').remove(id)
  await press(user)
  expect(await screen.findByText('No coupons')).toBeVisible()
  expect(await screen.findByRole('alert')).toHaveTextContent('Failed to add the coupon.')
})

test.each(['read', 'mutationFn'])(
  'whoever is offline reads that nothing was sent, also where %s looks first',
  async (step) => {
    // As `read` the lookup fails before the POST is reached; as `mutationFn` it stands in for the
    // POST. Either way the failure is treated as one of looking, not of sending.
    const { user, backend } = await open({ [step]: async () => void (await apiClient.get(COUPONS)) })
    vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
    // The list has been loaded by now, so the GET that is dropped is the step's own.
    backend.dropNext(`GET ${COUPONS}`)
    await press(user)
    expect(await screen.findByText('You are offline, so nothing was saved or sent.')).toBeVisible()
    expect(backend.seen(ADD)).toHaveLength(0)
  },
)

test('what has changed meanwhile is asked about before anything is sent', async () => {
  const { user, backend } = await open({
    questionBefore: () => ({ text: 'It costs more by now.', confirmLabel: 'Add it' }),
  })
  await press(user)
  // The question brings no title, so the hook's own is used.
  const question = await screen.findByRole('dialog', { name: 'This has changed meanwhile' })
  expect(question).toHaveTextContent('It costs more by now.')
  await user.click(screen.getByRole('button', { name: 'Go back' }))
  await waitFor(() => expect(question).not.toBeInTheDocument())
  expect(backend.seen(ADD)).toHaveLength(0)
  // Going back rejects the mutation with Declined, which the hook clears instead of showing. That
  // also frees the action, so the next press asks afresh.
  expect(screen.queryByRole('alert')).toBeNull()

  await press(user)
  await user.click(await screen.findByRole('button', { name: 'Add it' }))
  expect(await screen.findByText('Added')).toBeVisible()
})
