/*
 * Stacks skeleton bars under a single status role, whose label says in words what the bars only
 * suggest.
 */
import Skeleton from '@mui/material/Skeleton'
import Stack from '@mui/material/Stack'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'

interface Props {
  label?: string
  /**
   * `Loaded` hands its own optional `rows` on, and undefined there still gives four bars.
   */
  rows?: number
  height?: number
}

/** Grey bars in place of a list that is still loading. */
export function LoadingRows({ label, rows = 4, height = 44 }: Props) {
  const { loading } = useReadyTexts(kitTexts)
  return (
    <Stack role="status" aria-label={label ?? loading} spacing={1}>
      {Array.from({ length: rows }, (_, row) => (
        <Skeleton key={row} variant="rounded" height={height} />
      ))}
    </Stack>
  )
}
