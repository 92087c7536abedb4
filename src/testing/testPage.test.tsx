/*
 * Tests the test page itself: uploads, downloads, session, window width, style rules and waiting
 * must work here as screens expect. Most tests send a request through `apiClient` and then look at
 * the outcome with the same helpers that other tests use. The last one measures how `waitFor`
 * shares the event loop with other work.
 */
import Box from '@mui/material/Box'
import useMediaQuery from '@mui/material/useMediaQuery'
import { useQuery } from '@tanstack/react-query'
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { saveAnswer } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { recordRequests } from './recordRequests'
import { renderControl } from './renderControl'
import { savedFiles } from './savedFiles'
import { setWindowWidth } from './windowWidth'

test('an uploaded file arrives with its name, type and content, and can be read in the page', async () => {
  const requests = recordRequests()
  const form = new FormData()
  // The `ü` takes two bytes in UTF-8, so a wrong decoding on the way would show in the text.
  form.append('file', new File(['a,ü'], 'staff.csv', { type: 'text/csv' }))
  await apiClient.post('/upload', form)

  const [{ body } = { body: null }] = requests
  const file = (body as FormData).get('file') as File
  expect(file).toBeInstanceOf(File)
  expect([file.name, file.type]).toEqual(['staff.csv', 'text/csv'])
  // The page's `FileReader` takes only the page's own kind of blob, so this read fails if the
  // upload came back as another class.
  const reader = new FileReader()
  reader.readAsText(file)
  await waitFor(() => expect(reader.result).toBe('a,ü'))
})

test('an answer that the page saves can be read by the test', async () => {
  // The back end answers with data, and the saved file must hold its JSON text: `[1]`.
  recordRequests(() => ({ status: 200, data: [1] }))
  saveAnswer(await apiClient.get<Blob>('/export', { responseType: 'blob' }), 'export.json')
  const [saved] = savedFiles()
  expect([saved?.name, await saved?.blob.text()]).toEqual(['export.json', '[1]'])
})

/**
 * Its text needs the session's request to succeed, and its display depends on the window's width,
 * so one element shows both.
 */
function Greeting() {
  const me = useQuery({ queryKey: ['me'], queryFn: () => apiClient.get<{ email: string }>('/auth/me') })
  const isPhone = useMediaQuery('(max-width: 600px)')
  return <Box sx={{ color: 'red', display: isPhone ? 'none' : 'flex' }}>{me.data?.data.email}</Box>
}

test('a control has its session, follows the window’s width, and is hidden by its style rules', async () => {
  // 360 is within `max-width: 600px`, so display is `none`; `findByText` finds hidden elements
  // too. At 1440 the query no longer matches and display becomes `flex`. `setWindowWidth` runs
  // inside `act`, so the next line needs no wait.
  await renderControl(<Greeting />, { as: 'employee', width: 360 })
  const greeting = await screen.findByText('employee@demo.test')
  expect(greeting).not.toBeVisible()
  setWindowWidth(1440)
  expect(greeting).toBeVisible()
})

test('slow polling leaves turns to work that needs many of them, as a lazy import does', async () => {
  // Stands for work that moves one step per turn of the event loop: each step queues the next, and
  // the count stops at 0.
  let turnsLeft = 500
  const takeTurn = () => --turnsLeft > 0 && setImmediate(takeTurn)
  // Starts late, so that `waitFor` is already polling when the first turn is taken.
  setTimeout(takeTurn, 100)
  let polls = 0
  await waitFor(() => {
    polls++
    // Each poll blocks for 60 ms, longer than the usual 50 ms between polls, so a plain interval
    // would be due again at once.
    const busyUntil = performance.now() + 60
    while (performance.now() < busyUntil);
    expect(turnsLeft).toBe(0)
  })
  // With a single turn between polls, 500 turns would need hundreds of polls; fewer than 20 proves
  // that many turns fit in each gap.
  expect(polls).toBeLessThan(20)
})
