/*
 * Renders one assigned training item as a row: tile, title, shortened description, chips, progress
 * and action buttons. The row keeps no state of its own. It hands the assignment, the item and
 * onOpen to useItemActions, and what that returns feeds both `latest` of the row and the buttons,
 * so the two stay in step.
 */
import QuizOutlined from '@mui/icons-material/QuizOutlined'
import SchoolOutlined from '@mui/icons-material/SchoolOutlined'
import { StatusChip } from '@/core/ui/StatusChip'
import { isTracked } from '../content/asset'
import { itemKindLabel, type TrainingItem } from '../content/item'
import { isRequired, progressChip, WATCHED_ENOUGH } from '../content/progress'
import { ReadinessChip } from '../content/ReadinessChip'
import { shorten } from '../shorten'
import { ContentRow } from './ContentRow'
import type { AssignedItem } from './myTrainingApi'
import { TrainingItemActions } from './TrainingItemActions'
import { type OpenItem, useItemActions } from './useItemActions'

interface Props extends AssignedItem {
  /**
   * Printed as the label of the plain tile; requests find the item by assignmentId and item.id
   * instead.
   */
  position: number
  onOpen: (open: OpenItem) => void
}

export function TrainingItemRow({ assignmentId, item, position, onOpen }: Props) {
  const actions = useItemActions({ assignmentId, item }, onOpen)
  return (
    <ContentRow
      title={item.display_title}
      description={shorten(item.display_description, 170)}
      asset={item.asset}
      plainTile={{ icon: item.item_type === 'quiz' ? <QuizOutlined /> : <SchoolOutlined />, label: String(position) }}
      tileCaption={item.item_type === 'video' ? 'Training video' : undefined}
      latest={actions.latest}
      chips={
        <>
          <StatusChip label={itemKindLabel(item.item_type, 'Item')} />
          {isRequired(item) ? <StatusChip color="primary" label="Required" /> : <StatusChip label="Optional" />}
          {item.item_type === 'video' && <VideoChips item={item} />}
          <ReadinessChip asset={item.asset} />
        </>
      }
    >
      <StatusChip {...progressChip(item.progress?.status)} />
      <TrainingItemActions item={item} actions={actions} />
    </ContentRow>
  )
}

/**
 * Rendered for videos alone. Without tracking there is no percentage to show, so the chip tells
 * how the video is offered instead.
 */
function VideoChips({ item: { asset, progress } }: { item: TrainingItem }) {
  // A video without a progress record counts as 0. The colour goes by the unrounded figure and the
  // label by the rounded one: 41.6 reads “42% watched”.
  const watched = progress?.progress_percent ?? 0
  return (
    <>
      {isTracked(asset) ? (
        <StatusChip color={watched >= WATCHED_ENOUGH ? 'success' : 'info'} label={`${Math.round(watched)}% watched`} />
      ) : (
        <StatusChip label={asset?.tracking_mode === 'hosted_future' ? 'Hosted later' : 'View only'} />
      )}
      {asset?.duration_label && <StatusChip label={asset.duration_label} />}
    </>
  )
}
