/*
 * Shows the navigation style editor and saves what it hands back. A save reads the stored style
 * afresh, joins it with the edits made against the style on screen, sends the result and puts the
 * answer into the query cache. Without a valid company id nothing is sent.
 */
import { useQueryClient } from '@tanstack/react-query'
import { NavMenuStyleEditor } from '@/builder_inspector/shared/NavMenuStyleEditor'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { websiteEditorTexts } from '@/core/i18n/resources/en/management.website.editor'
import { useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type NavStyle, normalizeNavStyle } from '@/public_site/shared/navStyle'
import { navStyleApi } from '../shared/navStyleApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { type EditedSite, navStyleQuery } from './useEditedSite'

export function NavigationCard({ site: { companyId, settings, navStyle, hasValidId } }: { site: EditedSite }) {
  const texts = useTexts(websiteEditorTexts).navigation
  const queryClient = useQueryClient()
  const saving = useAction({
    read: (_: NavStyle) => navStyleApi.getStyle(companyId),
    async mutationFn(edited, latest) {
      // The nav style query comes first. When it gave null, the copies inside the settings serve
      // as the base of the edits.
      const shown = normalizeNavStyle(navStyle ?? settings?.nav_style ?? settings?.settings?.nav_style)
      // Keys that the fresh read lacks are filled from the shown style: shown {a: 1, b: 2} with
      // latest {b: 3} gives {a: 1, b: 3}, so a gap does not pass for a removal.
      const style = await joinEdits(shown, normalizeNavStyle(edited), normalizeNavStyle({ ...shown, ...latest }))
      const stored = await navStyleApi.updateStyle(companyId, style)
      queryClient.setQueryData(navStyleQuery(companyId).queryKey, normalizeNavStyle({ ...style, ...stored }))
    },
    invalidates: [websiteSettingsQuery(companyId)],
    successText: texts.saved,
  })
  // Undefined means still unread, null means read and none found; only the latter may fall back to
  // the settings.
  if (!settings || navStyle === undefined) return null

  return (
    <SectionCard id="nav-settings-card" title={texts.title}>
      <NavMenuStyleEditor
        companyId={companyId}
        value={navStyle ? { nav_style: navStyle } : settings}
        onSave={(record) => hasValidId && saving.run(record.settings.nav_style)}
        saving={saving.isPending}
        error={saving.error ? errorMessage(saving.error, texts.saveFailed) : undefined}
      />
    </SectionCard>
  )
}
