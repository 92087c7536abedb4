import {
  type CSSProperties,
  type MouseEvent,
  memo,
  type ReactNode,
  startTransition,
  useEffect,
  useRef,
  useState,
} from 'react'
import { NO_VALUE } from '../../format'
import { type Column, classOf } from './columns'

interface RowProps<Row> {
  row: Row
  columns: readonly Column<Row>[]
  headline?: Column<Row>
  isSelected?: boolean
  color?: string
  /** The checkbox's name; without it the table has no checkboxes. */
  tickLabel?: string
  canTick?: boolean
  onTick: (row: Row) => void
  onClick?: (row: Row) => void
}

/** Drawn anew only when its own record changes, as long as the columns are the same. */
export const TableRow = memo(Cells) as typeof Cells

function Cells<Row>({ row, columns, headline, isSelected, color, tickLabel, canTick, onTick, onClick }: RowProps<Row>) {
  function click({ target, currentTarget }: MouseEvent) {
    // Clicks in a menu or dialog that a cell has opened climb up here too.
    const isOwn =
      target instanceof Element &&
      currentTarget.contains(target) &&
      !target.closest('a, button, input, label, [role=combobox]')
    if (isOwn) onClick?.(row)
  }
  return (
    <tr
      className={[isSelected && 'selected', onClick && 'clickable'].filter(Boolean).join(' ') || undefined}
      style={{ '--tint': color, backgroundColor: color } as CSSProperties}
      onClick={onClick && click}
    >
      {tickLabel !== undefined && (
        <td className="tick">
          <input
            type="checkbox"
            aria-label={tickLabel}
            checked={Boolean(isSelected)}
            disabled={!canTick}
            onChange={() => onTick(row)}
          />
        </td>
      )}
      {columns.map((column, index) => {
        const content = column.cell(row)
        const kind = column === headline ? 'headline' : content === NO_VALUE ? 'none' : undefined
        return (
          <td key={index} className={classOf(column, kind)} data-label={column.isAction ? undefined : column.label}>
            {content}
          </td>
        )
      })}
    </tr>
  )
}

interface BlockProps {
  rowCount: number
  columnCount: number
  isFirst: boolean
  draw: () => ReactNode
}

/** A few rows of a long list, drawn only while they are near the window; else they merely take up their room. */
export function VirtualRows({ rowCount, columnCount, isFirst, draw }: BlockProps) {
  const [isNear, setIsNear] = useState(isFirst)
  const [height, setHeight] = useState('')
  const place = useRef<HTMLTableSectionElement>(null)
  useEffect(() => {
    const block = place.current
    if (!block) return
    // `scrollMargin` reaches ahead inside a dialog or a table that scrolls by itself, as `rootMargin` does in the window.
    const ahead = { rootMargin: '800px 0px', scrollMargin: '800px 0px' }
    const observer = new IntersectionObserver((seen) => {
      const isSeen = seen.at(-1)?.isIntersecting ?? false
      // A table out of sight keeps its rows, and so does whoever works in them by keyboard.
      if (!isSeen && (!block.offsetHeight || block.contains(document.activeElement))) return
      if (!isSeen && block.rows.length > 1) setHeight(`${block.offsetHeight}px`)
      // They are drawn ahead of need, so a key or a click may go first.
      startTransition(() => setIsNear(isSeen))
    }, ahead)
    observer.observe(block)
    return () => observer.disconnect()
  }, [])

  return (
    <tbody ref={place}>
      {isNear ? (
        draw()
      ) : (
        <tr>
          <td colSpan={columnCount} style={{ height: height || `calc(${rowCount} * var(--row-height))`, padding: 0 }} />
        </tr>
      )}
    </tbody>
  )
}
