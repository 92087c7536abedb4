/*
 * Shows the signed-in employee two sections, announcements and shared files, each with its own
 * page number. Both pages go into one query, so turning either one asks for the two lists
 * together. The query is polled while a file scan is running, and the old lists stay on screen
 * until new ones arrive.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { PagedListFooter } from '@/core/ui/table/PagedListFooter'
import { EmployeePage } from '@/employee/shared/EmployeePage'
import { usePolledLists } from '../files/usePolledLists'
import { AnnouncementCard } from './AnnouncementCard'
import { type CommunicationLists, communicationsQuery, hasRunningScan } from './communicationsApi'
import { LoadedCommunications } from './LoadedCommunications'

const PAGE_SIZE = 6
const SCAN_POLL_MS = 8000

/**
 * Gives 8000 while a scan is running in the lists and false otherwise, so polling lasts only as
 * long as a file's state is about to change.
 */
const pollAfter = (lists: CommunicationLists) => hasRunningScan(lists) && SCAN_POLL_MS

/**
 * The const assertion keeps each kind a literal type. Without it, kind would be a plain string and
 * could not index the lists or the page numbers below.
 */
const SECTIONS = [
  {
    kind: 'announcement',
    title: 'Announcements',
    description: 'Published updates from your manager.',
    empty: 'No announcements have been shared with you yet.',
    color: 'warning',
  },
  {
    kind: 'file',
    title: 'Shared Files',
    description: 'Documents and links shared for reference.',
    empty: 'No shared files have been sent to you yet.',
    color: 'primary',
  },
] as const

/** What was announced to, and shared with, the signed-in employee. */
export function CommunicationsPage() {
  // The keys match the kinds in SECTIONS, which is how a section finds its page.
  const [pages, setPages] = useState({ announcement: 1, file: 1 })
  const query = communicationsQuery('employee', {
    announcement: { page: pages.announcement, page_size: PAGE_SIZE },
    file: { page: pages.file, page_size: PAGE_SIZE },
  })
  // Keeping the previous lists stops the sections from vanishing on each page turn, when the query
  // changes.
  const lists = usePolledLists(query, { pollAfter, keepsPrevious: true })

  return (
    <EmployeePage
      tab="communications"
      title="Communications"
      subtitle="Company announcements and shared files targeted to you."
    >
      <Box sx={{ maxWidth: 1480, mx: 'auto' }}>
        <LoadedCommunications lists={lists}>
          {(data) =>
            SECTIONS.map(({ kind, title, description, empty, color }) => {
              // The chip in the section header counts these items, which are the rows of the
              // current page and not the total.
              const { items, pagination } = data[kind]
              // Choosing the current page again does nothing. Otherwise only this section moves:
              // from { announcement: 1, file: 1 }, turning files to 2 gives { announcement: 1,
              // file: 2 }.
              const turnTo = (page: number) => page !== pages[kind] && setPages({ ...pages, [kind]: page })
              return (
                <SectionCard
                  key={kind}
                  title={title}
                  description={description}
                  actions={<StatusChip color={color} label={countOf(items.length, kind)} />}
                >
                  {items.length ? (
                    <AutoGrid min={420} keepEmpty>
                      {items.map((row) => (
                        <AnnouncementCard key={row.id} row={row} />
                      ))}
                    </AutoGrid>
                  ) : (
                    <EmptyState>{empty}</EmptyState>
                  )}
                  <PagedListFooter label={title} pagination={pagination} onChange={turnTo} />
                </SectionCard>
              )
            })
          }
        </LoadedCommunications>
      </Box>
    </EmployeePage>
  )
}
