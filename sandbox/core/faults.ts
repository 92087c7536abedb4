import type { Context, Next } from 'hono'

interface Fault {
  /** Method and path, such as "DELETE /manager/notes/1"; "*" stands for any text. */
  route: string
  times: number
  act: (proceed: () => Promise<Response | undefined>) => Promise<Response | undefined>
}

export interface SeenRequest {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  /** The parsed JSON body; undefined for requests without one. */
  body: unknown
}

const matches = (route: string, request: string) =>
  new RegExp(`^${route.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*')}$`).test(request)

/** Lets tests watch requests and make them fail, hang or take their time. */
export class Faults {
  readonly requests: SeenRequest[] = []
  readonly unanswered: string[] = []
  readonly broken: unknown[] = []
  private planned: Fault[] = []

  /** The requests seen so far for a method and path, oldest first. */
  seen(route: string): SeenRequest[] {
    return this.requests.filter(({ method, path }) => matches(route, `${method} ${path}`))
  }

  /** Answers the next matching request with this status and body instead of passing it on. */
  failNext(route: string, status = 500, body: unknown = { error: undefined }, times = 1) {
    this.plan(route, times, async () => Response.json(body, { status }))
  }

  /** Lets the next matching request be carried out, but loses the answer on the way back. */
  loseAnswer(route: string, times = 1) {
    this.plan(route, times, async (proceed) => {
      await proceed()
      throw new LostConnection()
    })
  }

  /** Drops the next matching request before the back end sees it. */
  dropNext(route: string, times = 1) {
    this.plan(route, times, async () => {
      throw new LostConnection()
    })
  }

  /** Holds the next matching request until the returned function is called. */
  holdNext(route: string): () => void {
    let release = () => {}
    const released = new Promise<void>((resolve) => {
      release = resolve
    })
    this.plan(route, 1, async (proceed) => {
      await released
      return proceed()
    })
    return release
  }

  private plan(route: string, times: number, act: Fault['act']) {
    this.planned.push({ route, times, act })
  }

  async apply(context: Context, next: Next): Promise<Response | undefined> {
    const { method, path } = context.req
    if (method === 'OPTIONS') return void (await next())
    this.requests.push({
      method,
      path,
      query: context.req.query(),
      headers: context.req.header(),
      body: await readBody(context.req.raw),
    })
    const fault = this.planned.find(({ route, times }) => times > 0 && matches(route, `${method} ${path}`))
    if (!fault) return void (await next())
    fault.times -= 1
    return fault.act(async () => void (await next()))
  }
}

/** What a broken connection looks like to the in-process client. */
export class LostConnection extends TypeError {
  constructor() {
    super('Failed to fetch')
  }
}

async function readBody(request: Request): Promise<unknown> {
  if (!request.headers.get('content-type')?.includes('json')) return undefined
  try {
    return await request.clone().json()
  } catch {
    return undefined
  }
}
