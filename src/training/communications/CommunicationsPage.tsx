import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { PagedListFooter } from '@/core/ui/table/PagedListFooter'
import { EmployeePage } from '@/employee/shared/EmployeePage'
import { AnnouncementCard } from './AnnouncementCard'
import { hasRunningScan } from './communication'
import { communicationsQuery } from './communicationsApi'

const PAGE_SIZE = 6
const SCAN_POLL_MS = 8000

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
  const [pages, setPages] = useState({ announcement: 1, file: 1 })
  const lists = useQuery({
    ...communicationsQuery('employee', {
      announcement: { page: pages.announcement, page_size: PAGE_SIZE },
      file: { page: pages.file, page_size: PAGE_SIZE },
    }),
    refetchInterval: ({ state: { data } }) =>
      data && hasRunningScan([...data.announcement.items, ...data.file.items]) ? SCAN_POLL_MS : false,
  })

  return (
    <EmployeePage
      tab="communications"
      title="Communications"
      subtitle="Company announcements and shared files targeted to you."
    >
      <Stack spacing={2} sx={{ maxWidth: 1480, mx: 'auto' }}>
        <Loaded query={lists} what="communications" failureText="Unable to load communications.">
          {(data) =>
            SECTIONS.map(({ kind, title, description, empty, color }) => {
              const { items, pagination } = data[kind]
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
        </Loaded>
      </Stack>
    </EmployeePage>
  )
}
