import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'

/** Stands in the gap above a calendar, so that nothing moves when it comes and goes. */
export const LoadingBar = ({ isLoading }: { isLoading: boolean }) => (
  <Box sx={{ height: 4, my: -1.25 }}>{isLoading && <LinearProgress aria-label="Loading shifts" />}</Box>
)
