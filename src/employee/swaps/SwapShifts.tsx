import Typography from '@mui/material/Typography'
import { Muted } from '@/core/ui/Muted'
import { type ShiftSwapRequest, type SwappedShift, whenOf } from './shiftSwap'

interface Props {
  name?: string
  shift?: SwappedShift | null
  id: number
}

const GivenShift = ({ name, shift, id }: Props) => (
  <Typography variant="body2">
    {name && <strong>{name}: </strong>}
    {shift ? (
      <>
        {whenOf(shift)}{' '}
        <Muted variant="caption" component="span">
          (shift&nbsp;{id})
        </Muted>
      </>
    ) : (
      <>shift&nbsp;{id}</>
    )}
  </Typography>
)

/** What each of the two gives to the other: day and hours, as far as the answer has them. */
export const SwapShifts = ({ swap }: { swap: ShiftSwapRequest }) => (
  <div>
    <GivenShift name={swap.requester_name} shift={swap.from_shift} id={swap.from_shift_id} />
    <GivenShift name={swap.target_name} shift={swap.target_shift} id={swap.target_shift_id} />
  </div>
)
