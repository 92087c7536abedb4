import { type QueryClient, QueryObserver } from '@tanstack/react-query'
import type { FirstQuery } from '../routes/entries'

/** The shell page has asked for these long ago: what is not there by now is waited for on the page itself. */
const PATIENCE_MS = 100
/** By then the first view has taken over what was read for it. */
const KEPT_MS = 5000

/** Hands the first view its data before it is drawn, so that it is drawn once, and not first without them. */
export async function readAhead(client: QueryClient, queries: FirstQuery[]) {
  const answers = queries.map((query) => {
    client.setQueryDefaults(query.queryKey, { staleTime: KEPT_MS })
    const observer = new QueryObserver(client, query)
    return new Promise<void>((resolve) => {
      const stop = observer.subscribe(({ isFetching }) => {
        if (!isFetching) resolve()
      })
      setTimeout(() => {
        stop()
        client.setQueryDefaults(query.queryKey, {})
      }, KEPT_MS)
    })
  })
  await Promise.race([Promise.all(answers), new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))])
}
