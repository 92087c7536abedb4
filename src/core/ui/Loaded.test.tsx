/*
 * Checks that content which suspends after its data has arrived is caught inside `Loaded`, so that
 * the outer boundary does not replace the search field.
 */
import { render, screen } from '@testing-library/react'
import { lazy, Suspense } from 'react'
import { expect, test } from 'vitest'
import { Loaded } from './Loaded'

/**
 * The promise never settles, so this stays suspended throughout the test.
 */
const Coming = lazy(() => new Promise<never>(() => undefined))

test('what still loads once the data is there leaves the fields beside it', () => {
  const query = { data: [1], isLoading: false, error: null, refetch: () => undefined }
  render(
    <Suspense fallback="Nothing left">
      <input aria-label="Search" />
      <Loaded query={query} what="coupons">
        {() => <Coming />}
      </Loaded>
    </Suspense>,
  )
  expect(screen.getByLabelText('Search')).toBeVisible()
})
