import { useQuery } from '@tanstack/react-query'
import { Suspense } from 'react'
import { themeDesignerTexts } from '@/core/i18n/resources/en/management.themeDesigner'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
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

/** Its texts load under a boundary of their own, so that the page stays in view. */
export const ThemeDesignerDialog = (props: Props) => (
  <Suspense>
    <OpenDesigner {...props} />
  </Suspense>
)

function OpenDesigner({ companyId, onClose }: Props) {
  const texts = useTexts(themeDesignerTexts)
  const { errors } = useTexts(websiteManagerTexts)
  const settings = useQuery(websiteSettingsQuery(companyId))
  return (
    <DetailDialog title={texts.dialogTitle} maxWidth="lg" closeLabel={texts.close} onClose={onClose}>
      <Loaded query={settings} what="website settings" failureText={errors.settingsLoad}>
        {(stored) => <ThemeDesigner companyId={companyId} page="home" stored={storedOverrides(stored)} />}
      </Loaded>
    </DetailDialog>
  )
}
