/*
 * Gives a list row its buttons for moving one place up or down; the parent carries out the move.
 */
import ArrowDownward from '@mui/icons-material/ArrowDownward'
import ArrowUpward from '@mui/icons-material/ArrowUpward'
import { IconAction } from '@/core/ui/IconAction'
import type { Step } from './withMoved'

interface Props {
  name: string
  /**
   * Disables the upward button, as isLast does the downward one, so no step leads out of the list.
   */
  isFirst: boolean
  isLast: boolean
  onMove: (step: Step) => void
}

/**
 * Up is -1 and down is 1, because a higher place in the list has a lower index.
 */
export const MoveButtons = ({ name, isFirst, isLast, onMove }: Props) => (
  <>
    <IconAction label={`Move up ${name}`} hint="Move up" disabled={isFirst} onClick={() => onMove(-1)}>
      <ArrowUpward fontSize="small" />
    </IconAction>
    <IconAction label={`Move down ${name}`} hint="Move down" disabled={isLast} onClick={() => onMove(1)}>
      <ArrowDownward fontSize="small" />
    </IconAction>
  </>
)
