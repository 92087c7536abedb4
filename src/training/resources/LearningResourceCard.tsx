/*
 * Shows one learning resource as a card with its status, audience and view counts, and offers the
 * changes that fit its state. Publishing, archiving and their opposites run directly from the card
 * through one shared action, while details and editing are left to the parent. CHANGES drives the
 * whole path: changesFor picks its keys, the buttons are drawn from them, and the chosen key
 * selects the fields to save and the message to show.
 */
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import OndemandVideo from '@mui/icons-material/OndemandVideo'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { memo } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { Description } from '../admin/recordParts'
import { assetTypeLabel, isDocument } from '../content/asset'
import { ChipRow } from '../content/ChipRow'
import { detectVideoProvider } from '../content/videoLinks'
import { clampedTo, shorten } from '../shorten'
import {
  audienceSummaryText,
  formatTrainingDateTime,
  type LearningResource,
  resourceStatusChip,
  sharedAt,
} from './resource'
import { afterResourceChange, saveLearningResource } from './resourcesApi'

/**
 * Each key is both the button's caption and the argument of the action. Its fields are all that is
 * passed on for saving, so a change from the card carries none of the resource's other values, and
 * "done" completes the success message.
 */
const CHANGES = {
  Publish: { fields: { is_published: true }, done: 'published', color: 'success' },
  Unpublish: { fields: { is_published: false }, done: 'unpublished', color: 'warning' },
  Archive: { fields: { is_archived: true }, done: 'archived', color: 'warning' },
  Restore: { fields: { is_archived: false }, done: 'restored', color: 'success' },
} as const

type Change = keyof typeof CHANGES

/**
 * An archived resource can just be restored, whatever its published flag says. Otherwise one of
 * the two publishing changes is offered next to Archive: a published resource gets Unpublish and
 * Archive.
 */
const changesFor = ({ is_archived, is_published }: LearningResource): Change[] =>
  is_archived ? ['Restore'] : [is_published ? 'Unpublish' : 'Publish', 'Archive']

/**
 * Colors by audience type; a missing type is treated as "employee", and a value not listed here
 * falls back to the same "info".
 */
const AUDIENCE_TONES = { mixed: 'primary', department: 'success', employee: 'info' } as const

/**
 * Both handlers receive the resource, so a parent can give the same two functions to all cards and
 * let the memo work.
 */
type Props = { resource: LearningResource } & Record<'onEdit' | 'onDetails', (resource: LearningResource) => void>

export const LearningResourceCard = memo(function LearningResourceCard({ resource, onEdit, onDetails }: Props) {
  const { asset, title, category } = resource
  // False for assets that are not video links. The caption filters out empty parts, so such a card
  // shows the asset type without a trailing separator.
  const provider = asset?.asset_type === 'video_link' && detectVideoProvider(asset.external_url)
  // One action serves all change buttons, so while one change is pending the others are disabled
  // too and two opposite changes cannot overlap on this card.
  const change = useAction({
    mutationFn: (name: Change) => saveLearningResource(resource.id, CHANGES[name].fields),
    invalidates: afterResourceChange,
    // The second argument is the name given to run: "Archive" yields "Learning resource archived."
    successText: (_answer, name) => `Learning resource ${CHANGES[name].done}.`,
  })

  // Missing counts are shown as zero, as in "Viewed 0/0". The automatic top margin of the audience
  // box pushes it and everything below it to the bottom, so these parts line up when neighboring
  // cards are stretched to the same height. A long title is clamped to one line but stays complete
  // in the title attribute and the article's label.
  return (
    <Card
      component="article"
      variant="outlined"
      aria-label={title}
      sx={{ display: 'flex', flexDirection: 'column', gap: 1.25, p: 2, pb: 1 }}
    >
      <Row sx={{ flexWrap: 'nowrap', gap: 1.5 }}>
        {isDocument(asset) ? <DescriptionOutlined color="info" /> : <OndemandVideo color="action" />}
        <Box sx={{ flex: 1, minWidth: 0 }}>
          <Heading variant="subtitle1" title={title} sx={clampedTo(1)}>
            {title}
          </Heading>
          <Muted variant="caption">{[assetTypeLabel(asset?.asset_type), provider].filter(Boolean).join(' · ')}</Muted>
        </Box>
        <StatusChip {...resourceStatusChip(resource)} />
      </Row>
      <Description text={resource.description} length={130} />
      <ChipRow>
        {category && <StatusChip color="primary" label={category} />}
        <StatusChip
          color={AUDIENCE_TONES[resource.audience_type ?? 'employee'] ?? 'info'}
          label={resource.audience_summary || 'No audience'}
        />
        <StatusChip
          color="success"
          label={`Viewed ${resource.viewed_employee_count ?? 0}/${resource.targeted_employee_count ?? 0}`}
        />
        <StatusChip
          color={ifAny(resource.unread_employee_count, 'warning')}
          label={`Unread ${resource.unread_employee_count ?? 0}`}
        />
        <StatusChip label={`Shared ${sharedAt(resource)}`} />
        {asset?.file_name && <StatusChip label={shorten(asset.file_name, 30)} />}
      </ChipRow>
      <Box sx={{ mt: 'auto', px: 1.25, py: 0.75, border: 1, borderColor: 'divider', borderRadius: 1 }}>
        <Muted variant="caption">Audience</Muted>
        <Typography variant="body2" sx={clampedTo(1)}>
          {audienceSummaryText(resource)}
        </Typography>
      </Box>
      <Muted variant="caption">
        Shared by {resource.shared_by || 'Unknown'} · Updated {formatTrainingDateTime(resource.updated_at)}
      </Muted>
      <FailureAlert of={change} fallback="Unable to update learning resource." />
      <Row justify="end" sx={{ gap: 0, '& > button': { minWidth: 0, px: 1 } }}>
        <Button size="small" onClick={() => onDetails(resource)}>
          Details
        </Button>
        {changesFor(resource).map((name) => (
          <Button
            key={CHANGES[name].done}
            size="small"
            color={CHANGES[name].color}
            disabled={change.isPending}
            onClick={firstClickOnly(() => change.run(name))}
          >
            {name}
          </Button>
        ))}
        <Button size="small" onClick={() => onEdit(resource)}>
          Edit
        </Button>
      </Row>
    </Card>
  )
})
