import type { Hono } from 'hono'
import { escapeHtml, htmlPage } from './html'

export interface Mail {
  id: number
  sent_at: string
  to: string
  subject: string
  text: string
  /** The one-time code in the mail, when it carries one. */
  code?: string
  links: { label: string; href: string }[]
}

/** What a real back end would e-mail, kept for reading instead. */
export class Outbox {
  private readonly mails: Mail[] = []
  private readonly planned = new Set<{ dueAt: () => number; send: () => void }>()

  constructor(private readonly now: () => string) {}

  send(mail: Omit<Mail, 'id' | 'sent_at' | 'links'> & { links?: Mail['links'] }) {
    this.mails.unshift({ links: [], ...mail, id: this.mails.length + 1, sent_at: this.now() })
  }

  /** Runs `send` once the sandbox's clock has reached `dueAt`. There are no timers: what is due goes out when somebody looks. */
  at(dueAt: () => number, send: () => void) {
    this.planned.add({ dueAt, send })
    this.sendDue()
  }

  private sendDue() {
    for (const plan of this.planned) {
      if (plan.dueAt() > Date.parse(this.now())) continue
      this.planned.delete(plan)
      plan.send()
    }
  }

  /** The mails to one address, newest first; all of them without an address. */
  to(address?: string): Mail[] {
    this.sendDue()
    return this.mails.filter((mail) => !address || mail.to === address)
  }

  routes(app: Hono) {
    app.get('/outbox.json', (context) => context.json(this.to()))
    app.get('/outbox', (context) => context.html(htmlPage('Outbox', this.page())))
  }

  private page(): string {
    const mails = this.to().map(
      ({ to, subject, sent_at, text, code, links }) => `<article><h2>${escapeHtml(subject)}</h2>
<small>To ${escapeHtml(to)}, ${escapeHtml(sent_at)}</small><pre>${escapeHtml(text)}</pre>
${code ? `<p><code>${escapeHtml(code)}</code></p>` : ''}
${links.map(({ label, href }) => `<p><a href="${escapeHtml(href)}">${escapeHtml(label)}</a></p>`).join('')}</article>`,
    )
    return `<h1>Outbox</h1>${mails.join('') || '<p>Nothing has been sent yet.</p>'}`
  }
}
