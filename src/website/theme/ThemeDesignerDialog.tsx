import { useQuery } from '@tanstack/react-query'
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
  const settings = useQuery(websiteSettingsQuery(companyId))
  return (
    <DetailDialog title="Theme" maxWidth="lg" closeLabel="close" onClose={onClose}>
      <Loaded query={settings} what="website settings">
        {(stored) => <ThemeDesigner companyId={companyId} page="home" stored={storedOverrides(stored)} />}
      </Loaded>
    </DetailDialog>
  )
}
