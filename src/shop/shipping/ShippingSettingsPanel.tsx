/*
 * Shows the shipping settings as a form with a switch between manual and EasyPost mode, two tabs
 * and one Save button for all of it. The loaded settings, the edits and the key being typed live
 * in the editor hook, and the tabs receive that editor whole. Edits therefore outlast a change of
 * tab and are sent together when Save is pressed.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { shippingTexts } from '@/core/i18n/resources/en/manager.shipping'
import { useTexts } from '@/core/i18n/useTexts'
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
import { useShippingSettings } from './useShippingSettings'

/** The delivery methods of the public checkout, and the link to the carrier service. */
export function ShippingSettingsPanel() {
  const texts = useTexts(shippingTexts)
  const editor = useShippingSettings()
  // stored is the query, used for the loading and failure displays; settings is what the form
  // shows and edits. The form appears only once settings exists.
  const { stored, settings, edit, saving, isSaved, reload } = editor
  const [tab, setTab] = useState('delivery_methods')
  // The tabs come from the text resource, so their keys there are also the values that the tab
  // state takes.
  const tabs = Object.entries(texts.tabs).map(([key, label]) => ({ key, label }))
  // Every key other than 'easypost' shows the delivery methods, so a further tab needs its own
  // case here.
  const Tab = tab === 'easypost' ? AutomationTab : DeliveryMethodsTab

  // The mode is not a separate state: it is read from easypost_enabled and written back to it.
  // Choosing a mode does not switch the tab. Both tabs stay open to view, and the one that does
  // not fit the mode disables its fields.
  return (
    <Section
      title={texts.title}
      description={texts.description}
      actions={
        <>
          <HelpButton variant="outlined" {...texts.guide} />
          <Button size="small" loading={stored.isFetching} onClick={reload}>
            {texts.refresh}
          </Button>
        </>
      }
    >
      {stored.isLoading && <LoadingRows label={texts.loading} />}
      <FailureAlert of={stored} fallback={texts.loadFailed} retryLabel={texts.load} onRetry={reload} />
      {settings && (
        <>
          <Stack spacing={0.75}>
            <Typography sx={{ fontWeight: 600 }}>{texts.mode}</Typography>
            <SegmentedControl
              label={texts.mode}
              options={optionsOf(texts.modes)}
              value={settings.easypost_enabled ? 'easypost' : 'manual'}
              onChange={(mode) => edit({ easypost_enabled: mode === 'easypost' })}
            />
            <Muted variant="caption">{texts.modeHint}</Muted>
          </Stack>
          <TabStrip label={texts.tabsLabel} tabs={tabs} value={tab} onChange={setTab}>
            <Tab settings={settings} editor={editor} />
          </TabStrip>
          <FailureAlert of={saving} fallback={texts.saveFailed} />
          {isSaved && <Alert severity="success">{texts.saved}</Alert>}
          <Row justify="end">
            <Button variant="contained" loading={saving.isPending} onClick={() => saving.run()}>
              {texts.save}
            </Button>
          </Row>
        </>
      )}
    </Section>
  )
}
