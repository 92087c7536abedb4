import BlockOutlined from '@mui/icons-material/BlockOutlined'
import ContentCopy from '@mui/icons-material/ContentCopy'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import EditOutlined from '@mui/icons-material/EditOutlined'
import GroupsOutlined from '@mui/icons-material/GroupsOutlined'
import History from '@mui/icons-material/History'
import OpenInNew from '@mui/icons-material/OpenInNew'
import Publish from '@mui/icons-material/Publish'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import type { Column } from '@/core/ui/table/DataTable'
import { JobStatusChip } from './JobStatusHistoryDrawer'
import { isPublished, type JobOpening, timeOrDash } from './jobOpening'

const ACTIONS = [
  { action: 'edit', hint: 'Edit', Icon: EditOutlined, isChange: true },
  { action: 'history', hint: 'Status history', Icon: History, isChange: false },
  { action: 'applications', hint: 'Applications', Icon: GroupsOutlined, isChange: false },
  { action: 'copyLink', hint: 'Copy public link', Icon: ContentCopy, isChange: false },
  { action: 'openLink', hint: 'Open public link', Icon: OpenInNew, isChange: false },
  { action: 'publish', hint: 'Publish', Icon: Publish, isChange: true },
  { action: 'close', hint: 'Close', Icon: BlockOutlined, isChange: true },
  { action: 'delete', hint: 'Delete (draft only)', Icon: DeleteOutlined, isChange: true },
] as const

export type JobAction = (typeof ACTIONS)[number]['action']

interface Options {
  isBusy: boolean
  canChange: boolean
  onAction: (action: JobAction, job: JobOpening) => void
}

export const jobColumns = ({ isBusy, canChange, onAction }: Options): Column<JobOpening>[] => [
  { label: 'Title', cell: (job) => <strong>{job.title}</strong> },
  { label: 'Slug', cell: (job) => job.slug },
  { label: 'Status', cell: (job) => <JobStatusChip status={job.status} /> },
  { label: 'Applications', numeric: true, cell: (job) => job.application_count ?? 0 },
  { label: 'Published', noWrap: true, cell: (job) => timeOrDash(job.published_at) },
  {
    label: 'Actions',
    isAction: true,
    cell: (job) => (
      <Row justify="end" sx={{ gap: 0.25, flexWrap: { xs: 'wrap', md: 'nowrap' } }}>
        {ACTIONS.filter(({ action }) => action !== (isPublished(job) ? 'publish' : 'close')).map(
          ({ action, hint, Icon, isChange }) => (
            <IconAction
              key={action}
              hint={hint}
              label={`${hint}: ${job.title}`}
              disabled={isBusy || (isChange && !canChange)}
              onClick={() => onAction(action, job)}
            >
              <Icon fontSize="small" />
            </IconAction>
          ),
        )}
      </Row>
    ),
  },
]
