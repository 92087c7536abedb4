import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Loaded } from '@/core/ui/Loaded'
import type { PolledLists } from '../files/usePolledLists'
import type { CommunicationLists } from './communicationsApi'

interface Props {
  lists: PolledLists<CommunicationLists>
  children: (lists: CommunicationLists) => ReactNode
}

/** The lists once they are there. They stay while the next ones load, under a bar that says so. */
export const LoadedCommunications = ({ lists, children }: Props) => (
  <Box sx={{ position: 'relative' }}>
    {lists.isFetching && lists.data && (
      <LinearProgress aria-label="Loading communications..." sx={{ position: 'absolute', insetInline: 0, top: -10 }} />
    )}
    <Stack useFlexGap spacing={2}>
      <Loaded query={lists} what="communications..." failureText="Unable to load communications.">
        {children}
      </Loaded>
    </Stack>
  </Box>
)
