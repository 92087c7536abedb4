/*
 * Lets a manager browse, publish, edit, archive and delete communications. The center hook
 * supplies the lists, tab, filters, paging and scan watching, while this page keeps only which
 * dialog is open and for which row. Cards and the filter bar open dialogs by setting that state,
 * and each dialog clears it on closing. After a save or delete the handlers here adjust paging
 * and, if a file is involved, start watching its scan.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Navigate, useSearchParams } from 'react-router'
import { EmptyState } from '@/core/ui/EmptyState'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { PagedListFooter } from '@/core/ui/table/PagedListFooter'
import { CommunicationDetails } from './CommunicationDetails'
import { CommunicationEditor } from './CommunicationEditor'
import { CommunicationFilterBar } from './CommunicationFilterBar'
import { CommunicationItemCard } from './CommunicationItemCard'
import { CleanupStaleUploads, DeleteCommunication } from './CommunicationQuestions'
import type { Communication } from './communication'
import { type CommunicationForm, editorTexts } from './communicationForm'
import { LoadedCommunications } from './LoadedCommunications'
import { useCommunications } from './useCommunications'

const TABS = [
  { key: 'announcement', label: 'Announcements' },
  { key: 'file', label: 'Shared Files' },
] as const

/**
 * Each entry is a label, a key of the summary and the tone for a figure. A key missing from the
 * summary is shown as 0.
 */
const FIGURES = [
  ['Announcements', 'total_announcements', 'warning'],
  ['Shared files', 'total_shared_files', 'primary'],
  ['Pending scans', 'pending_scan_files', 'warning'],
  ['Blocked', 'blocked_files', 'error'],
] as const

export function ManagerCommunicationsPage() {
  const [query] = useSearchParams()
  // Decided before the center is rendered, so a redirected visit never runs its hook or loads the
  // lists.
  if (query.get('tab') !== 'field_photos') return <CommunicationsCenter />
  // Field photos were once a tab of this page, and old links still say so.
  const shiftId = query.get('shift_id')
  // The search params arrive decoded, so the id has to be encoded again: 'a b' goes out as
  // 'a%20b'. Replacing the history entry keeps Back from landing on the old address and being
  // redirected once more.
  return <Navigate replace to={`/manager/field-photos${shiftId ? `?shift_id=${encodeURIComponent(shiftId)}` : ''}`} />
}

function CommunicationsCenter() {
  const center = useCommunications()
  const { lists, tab, paging, summary } = center
  // Three states: undefined means closed, an empty object means a new item, and an object with a
  // row means editing that row. The wrapper is what tells a new item apart from no editor.
  const [editing, setEditing] = useState<{ row?: Communication }>()
  // Set to the row as it was when clicked. The details dialog can itself ask for deletion, so this
  // and the next state may be set together.
  const [viewed, setViewed] = useState<Communication>()
  const [deleting, setDeleting] = useState<Communication>()
  const [isCleaning, setIsCleaning] = useState(false)
  const listName = tab === 'file' ? 'shared files' : 'announcements'

  // A saved shared file brings the list back to page 1, while a saved announcement leaves the page
  // alone. Scans are watched only when the form holds a file, since otherwise there is nothing to
  // wait for.
  function saved({ fileId }: CommunicationForm) {
    setEditing(undefined)
    if (tab === 'file') paging.onPageChange(1)
    if (fileId) center.watchScans()
  }

  // Also closes the details, which may be showing the row just removed. Returning to page 1 avoids
  // staying on a last page that lost its only row. The question itself is closed by its own
  // onClose.
  function deleted() {
    setViewed(undefined)
    paging.onPageChange(1)
  }

  // Card keys carry the tab as well as the id. With the id alone, an announcement and a file with
  // equal ids would share one card instance on a tab change, along with the state of its archive
  // request.
  return (
    <WorkspacePageHero
      fullWidth
      title="Communications"
      subtitle="Publish internal updates and share company files."
      headerActions={
        <>
          {lists.data &&
            FIGURES.map(([label, key, color]) => (
              <StatusChip key={key} color={ifAny(summary[key], color)} label={`${label}: ${summary[key] ?? 0}`} />
            ))}
          <Button variant="contained" disabled={!lists.data} onClick={() => setEditing({})}>
            {editorTexts[tab].create}
          </Button>
        </>
      }
    >
      <TabStrip label="Communications" tabs={TABS} value={tab} onChange={center.chooseTab}>
        <Stack spacing={2}>
          <CommunicationFilterBar center={center} onMaintenance={() => setIsCleaning(true)} />
          <LoadedCommunications lists={lists}>
            {({ [tab]: { items, pagination } }) => (
              <>
                {items.length === 0 && <EmptyState>{`No ${listName} yet.`}</EmptyState>}
                <AutoGrid min={340} keepEmpty>
                  {items.map((row) => (
                    <CommunicationItemCard
                      key={`${tab}-${row.id}`}
                      row={row}
                      onView={() => setViewed(row)}
                      onEdit={() => setEditing({ row })}
                      onDelete={() => setDeleting(row)}
                    />
                  ))}
                </AutoGrid>
                <PagedListFooter label={listName} pagination={pagination} onChange={paging.onPageChange} />
              </>
            )}
          </LoadedCommunications>
        </Stack>
      </TabStrip>
      {editing && (
        <CommunicationEditor
          kind={tab}
          row={editing.row}
          context={center.context}
          onUploaded={center.watchScans}
          onSaved={saved}
          onClose={() => setEditing(undefined)}
        />
      )}
      {viewed && (
        <CommunicationDetails row={viewed} onDelete={() => setDeleting(viewed)} onClose={() => setViewed(undefined)} />
      )}
      {deleting && <DeleteCommunication row={deleting} onDeleted={deleted} onClose={() => setDeleting(undefined)} />}
      {isCleaning && <CleanupStaleUploads onClose={() => setIsCleaning(false)} />}
    </WorkspacePageHero>
  )
}
