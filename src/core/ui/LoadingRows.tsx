import Skeleton from '@mui/material/Skeleton'
import Stack from '@mui/material/Stack'

/** Grey bars in place of a list that is still loading. */
export const LoadingRows = ({ label, rows = 4, height = 44 }: { label: string; rows?: number; height?: number }) => (
  <Stack role="status" aria-label={label} spacing={1}>
    {Array.from({ length: rows }, (_, row) => (
      <Skeleton key={row} variant="rounded" height={height} />
    ))}
  </Stack>
)
