import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { Muted } from '@/core/ui/Muted'
import { AutomationTab, DeliveryMethodsTab } from './ShippingTabs'
import { shippingGuide } from './shippingHelp'
import { useShippingSettings } from './useShippingSettings'

const MODES = optionsOf({ manual: 'Manual shipping', easypost: 'EasyPost automation' })
const TABS = [
  { key: 'delivery_methods', label: 'Delivery Methods' },
  { key: 'easypost', label: 'EasyPost Automation' },
]

/** The delivery methods of the public checkout, and the link to the carrier service. */
export function ShippingSettingsPanel() {
  const editor = useShippingSettings()
  const { stored, settings, edit, saving, isSaved, reload } = editor
  const [tab, setTab] = useState('delivery_methods')
  const Tab = tab === 'easypost' ? AutomationTab : DeliveryMethodsTab

  return (
    <Section
      title="EasyPost shipping automation"
      description="Manage delivery policy and EasyPost automation settings here. This panel is opened from Products -> Delivery setup. Product Orders Actions tab remains unchanged."
      actions={
        <>
          <HelpButton variant="outlined" title="EasyPost Shipping Help" sections={shippingGuide} />
          <Button size="small" loading={stored.isFetching} onClick={reload}>
            Refresh
          </Button>
        </>
      }
    >
      {stored.isLoading && <LoadingRows label="Loading shipping settings..." />}
      <FailureAlert
        of={stored}
        fallback="Unable to load shipping settings."
        retryLabel="Load shipping settings"
        onRetry={reload}
      />
      {settings && (
        <>
          <Stack spacing={0.75}>
            <Typography sx={{ fontWeight: 600 }}>Default shipping mode</Typography>
            <SegmentedControl
              label="Default shipping mode"
              options={MODES}
              value={settings.easypost_enabled ? 'easypost' : 'manual'}
              onChange={(mode) => edit({ easypost_enabled: mode === 'easypost' })}
            />
            <Muted variant="caption">The non-selected mode is read-only. Switch mode here anytime.</Muted>
          </Stack>
          <TabStrip label="Shipping settings" tabs={TABS} value={tab} onChange={setTab}>
            <Tab settings={settings} editor={editor} />
          </TabStrip>
          <FailureAlert of={saving} fallback="Unable to save shipping settings." />
          {isSaved && <Alert severity="success">Shipping settings saved.</Alert>}
          <Row justify="end">
            <Button variant="contained" loading={saving.isPending} onClick={() => saving.run()}>
              Save shipping settings
            </Button>
          </Row>
        </>
      )}
    </Section>
  )
}
