import { serve } from '@hono/node-server'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { createSandbox, type Sandbox } from './createSandbox'

/** Serves the sandbox on this machine only. */
export function startSandbox({ port, appOrigin, password }: { port: number; appOrigin: string; password: string }) {
  const apiOrigin = `http://localhost:${port}`
  const sandbox = createSandbox({ appOrigin, apiOrigin, password })
  return new Promise<Sandbox & { close: () => void }>((resolve, reject) => {
    // As every host does: a list of all bookings is fifteen times as large.
    const compressed = new Hono().use(compress()).all('*', ({ req }) => sandbox.fetch(req.raw))
    // With the adapter's own Response class, what `Response.json` makes would be no `instanceof Response`.
    const server = serve({ fetch: compressed.fetch, port, hostname: '127.0.0.1', overrideGlobalObjects: false }, () =>
      resolve({ ...sandbox, close: () => server.close() }),
    )
    server.on('error', reject)
  })
}
