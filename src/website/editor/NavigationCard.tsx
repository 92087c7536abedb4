import { useQueryClient } from '@tanstack/react-query'
import { NavMenuStyleEditor } from '@/builder_inspector/shared/NavMenuStyleEditor'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type NavStyle, normalizeNavStyle } from '@/public_site/shared/navStyle'
import { navStyleApi } from '../shared/navStyleApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { type EditedSite, navStyleQuery } from './useEditedSite'

const FAILURE_TEXT = 'Failed to save navigation settings'

export function NavigationCard({ site: { companyId, settings, navStyle, hasValidId } }: { site: EditedSite }) {
  const queryClient = useQueryClient()
  const saving = useAction({
    read: (_: NavStyle) => navStyleApi.getStyle(companyId),
    async mutationFn(edited, latest) {
      const shown = normalizeNavStyle(navStyle ?? settings?.nav_style ?? settings?.settings?.nav_style)
      const style = await joinEdits(shown, normalizeNavStyle(edited), normalizeNavStyle({ ...shown, ...latest }))
      const stored = await navStyleApi.updateStyle(companyId, style)
      queryClient.setQueryData(navStyleQuery(companyId).queryKey, normalizeNavStyle({ ...style, ...stored }))
    },
    invalidates: [websiteSettingsQuery(companyId)],
    successText: 'Navigation settings saved',
  })
  if (!settings || navStyle === undefined) return null

  return (
    <SectionCard id="nav-settings-card" title="Navigation (Services / Reviews)">
      <NavMenuStyleEditor
        companyId={companyId}
        value={navStyle ? { nav_style: navStyle } : settings}
        onSave={(record) => hasValidId && saving.run(record.settings.nav_style)}
        saving={saving.isPending}
        error={saving.error ? errorMessage(saving.error, FAILURE_TEXT) : undefined}
      />
    </SectionCard>
  )
}
