import useEventCallback from '@mui/utils/useEventCallback'
import { type ComponentType, memo } from 'react'

/**
 * Like `memo`, but a new `onChange` alone draws nothing anew. A panel has a hundred controls, and a keystroke in one
 * would otherwise draw them all. Not for a control that reports late, as an upload does: it gets the newest `onChange`.
 */
export function memoField<Props extends { onChange: (value: never) => void }>(Field: ComponentType<Props>) {
  const Memoized: ComponentType<Props> = memo(Field)
  return function MemoField(props: Props) {
    return <Memoized {...props} onChange={useEventCallback(props.onChange)} />
  }
}
