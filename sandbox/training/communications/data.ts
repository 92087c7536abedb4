/*
 * Defines the row behind an announcement or a shared file and fills one tenant with sample rows.
 * Both kinds live in the same table and differ by `kind`, so readers have to filter on it. The two
 * module declarations extend the shared store's types with that table and with a mark on stored
 * files. Seeding works through `add`, which stores a row and, when a file name is given, first
 * uploads a file and links it by id.
 */
import type { CommunicationKind } from '@/training/communications/communication'
import type { StoredAudience } from '../../business/audience'
import { SUNRISE_ID } from '../../business/companies'
import { seedFile } from '../../business/files'
import { isActive } from '../../business/staff'
import type { Backend } from '../../core/backend'
import type { OfTenant } from '../../core/store'

/** An announcement or a shared file. */
export interface StoredCommunication extends OfTenant, StoredAudience {
  kind: CommunicationKind
  title: string
  text: string
  priority: string
  category: string
  file_id: number | null
  is_published: boolean
  is_archived: boolean
  created_by: string
  created_at: string
  updated_at: string
}

/**
 * Merges into the store's `Tables` interface, so that `table('communications')` is typed without
 * the core knowing this area.
 */
declare module '../../core/store' {
  interface Tables {
    communications: StoredCommunication
  }
}

declare module '../../business/files' {
  interface StoredFile {
    /** When it was reserved for an announcement or a share; only such files are this area's to clean up. */
    reserved_for_communication_at?: string
  }
}

/**
 * Rows of each kind are added from the oldest to the newest, because the lists reverse the stored
 * order and compare no dates. A new sample belongs at the place its age gives it.
 */
export function seedCommunications(backend: Backend) {
  const timeAt = (daysAgo: number) => backend.now().minus({ days: daysAgo }).toISO() ?? ''
  function upload(name: string, content: string, daysAgo: number) {
    const { id } = seedFile(backend, SUNRISE_ID, name, content)
    // Without this mark the file would be refused as an attachment and passed over by the cleanup.
    backend.store.table('stored_files').update(id, { reserved_for_communication_at: timeAt(daysAgo) })
    return id
  }
  const add = (
    kind: CommunicationKind,
    daysAgo: number,
    title: string,
    text: string,
    more: Partial<StoredCommunication> & { fileName?: string },
  ) => {
    // `fileName` is split off so that it does not end up in the stored row. The other fields are
    // spread last below and so replace the defaults.
    const { fileName, ...fields } = more
    const at = timeAt(daysAgo)
    backend.store.table('communications').insert({
      company_id: SUNRISE_ID,
      kind,
      title,
      text,
      priority: 'normal',
      category: '',
      file_id: fileName ? upload(fileName, `${title}\n\n${text}\n`, daysAgo) : null,
      department_ids: [1, 2, 3, 4],
      employee_ids: [],
      is_published: true,
      is_archived: false,
      created_by: 'Maya Okafor',
      created_at: at,
      updated_at: at,
      ...fields,
    })
  }
  // Staff of this tenant who are no longer active. The cleaning checklist names them beside a
  // current audience, so its `employee_ids` hold people who have left.
  const formerStaff = backend.store
    .table('staff')
    .list()
    .filter((member) => member.company_id === SUNRISE_ID && !isActive(member))
    .map(({ id }) => id)

  // Left behind by an editor that was never saved, for the cleanup to find.
  upload('rota-draft.txt', 'Who works when, first try.', 5)
  add('announcement', 60, 'Winter opening hours', 'We close at five on Saturdays until the clocks change.', {
    is_archived: true,
  })
  add(
    'announcement',
    12,
    'Welcome, Nora',
    'Nora joins the front desk from Wednesday to Sunday. Say hello, and tell her where you hide the good tea.',
    {},
  )
  add(
    'announcement',
    6,
    'New colour line arrives',
    'The ammonia-free range is here. Please patch-test every client, regulars too.',
    { priority: 'important', department_ids: [1] },
  )
  add('announcement', 3, 'Summer party', 'Who would like to help with the food?', { is_published: false })
  add(
    'announcement',
    1,
    'Water is off on Thursday morning',
    'The city renews the main from 7 to 10. No washes and no facials before ten; the front desk is calling those who are booked.',
    { priority: 'urgent', fileName: 'notice-from-the-city.txt' },
  )
  add('file', 90, 'Staff handbook', 'How we open, close, swap shifts and ask for leave.', {
    category: 'Policies',
    fileName: 'staff-handbook.txt',
  })
  add('file', 20, 'Cleaning the treatment rooms', 'Between clients, and at the end of the day.', {
    category: 'Checklists',
    department_ids: [2],
    employee_ids: [11, ...formerStaff],
    fileName: 'cleaning-checklist.txt',
  })
  add('file', 4, 'Supplier price list', 'As it came by e-mail.', {
    category: 'Suppliers',
    fileName: 'prices-with-virus.txt',
  })
}
