import { serve } from '@hono/node-server'
import { createSandbox, type Sandbox } from './createSandbox'

/** Serves the sandbox on this machine only. */
export function startSandbox({ port, appOrigin, password }: { port: number; appOrigin: string; password: string }) {
  const apiOrigin = `http://localhost:${port}`
  const sandbox = createSandbox({ appOrigin, apiOrigin, password })
  return new Promise<Sandbox & { close: () => void }>((resolve, reject) => {
    // With the adapter's own Response class, what `Response.json` makes would be no `instanceof Response`.
    const server = serve({ fetch: sandbox.fetch, port, hostname: '127.0.0.1', overrideGlobalObjects: false }, () =>
      resolve({ ...sandbox, close: () => server.close() }),
    )
    server.on('error', reject)
  })
}
