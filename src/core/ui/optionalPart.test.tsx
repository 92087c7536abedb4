/*
 * Renders a part whose loader rejects beside plain text; the async `act` lets the rejection settle
 * before the text is checked.
 */
import { act, render } from '@testing-library/react'
import { Suspense } from 'react'
import { expect, test } from 'vitest'
import { optionalPart } from './optionalPart'

test('a part whose code does not come leaves the page standing', async () => {
  const Part = optionalPart(async () => {
    throw new TypeError('Failed to fetch dynamically imported module')
  })
  const { container } = await act(async () =>
    render(
      <>
        Content
        <Suspense>
          <Part />
        </Suspense>
      </>,
    ),
  )
  expect(container).toHaveTextContent('Content')
})
