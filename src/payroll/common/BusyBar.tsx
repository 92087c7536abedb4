import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'

/** Shows over a list that one of its steps is under way; it always takes its room, so that no row moves. */
export const BusyBar = ({ isBusy }: { isBusy: boolean }) => (
  <Box sx={{ height: 4, my: -1.25 }}>{isBusy && <LinearProgress aria-label="Working" />}</Box>
)
