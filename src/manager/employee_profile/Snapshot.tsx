import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { CopyButton } from '@/core/ui/CopyButton'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { departmentsQuery } from '../shared/departmentsQuery'
import { EmployeeAvatar } from '../shared/EmployeeAvatar'
import { type Employee, isArchived } from '../shared/employee'
import { formatUsd } from './formatUsd'
import { documentsQuery } from './profileApi'
import { attentionItems } from './profileForm'

export function Snapshot({ record, link }: { record: Employee; link?: string }) {
  const { access } = useCurrentUser()
  const documents = useQuery(documentsQuery(record.id))
  const department = useQuery(departmentsQuery).data?.find(({ id }) => id === record.department_id)
  const attention = attentionItems(record, documents.data?.length === 0)
  const hasLink = Boolean(record.allow_public_booking)
  const tiles: [label: string, value: unknown, missing: string][] = [
    ['Name', `${record.first_name ?? ''} ${record.last_name ?? ''}`.trim() || record.name, 'Selected employee'],
    ['Public title / role', record.role, 'Not set'],
    ['Department', department?.name, 'Not assigned'],
    ['Hire date', record.hire_date && formatDate(record.hire_date), 'Not set'],
    ['Hourly rate', record.hourly_rate && formatUsd(record.hourly_rate), formatUsd(0)],
    ['Documents', documents.data?.length && `${documents.data.length} stored`, documents.data ? '0 stored' : '—'],
  ]
  const health: [label: string, isWell: unknown, well: string, unwell: string][] = [
    ['Public booking link', hasLink, 'Available', 'Off'],
    ['Profile image', record.profile_image_url, 'Image set', 'Missing'],
    ['Pay defaults', record.default_pay_frequency || record.default_pay_cycle, 'Configured', 'Not set'],
  ]
  const description = (
    <>
      Quick summary of employment, scheduling, leave, and public profile status.
      <Row component="span" sx={{ mt: 1 }}>
        <StatusChip label={record.status ?? (isArchived(record) ? 'archived' : 'active')} />
        <StatusChip color={hasLink ? 'success' : 'default'} label={`Public booking link ${hasLink ? 'on' : 'off'}`} />
        {attention.length > 0 && <StatusChip color="warning" label={countOf(attention.length, 'attention item')} />}
      </Row>
    </>
  )

  return (
    <FoldedSection
      title="Employee Snapshot"
      description={description}
      icon={<EmployeeAvatar employee={record} size={48} />}
    >
      <StatGrid min={260}>
        {tiles.map(([label, value, missing]) => (
          <StatCard key={label} label={label} value={String(value || missing)} tone={value ? 'default' : 'warning'} />
        ))}
      </StatGrid>
      <Row>
        {health.map(([label, isWell, well, unwell]) => (
          <StatusChip
            key={label}
            color={isWell ? 'success' : 'default'}
            label={`${label}: ${isWell ? well : unwell}`}
          />
        ))}
        <AttentionChips items={attention} />
      </Row>
      <Row>
        <CopyButton label="Copy public booking link" text={link ?? ''} disabled={!hasLink || !link} />
        <Button size="small" component={Link} to="/manager/leaves">
          Open leaves
        </Button>
        {(access.is_manager || access.can_manage_shifts) && (
          <Button size="small" component={Link} to={`/manager/team?recruiter=${record.id}`}>
            Open shifts
          </Button>
        )}
        <Button size="small" disabled={documents.isFetching} onClick={() => documents.refetch()}>
          Refresh documents
        </Button>
      </Row>
    </FoldedSection>
  )
}

function AttentionChips({ items }: { items: string[] }) {
  const further = items.slice(3)
  return (
    <>
      {items.slice(0, 3).map((item) => (
        <StatusChip key={item} color="warning" label={item} />
      ))}
      {further.length > 0 && (
        <Tooltip describeChild title={further.join(', ')}>
          <span>
            <StatusChip color="warning" label={`+${further.length} more`} />
          </span>
        </Tooltip>
      )}
    </>
  )
}
