import { randomBytes } from 'node:crypto'
import { Hono, type MiddlewareHandler } from 'hono'
import { cors } from 'hono/cors'
import { HTTPException } from 'hono/http-exception'
import { TrieRouter } from 'hono/router/trie-router'
import { DateTime } from 'luxon'
import { areas } from './areas'
import { CHAIN_ID } from './business/companies'
import type { Backend } from './core/backend'
import { Faults, LostConnection } from './core/faults'
import { Outbox } from './core/outbox'
import { pictureRoutes } from './core/pictures'
import { accountOf } from './core/session'
import { Store } from './core/store'

export interface BackendOptions {
  /** The moment that demo data and answers take for now; the real clock when absent. */
  now?: () => number
  /** The password of every demo account. */
  password?: string
  appOrigin?: string
  apiOrigin?: string
}

export interface Sandbox extends Backend {
  /** Answers a request; the same function serves the development server, the screen tests and the journeys. */
  fetch: (request: Request) => Promise<Response>
}

/** Seeds the large tenant at the first request by one of its people or for its site. */
function chainOnDemand(backend: Backend): MiddlewareHandler {
  let isSeeded = false
  return (context, next) => {
    if (
      !isSeeded &&
      (context.req.path.includes('/harbor-chain') || accountOf(context, backend)?.company_id === CHAIN_ID)
    ) {
      isSeeded = true
      for (const area of areas) area.seedChain?.(backend)
    }
    return next()
  }
}

/** A complete back end in memory, with its demo tenants. */
export function createSandbox(options: BackendOptions = {}): Sandbox {
  const now = options.now ?? Date.now
  const backend: Backend = {
    store: new Store(),
    outbox: new Outbox(() => new Date(now()).toISOString()),
    faults: new Faults(),
    now: () => DateTime.fromMillis(now(), { zone: 'utc' }),
    password: options.password ?? 'demo-password',
    signingKey: randomBytes(16).toString('hex'),
    appOrigin: options.appOrigin ?? 'http://localhost:3000',
    apiOrigin: options.apiOrigin ?? 'http://localhost:5000',
  }
  for (const area of areas) area.seed?.(backend)
  for (const area of areas) area.afterSeeds?.(backend)

  // The default router would compile a thousand routes into one expression, anew for every test.
  const app = new Hono({ router: new TrieRouter() })
  app.use('*', cors({ origin: '*', maxAge: 600, exposeHeaders: ['Content-Disposition'] }))
  app.use('*', (context, next) => backend.faults.apply(context, next))
  app.use('*', chainOnDemand(backend))
  pictureRoutes(app)
  // Browsers ask for it on every page that the sandbox plays.
  app.get('/favicon.ico', (context) => context.body(null, 204))
  backend.outbox.routes(app)
  for (const area of areas) area.routes(app, backend)
  app.notFound((context) => {
    backend.faults.unanswered.push(`${context.req.method} ${context.req.path}`)
    return context.json({ error: 'The sandbox has no such address.' }, 404, { 'X-Sandbox': 'no-such-address' })
  })
  app.onError((error, context) => {
    if (error instanceof LostConnection) throw error
    if (error instanceof HTTPException) return error.getResponse()
    console.error(`${context.req.method} ${context.req.path}`, error)
    backend.faults.broken.push(error)
    return context.json({ error: 'The sandbox failed.' }, 500)
  })
  return { ...backend, fetch: async (request) => app.fetch(request) }
}
