import Button, { type ButtonProps } from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import type { Builder } from '../state/createBuilder'
import { useBuilder, useIsBusy } from '../state/useBuilder'

interface Props extends Omit<ButtonProps, 'onClick'> {
  run: (builder: Builder) => unknown
  hint?: string
}

/** A button that starts an operation, and waits while one is running. */
export function OperationButton({ run, hint = '', disabled, ...button }: Props) {
  const builder = useBuilder()
  const busy = useIsBusy()
  return (
    <Tooltip title={hint} describeChild disableInteractive>
      {/* A disabled button fires no events, so the tooltip listens around it. */}
      <span title={undefined} style={{ display: 'inline-flex' }}>
        <Button size="small" variant="outlined" {...button} disabled={busy || disabled} onClick={() => run(builder)} />
      </span>
    </Tooltip>
  )
}
