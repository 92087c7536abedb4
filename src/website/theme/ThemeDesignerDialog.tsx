/*
 * Opens the theme designer in a dialog once the company's settings have loaded, always previewing
 * the page with the slug home. The wait matters: the designer takes its initial fields from the
 * stored overrides on mount, so mounting it earlier would fill them with defaults.
 */
import { useQuery } from '@tanstack/react-query'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Loaded } from '@/core/ui/Loaded'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { ThemeDesigner } from './ThemeDesigner'
import { storedOverrides } from './themeDesign'

interface Props {
  companyId: number
  onClose: () => void
}

export function ThemeDesignerDialog({ companyId, onClose }: Props) {
  const { buttons, errors } = useTexts(websiteManagerTexts)
  const tools = useTexts(websiteToolTexts)
  // The overrides are taken from this answer's top level first, then from its nested settings, and
  // are empty if neither has them.
  const settings = useQuery(websiteSettingsQuery(companyId))
  return (
    <DetailDialog title={buttons.theme} maxWidth="lg" closeLabel={tools.dialog.close} onClose={onClose}>
      <Loaded query={settings} what={tools.settings} failureText={errors.settingsLoad}>
        {(stored) => <ThemeDesigner companyId={companyId} page="home" stored={storedOverrides(stored)} />}
      </Loaded>
    </DetailDialog>
  )
}
