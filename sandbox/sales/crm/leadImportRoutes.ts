/*
 * Imports leads from an uploaded CSV file and lists the batches of earlier imports. Rows are
 * compared by email and phone with the stored leads, and by these or the company name with
 * existing companies. Matching rows are still stored, but marked as duplicate or suppressed. Each
 * import ends with a batch record that holds the counts, and with an audit entry.
 */
import type { Hono } from 'hono'
import { readLeadRows } from '@/sales/crm/import/readLeadRows'
import { LEAD_PRIORITIES, leadTexts } from '@/sales/crm/records/salesLead'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { adminRoutes } from '../../platform_admin/adminRoutes'
import { toE164 } from '../reps'
import { activeRepId, addLead, assignLead, byAdmin } from './leadSteps'

type Contact = Partial<Record<'email' | 'phone', string>>

/** What two records of one company have in common. */
const contactKeys = ({ email = '', phone = '' }: Contact) => [email.toLowerCase(), toE164(phone)].filter(Boolean)

export function leadImportRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const { store } = backend
  const batches = store.table('lead_import_batches')

  staff.get('/sales/leads/import-batches', () => ({ batches: batches.list().reverse() }))

  staff.post('/sales/leads/import', async ({ context, me, audit }) => {
    const { file, sales_rep_id, source = '' } = await context.req.parseBody()
    // A form field that holds plain text parses to a string, so only a real upload gets past this
    // check.
    if (!file || typeof file === 'string') refuse(400, 'A CSV file is required.')
    // Checking the rep before the loop keeps a bad id from leaving a half-finished import.
    const repId = sales_rep_id ? activeRepId(backend, sales_rep_id) : undefined
    const rows = readLeadRows(await file.text()).filter(({ values }) => values.company_name)
    if (!rows.length) refuse(400, 'The file has no row that can be imported.')

    // Emails are compared in lower case and phones in one normal form, so different spellings of
    // the same contact meet in this set.
    const known = new Set(store.table('sales_leads').list().flatMap(contactKeys))
    const tenants = new Set(
      store
        .table('companies')
        .list()
        .flatMap((company) => [company.name.toLowerCase(), ...contactKeys(company)]),
    )

    const leads = rows.map(({ values }) => {
      const keys = contactKeys(values)
      const is_subscribed = [values.company_name?.toLowerCase(), ...keys].some((key) => key && tenants.has(key))
      // An existing customer takes precedence over a duplicate, so a row gets at most one of the
      // two marks and is counted once.
      const is_duplicate = !is_subscribed && keys.some((key) => known.has(key))
      // Added only after the test, so a row does not match itself but a later row of the same file
      // does: of two new rows with one phone number, the second becomes the duplicate.
      for (const key of keys) known.add(key)
      const fields = {
        ...leadTexts(values),
        source: values.source || String(source),
        priority: LEAD_PRIORITIES.find((level) => level === Number(values.priority)) ?? 0,
        ...(is_subscribed && { is_subscribed, status: 'suppressed' }),
        ...(is_duplicate && { is_duplicate, status: 'duplicate' }),
      }
      const lead = addLead(backend, fields, { action_type: 'imported', note: file.name, ...byAdmin(me) })
      // Marked rows go to the rep too, but assignLead leaves their status as duplicate or
      // suppressed.
      return repId ? assignLead(backend, lead, repId, 'csv_import', me) : lead
    })

    // The imported count covers all stored rows, including the duplicate and suppressed ones.
    const batch = batches.insert({
      filename: file.name,
      imported_count: leads.length,
      duplicate_count: leads.filter(({ is_duplicate }) => is_duplicate).length,
      suppressed_count: leads.filter(({ is_subscribed }) => is_subscribed).length,
    })
    audit('sales_lead.import', 'lead_import_batch', batch.id, { payload: { ...batch } })
    return { batch }
  })
}
