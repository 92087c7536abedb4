/*
 * Serves training sets and collections, which share two tables and one group of routes:
 * programRoutes is called once per kind, and the kind decides the paths, the answer key and
 * whether add-collection exists. Changes pass through changedProgram or changedItem, are written,
 * and are then answered with the whole program read afresh. Ids are checked against the kind on
 * the way in, so apart from add-collection one kind's routes do not reach the other's programs or
 * items.
 */
import { inItemOrder, type ProgramKind } from '@/training/programs/program'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { mentions, only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { NEW_ITEM, NEW_PROGRAM, type StoredItem, type StoredProgram, type Tenant, TRAINING } from './tables'
import { categoriesOf, fitsQuery, trainingViews } from './views'

/**
 * Both kinds live in training_programs, so a set's id on a collection path is answered with 404.
 */
export function programOf({ find }: Tenant, kind: ProgramKind, id: unknown) {
  const program = find('training_programs', id)
  return program.kind === kind ? program : refuse(404, 'Not found.')
}

export const storedItemsOf = ({ rows }: Tenant, programId: number) =>
  inItemOrder(rows('training_items', ({ program_id }) => program_id === programId))

export function appendItem(tenant: Tenant, program_id: number, item: typeof NEW_ITEM) {
  // Counts on from the last item, not from the number of items, so orders 0 and 2 left after a
  // removal give 3. An empty program starts at -1 + 1 = 0.
  const sort_order = (storedItemsOf(tenant, program_id).at(-1)?.sort_order ?? -1) + 1
  // program_id and sort_order come last, to replace those of an item copied from another program.
  return tenant.add('training_items', { ...item, program_id, sort_order })
}

function changedProgram(program: typeof NEW_PROGRAM, body: Partial<StoredProgram>) {
  const saved = { ...program, ...only(body, ['name', 'description', 'category', 'is_active']) }
  return saved.name.trim() ? saved : refuse(400, 'A name is required.')
}

function changedItem({ find, rows }: Tenant, item: typeof NEW_ITEM, body: Partial<StoredItem>) {
  const saved = { ...item, ...only(body, Object.keys(NEW_ITEM) as (keyof typeof NEW_ITEM)[]) }
  // The content checks run when the body names an item_type; a body with just a sort_order or a
  // title skips them.
  if (!body.item_type) return saved
  const { item_type, asset_id, quiz_id } = saved
  if (item_type === 'video' || item_type === 'document')
    find('training_assets', asset_id ?? refuse(400, `Choose a ${item_type} asset.`))
  if (item_type === 'quiz' && !rows('quiz_questions', (question) => question.quiz_id === quiz_id).length)
    refuse(400, 'Choose a quiz that has questions.')
  if (item_type === 'acknowledgement' && !saved.acknowledgement_text.trim())
    refuse(400, 'The acknowledgement text is required.')
  return saved
}

export function programRoutes(manager: StaffRoutes, backend: Backend, kind: ProgramKind) {
  const path = `${TRAINING}/${kind}`
  const [answerKey, itemPath] =
    kind === 'sets' ? ['training_set', `${TRAINING}/set-items/:id`] : ['collection', `${TRAINING}/collection-items/:id`]

  // trainingViews is made anew for each answer because it remembers items, and an older one could
  // miss the change just written.
  const answer = (tenant: Tenant, id: unknown) => ({
    [answerKey]: trainingViews(backend, tenant).program(programOf(tenant, kind, id)),
  })

  // An item holds no kind of its own, so its program is looked up to check it.
  function itemOf(tenant: Tenant, id: unknown) {
    const item = tenant.find('training_items', id)
    programOf(tenant, kind, item.program_id)
    return item
  }

  manager.get(path, (request) => {
    const { query } = request
    const all = request.rows('training_programs', (program) => program.kind === kind).reverse()
    const found = all.filter(
      ({ name, description, category }) => fitsQuery(query, { category }) && mentions(query.search, name, description),
    )
    return { ...pageOf(found.map(trainingViews(backend, request).program), query), categories: categoriesOf(all) }
  })
  manager.get(`${path}/:id`, (request) => answer(request, request.params.id))
  manager.post<StoredProgram>(path, (request) =>
    answer(request, request.add('training_programs', { ...changedProgram(NEW_PROGRAM, request.body), kind }).id),
  )
  manager.put<StoredProgram>(`${path}/:id`, (request) => {
    const stored = programOf(request, kind, request.params.id)
    return answer(request, request.change('training_programs', stored.id, changedProgram(stored, request.body)).id)
  })

  manager.post<StoredItem>(`${path}/:id/items`, (request) => {
    const { id } = programOf(request, kind, request.params.id)
    appendItem(request, id, changedItem(request, NEW_ITEM, request.body))
    return answer(request, id)
  })
  manager.put<StoredItem>(itemPath, (request) => {
    const item = itemOf(request, request.params.id)
    request.change('training_items', item.id, changedItem(request, item, request.body))
    return answer(request, item.program_id)
  })
  manager.delete(itemPath, (request) => {
    const { id, program_id } = itemOf(request, request.params.id)
    request.remove('training_items', id)
    return answer(request, program_id)
  })

  if (kind === 'sets')
    manager.post(`${path}/:id/add-collection`, (request) => {
      const { id } = programOf(request, 'sets', request.params.id)
      // Items are added as rows of the set, after those it has: a set ending at sort_order 2 gives
      // three copied items 3, 4 and 5. Later changes to the collection's items do not reach them.
      const copied = storedItemsOf(request, programOf(request, 'collections', request.body.collection_id).id)
      for (const item of copied) appendItem(request, id, item)
      return { ...answer(request, id), message: `${copied.length} item(s) copied into the training set.` }
    })
}
