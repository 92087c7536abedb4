/*
 * Serves the assistant's settings and its chat. Visitors read a reduced configuration by slug or
 * by host, managers read and change the full settings of their own company, and a chat message
 * goes to the tenant's or the platform's answers. All settings are read through one helper that
 * fills gaps with defaults.
 */
import type { Context, Hono } from 'hono'
import type { ChatbotSettings } from '@/public_site/shared/chatbotSettings'
import type { Company } from '../../business/companies'
import type { SandboxArea } from '../../core/area'
import type { Backend } from '../../core/backend'
import { refuse, requireAccount } from '../../core/session'
import { companyByHost, companyBySlug } from '../../core/tenants'
import { emptySettings, seedAssistants } from './data'
import { answerForPlatform } from './platformAnswers'
import { answerForTenant } from './tenantAnswers'

function routes(app: Hono, backend: Backend) {
  const { store, now } = backend
  const table = store.table('chatbot_settings')
  // Stored values lie over the defaults, so a company without a row still gets a complete object.
  // The row's id is taken out.
  const settingsOf = (companyId: number): ChatbotSettings => {
    const { id: _, ...settings } = { ...emptySettings, ...table.get(companyId) } as ChatbotSettings & { id?: number }
    return settings
  }
  // The knowledge is held back here; visitors meet it only through the answers.
  function publicConfig({ id }: Company) {
    const { knowledge: _, ...config } = settingsOf(id)
    return config
  }
  // A body that is no JSON, or is null, counts as an empty object instead of failing the request.
  const read = async <T>(context: Context) => ((await context.req.json().catch(() => null)) ?? {}) as Partial<T>

  app.get('/api/public/:slug/chatbot-config', (context) => context.json(publicConfig(companyBySlug(context, backend))))
  app.get('/public/chatbot-config', (context) =>
    context.json(publicConfig(companyByHost(context, backend) ?? refuse(404, 'This domain has no website.'))),
  )

  // The company comes from the signed-in account, not from the request, so managers reach only
  // their own settings.
  const managed = (context: Context) =>
    requireAccount(context, backend, 'manager').company_id ?? refuse(403, 'You manage no business.')
  app.get('/api/chatbot/settings', (context) => context.json(settingsOf(managed(context))))
  app.put('/api/chatbot/settings', async (context) => {
    const id = managed(context)
    // Fields that were not sent keep their value. The time stands last, so a sent updated_at
    // cannot replace it.
    const settings = { ...settingsOf(id), ...(await read<ChatbotSettings>(context)), updated_at: now().toISO() }
    // The first save finds no row to update and inserts one under the company's id.
    if (!table.update(id, settings)) table.insert({ ...settings, id })
    return context.json(settingsOf(id))
  })

  app.post('/chat', async (context) => {
    const { message } = await read<{ message: unknown }>(context)
    if (typeof message !== 'string' || !message.trim()) return refuse(400, 'Ask something.')
    const slug = context.req.header('X-Company-Slug')?.toLowerCase()
    // Without the header the question is about the platform itself.
    if (!slug) return context.json({ reply: answerForPlatform(message) })
    const company =
      store.table('companies').find((row) => row.slug === slug) ?? refuse(404, 'There is no such business.')
    return context.json({ reply: answerForTenant(message, company, backend) })
  })
}

export const chat: SandboxArea = { seed: seedAssistants, routes }
