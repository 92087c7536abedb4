/*
 * Sums up the employee record above the form: tiles for the main facts, chips for what is set up
 * or still to check, and shortcuts to related pages. The record comes from the parent and may hold
 * unsaved input; documents and departments are loaded here by their own queries. Each tile and
 * chip chooses its look by whether its value is truthy, so zero and empty text count as not set.
 */
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { NO_VALUE } from '@/core/format'
import { listed } from '@/core/i18n/listed'
import { localizedDate } from '@/core/i18n/localizedTime'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { fill, useTexts } from '@/core/i18n/useTexts'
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
  const { snapshot: texts, notSet, missing: missingTexts } = useTexts(employeeRecordTexts)
  const { access } = useCurrentUser()
  const documents = useQuery(documentsQuery(record.id))
  // Undefined while the departments load, and also when the id matches none of them; the tile then
  // shows its text for no department.
  const department = useQuery(departmentsQuery).data?.find(({ id }) => id === record.department_id)
  // Comparing with 0 makes a difference between no documents and not loaded yet: while data is
  // undefined the result is false, and missing documents are not reported too early.
  const attention = attentionItems(record, documents.data?.length === 0, missingTexts)
  const hasLink = Boolean(record.allow_public_booking)
  const stored = fill(texts.stored, { count: documents.data?.length })
  // Each row is a label, the value, and the text that replaces a falsy value and turns the tile to
  // the warning tone. A rate of 0 therefore shows as formatted zero in that tone. For documents, a
  // loaded empty list shows the stored text with count 0, and an unloaded one shows NO_VALUE. A
  // first name "Ann" without a last name is trimmed to "Ann"; with neither, record.name is used.
  const tiles: [label: string, value: unknown, missing: string][] = [
    [texts.name, `${record.first_name ?? ''} ${record.last_name ?? ''}`.trim() || record.name, texts.nameless],
    [texts.role, record.role, notSet],
    [texts.department, department?.name, texts.noDepartment],
    [texts.hireDate, record.hire_date && localizedDate(record.hire_date), notSet],
    [texts.hourlyRate, record.hourly_rate && formatUsd(record.hourly_rate), formatUsd(0)],
    [texts.documents, documents.data?.length && stored, documents.data ? stored : NO_VALUE],
  ]
  // The texts bring label, yes and no; isWell may be any truthy value, such as the image address
  // itself, and picks both the colour and the word.
  const health = [
    { ...texts.link, isWell: hasLink },
    { ...texts.image, isWell: record.profile_image_url },
    { ...texts.payDefaults, isWell: record.default_pay_frequency || record.default_pay_cycle },
  ]
  // Widened to plain string keys so that any status can be looked up. One without a text is shown
  // as it is stored.
  const statuses: Record<string, string> = texts.statuses
  // A status on the record wins; only when it is null or undefined does the archive check decide.
  const status = record.status ?? (isArchived(record) ? 'archived' : 'active')
  const description = (
    <>
      {texts.description}
      <Row component="span" sx={{ mt: 1 }}>
        <StatusChip label={statuses[status] ?? status} />
        <StatusChip color={hasLink ? 'success' : 'default'} label={hasLink ? texts.linkOn : texts.linkOff} />
        {attention.length > 0 && (
          <StatusChip
            color="warning"
            label={fill(attention.length === 1 ? texts.oneToCheck : texts.manyToCheck, { count: attention.length })}
          />
        )}
      </Row>
    </>
  )

  return (
    <FoldedSection title={texts.title} description={description} icon={<EmployeeAvatar employee={record} size={48} />}>
      <StatGrid min={260}>
        {tiles.map(([label, value, missing]) => (
          <StatCard key={label} label={label} value={String(value || missing)} tone={value ? 'default' : 'warning'} />
        ))}
      </StatGrid>
      <Row>
        {health.map(({ label, isWell, yes, no }) => (
          <StatusChip
            key={label}
            color={isWell ? 'success' : 'default'}
            label={fill(texts.state, { label, state: isWell ? yes : no })}
          />
        ))}
        <AttentionChips items={attention} moreText={texts.more} />
      </Row>
      <Row>
        <CopyButton label={texts.copyLink} text={link ?? ''} disabled={!hasLink || !link} />
        <Button size="small" component={Link} to="/manager/leaves">
          {texts.openLeaves}
        </Button>
        {(access.is_manager || access.can_manage_shifts) && (
          <Button size="small" component={Link} to={`/manager/team?recruiter=${record.id}`}>
            {texts.openShifts}
          </Button>
        )}
        <Button size="small" disabled={documents.isFetching} onClick={() => documents.refetch()}>
          {texts.refresh}
        </Button>
      </Row>
    </FoldedSection>
  )
}

/**
 * Shows at most three items as chips and folds the rest into one. Five items give three chips and
 * a fourth with count 2, whose tooltip lists the last two. The item text is also the key, so the
 * texts must differ from each other.
 */
function AttentionChips({ items, moreText }: { items: string[]; moreText: string }) {
  const further = items.slice(3)
  return (
    <>
      {items.slice(0, 3).map((item) => (
        <StatusChip key={item} color="warning" label={item} />
      ))}
      {further.length > 0 && (
        <Tooltip describeChild title={listed(further)}>
          <span>
            <StatusChip color="warning" label={fill(moreText, { count: further.length })} />
          </span>
        </Tooltip>
      )}
    </>
  )
}
