/*
 * Shows a learning resource in a read-only drawer: its status and asset, how many employees have
 * viewed it, and whom it is shared with. Everything is drawn from the resource passed in; the
 * drawer keeps no state and makes no request. Editing and closing are handed back to the parent.
 * Missing values are replaced by a text or a zero, so a partly filled resource can be shown too.
 */
import EditOutlined from '@mui/icons-material/EditOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { assetTypeLabel } from '../content/asset'
import { ChipRow } from '../content/ChipRow'
import { detectVideoProvider } from '../content/videoLinks'
import { clampedTo } from '../shorten'
import { formatTrainingDateTime, type LearningResource, resourceStatusChip, sharedAt } from './resource'

interface Props {
  resource: LearningResource
  /**
   * Takes no argument, unlike the card's handler: the parent has to know which resource the drawer
   * is showing.
   */
  onEdit: () => void
  onClose: () => void
}

export function LearningResourceDetailsDrawer({ resource, onEdit, onClose }: Props) {
  // The asset may be missing, hence the optional access to it further down.
  const { asset, category } = resource
  // The source falls through three steps: the file name, then the provider detected from the
  // external URL, then "Not set". The fallbacks for texts use the "or" operator, so an empty
  // string counts as missing too, whereas the counts use the nullish one, which replaces null and
  // undefined and keeps a real 0.
  return (
    <DetailDrawer
      title={resource.title}
      subtitle="Learning resource"
      onClose={onClose}
      actions={
        <>
          <Button variant="contained" startIcon={<EditOutlined />} onClick={onEdit}>
            Edit
          </Button>
          <Button variant="outlined" onClick={onClose}>
            Close
          </Button>
        </>
      }
    >
      <ChipRow>
        <StatusChip {...resourceStatusChip(resource)} />
        <StatusChip label={assetTypeLabel(asset?.asset_type)} />
        {category && <StatusChip color="primary" label={category} />}
      </ChipRow>
      <SectionCard title="Resource details">
        <Muted sx={clampedTo(4)}>{resource.description || 'No description added.'}</Muted>
        <Divider />
        <Facts>
          <Fact label="Asset">{asset?.title || 'Not set'}</Fact>
          <Fact label="Asset type">{assetTypeLabel(asset?.asset_type)}</Fact>
          <Fact label="File / source">{asset?.file_name || detectVideoProvider(asset?.external_url) || 'Not set'}</Fact>
          <Fact label="Shared by">{resource.shared_by || 'Unknown'}</Fact>
          <Fact label="Shared date">{sharedAt(resource)}</Fact>
          <Fact label="Last updated">{formatTrainingDateTime(resource.updated_at)}</Fact>
        </Facts>
      </SectionCard>
      <SectionCard title="Delivery visibility">
        <StatGrid min={120}>
          <StatCard label="Audience employees" tone="primary" value={resource.targeted_employee_count ?? 0} />
          <StatCard label="Viewed" tone="success" value={resource.viewed_employee_count ?? 0} />
          <StatCard label="Unread" tone="warning" value={resource.unread_employee_count ?? 0} />
        </StatGrid>
        <Divider />
        <Audience resource={resource} />
      </SectionCard>
    </DetailDrawer>
  )
}

/**
 * The two chips take their numbers from audience_counts, while the names below come from the
 * departments and employees lists. The parts are independent: if the counts are missing the chips
 * say 0 even when names are listed. An employee without a name is shown by email, and one without
 * a department as "Unassigned".
 */
const Audience = ({ resource: { audience_counts, departments, employees } }: Pick<Props, 'resource'>) => (
  <Section title="Audience">
    <ChipRow>
      <StatusChip color="success" label={`${audience_counts?.departments ?? 0} department(s)`} />
      <StatusChip color="info" label={`${audience_counts?.employees ?? 0} employee(s)`} />
    </ChipRow>
    <Box sx={{ typography: 'body2' }}>
      <Muted gutterBottom>Departments</Muted>
      <ChipRow>
        {departments?.length
          ? departments.map(({ id, name = '' }) => <StatusChip key={id} label={name} />)
          : 'No department audience.'}
      </ChipRow>
    </Box>
    <Box sx={{ typography: 'body2' }}>
      <Muted gutterBottom>Individual employees</Muted>
      {employees?.length
        ? employees.map(({ id, name, email, department_name }) => (
            <div key={id}>{`${name || email} · ${department_name || 'Unassigned'}`}</div>
          ))
        : 'No individual employee audience.'}
    </Box>
  </Section>
)
