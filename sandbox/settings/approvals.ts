import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import { outsidePage } from '../booking/links/outsidePage'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { OfTenant } from '../core/store'

/** The application has no screen for these two queues, so the company decides by a link in an e-mail. */
const QUESTIONS = {
  review_request: 'Send this review request?',
  review: 'Publish this review?',
}

export interface Approval extends OfTenant {
  token: string
  kind: keyof typeof QUESTIONS
  /** The visit that the request or the review is about. */
  booking_id: number
  text: string
}

declare module '../core/store' {
  interface Tables {
    approvals: Approval
  }
}

/** Takes the place of an earlier question about the same thing, whose text may no longer be true. */
export function askForApproval({ store, outbox, apiOrigin }: Backend, question: Omit<Approval, 'id' | 'token'>) {
  const approvals = store.table('approvals')
  const earlier = approvals.find(({ kind, booking_id }) => kind === question.kind && booking_id === question.booking_id)
  const { token } = approvals.insert({ ...question, id: earlier?.id, token: randomUUID() })
  outbox.send({
    to: store.table('companies').get(question.company_id)?.email ?? '',
    subject: QUESTIONS[question.kind],
    text: question.text,
    links: [{ label: 'Decide', href: `${apiOrigin}/approvals/${token}` }],
  })
}

export function approvalPages(app: Hono, { store }: Backend, onApproved: (approval: Approval) => void) {
  const approvals = store.table('approvals')
  const asked = (context: Context) =>
    approvals.find(({ token }) => token === context.req.param('token')) ?? refuse(404, 'This link is no longer valid.')

  app.get('/approvals/:token', (context) => {
    const { kind, text } = asked(context)
    return context.html(outsidePage(QUESTIONS[kind], text, { approve: 'Approve', decline: 'Decline' }))
  })
  app.post('/approvals/:token', async (context) => {
    const isApproved = (await context.req.formData()).get('action') === 'approve'
    const approval = asked(context)
    approvals.remove(approval.id)
    if (isApproved) onApproved(approval)
    return context.html(outsidePage(isApproved ? 'Approved' : 'Declined', approval.text, {}))
  })
}
