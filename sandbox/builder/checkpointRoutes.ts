/*
 * Keeps earlier states of a tenant's website and brings them back. A checkpoint holds a full
 * snapshot of pages and settings taken from the site keeper, along with labels and the author's
 * name. Restoring hands that snapshot back to the keeper and publishes it only on request. Each
 * route first resolves the company that the caller manages, and a checkpoint of another company is
 * treated as if it did not exist.
 */
import type { Context, Hono } from 'hono'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { CheckpointRestore, CheckpointRestoreAnswer, SiteCheckpoint } from '@/website/shared/websiteRecords'
import { type Account, SUNRISE_ID } from '../business/companies'
import type { Backend } from '../core/backend'
import { refuse, requireAccount } from '../core/session'
import { managedCompany, requestBody } from '../public_site/editing'
import { type StoredPage, siteKeeper } from '../public_site/sites'

/**
 * The stored form adds the owner and the snapshot to what the site builder lists.
 */
interface StoredCheckpoint extends SiteCheckpoint {
  id: number
  company_id: number
  snapshot: { pages: StoredPage[]; settings: SiteSettings }
}

/**
 * Adds the table to the store's own type, so that store.table('site_checkpoints') is known to the
 * compiler with its row type.
 */
declare module '../core/store' {
  interface Tables {
    site_checkpoints: StoredCheckpoint
  }
}

const CHECKPOINTS = '/api/website/checkpoints'
const KEPT = 20

/**
 * Newest means last inserted: the list is reversed and created_at is not looked at. Rows must
 * therefore be inserted from old to new, as the demo data below does.
 */
const newestFirst = ({ store }: Backend, companyId: number) =>
  store
    .table('site_checkpoints')
    .list(({ company_id }) => company_id === companyId)
    .reverse()

type Labels = Pick<SiteCheckpoint, 'name' | 'note'>

/**
 * Name and address are copied into the checkpoint, so it still shows its author as they were then.
 * The trim removes the space left by an empty first or last name.
 */
const signedBy = ({ first_name, last_name, email }: Account) => ({
  created_by_name: `${first_name} ${last_name}`.trim(),
  created_by_email: email,
})

function takeCheckpoint(backend: Backend, company_id: number, author: Account, { name, note }: Labels) {
  const checkpoints = backend.store.table('site_checkpoints')
  const snapshot = siteKeeper(backend).snapshot(company_id)
  const checkpoint = checkpoints.insert({
    company_id,
    name,
    note,
    created_at: backend.now().toISO(),
    ...signedBy(author),
    page_count: snapshot.pages.length,
    snapshot,
  })
  // Runs after the insert, so the new checkpoint counts among the twenty. With twenty already
  // there, the list has 21 entries and slice(20) holds the oldest one, which is removed.
  for (const { id } of newestFirst(backend, company_id).slice(KEPT)) checkpoints.remove(id)
  return checkpoint
}

export function seedCheckpoints({ store, now }: Backend) {
  store.seedOnUse(['site_checkpoints'], () => {
    const live = store.table('sites').get(SUNRISE_ID)?.live
    const author = store.table('accounts').find(({ email }) => email === 'manager@demo.test')
    // Without a live site or the demo manager there is nothing to copy or sign, so no checkpoints
    // are made.
    if (!live || !author) return
    const demos = [
      { days: 40, name: 'Opening version', note: 'Before the journal and the gallery.', pages: live.pages.slice(0, 4) },
      { days: 3, name: 'Before the seasonal offers', note: null, pages: live.pages },
    ]
    for (const { days, pages, ...labels } of demos)
      store.table('site_checkpoints').insert({
        ...labels,
        ...signedBy(author),
        company_id: SUNRISE_ID,
        created_at: now().minus({ days }).toISO(),
        page_count: pages.length,
        snapshot: { pages, settings: live.settings },
      })
  })
}

export function checkpointRoutes(app: Hono, backend: Backend) {
  const keeper = siteKeeper(backend)
  const checkpoints = backend.store.table('site_checkpoints')

  // Reading, deleting and restoring all go through here, which keeps the check of ownership in one
  // place.
  function ownCheckpoint(context: Context): StoredCheckpoint {
    const { id } = managedCompany(context, backend)
    const checkpoint = checkpoints.get(context.req.param('id') ?? '')
    return checkpoint?.company_id === id ? checkpoint : refuse(404, 'There is no such checkpoint.')
  }

  app.get(CHECKPOINTS, (context) => {
    // A missing limit, a word or 0 falls back to twenty, because NaN and 0 are both falsy.
    const limit = Number(context.req.query('limit')) || KEPT
    const latest = newestFirst(backend, managedCompany(context, backend).id).slice(0, limit)
    // Snapshots hold whole sites, so the list leaves them out; the route for a single checkpoint
    // returns them.
    return context.json({ checkpoints: latest.map(({ snapshot, ...listed }) => listed) })
  })

  app.post(CHECKPOINTS, async (context) => {
    const { id } = managedCompany(context, backend)
    const labels = await requestBody<Labels>(context)
    return context.json({ checkpoint: takeCheckpoint(backend, id, requireAccount(context, backend), labels) }, 201)
  })

  app.get(`${CHECKPOINTS}/:id`, (context) => context.json({ checkpoint: ownCheckpoint(context) }))

  app.delete(`${CHECKPOINTS}/:id`, (context) => {
    checkpoints.remove(ownCheckpoint(context).id)
    return context.json({ ok: true })
  })

  app.post(`${CHECKPOINTS}/:id/restore`, async (context) => {
    const company = managedCompany(context, backend)
    const { snapshot } = ownCheckpoint(context)
    const { publish_now } = await requestBody<CheckpointRestore>(context)
    keeper.restore(company.id, snapshot)
    // Publishing has to follow the restore, or the state from before it would go live. The
    // settings in the answer are likewise read afterwards.
    if (publish_now) keeper.publish(company.id)
    const draft = keeper.settingsOf(company)
    const page_count = snapshot.pages.length
    return context.json({ draft, page_count, reload_required: true } satisfies CheckpointRestoreAnswer)
  })
}
