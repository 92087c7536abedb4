/*
 * Shows the help texts on leads and on the AI caller as two tabs in a side drawer, which the
 * caller opens and closes.
 */
import Stack from '@mui/material/Stack'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { TabbedPanel } from '@/core/ui/layout/TabbedPanel'
import { AI_SDR_GUIDE, CRM_GUIDE } from './guideTopics'

/**
 * Built once outside the component, since the contents depend on no props. Each key identifies its
 * tab and should stay unique.
 */
const TABS = [
  {
    key: 'overview',
    label: 'CRM Guide',
    content: (
      <Stack spacing={2.5}>
        <Guide sections={CRM_GUIDE} />
      </Stack>
    ),
  },
  {
    key: 'ai_sdr',
    label: 'AI SDR',
    content: (
      <Stack spacing={2.5}>
        <Guide sections={AI_SDR_GUIDE} />
      </Stack>
    ),
  },
]

export const CrmGuide = ({ onClose }: { onClose: () => void }) => (
  <DetailDrawer
    title="Sales CRM Guide"
    subtitle="How leads, protected calling and the AI caller work."
    width={560}
    onClose={onClose}
  >
    <TabbedPanel tabs={TABS} sx={{ border: 0, p: { xs: 0, sm: 0 } }} />
  </DetailDrawer>
)
