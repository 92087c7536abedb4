import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import { useQuery } from '@tanstack/react-query'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type JobOpening, type JobStatusChange, jobStatusColor, timeOrDash } from './jobOpening'
import { statusHistoryQuery } from './jobOpeningsApi'

export const JobStatusChip = ({ status }: { status?: string | null }) => (
  <StatusChip color={jobStatusColor(status)} label={status || '-'} />
)

const StatusChange = ({ status_from, status_to, timestamp, user_id }: JobStatusChange) => (
  <ListItem divider disableGutters sx={{ display: 'grid', gap: 0.5, py: 1.5 }}>
    <Row>
      <JobStatusChip status={status_from} />
      {'->'}
      <JobStatusChip status={status_to} />
    </Row>
    <Muted variant="caption">
      {timeOrDash(timestamp)}
      {user_id ? ` | user ${user_id}` : ''}
    </Muted>
  </ListItem>
)

export function JobStatusHistoryDrawer({ job, onClose }: { job: JobOpening; onClose: () => void }) {
  const history = useQuery(statusHistoryQuery(job.id))
  return (
    <DetailDrawer title="Status history" subtitle={job.title || 'Job'} width={420} onClose={onClose}>
      <Loaded query={history} what="status history">
        {(changes) =>
          changes.length === 0 ? (
            <EmptyState>No status changes recorded yet.</EmptyState>
          ) : (
            <List disablePadding>
              {changes.map((change, index) => (
                <StatusChange key={index} {...change} />
              ))}
            </List>
          )
        }
      </Loaded>
    </DetailDrawer>
  )
}
