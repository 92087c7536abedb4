import { useState } from 'react'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { usePublishing } from '../publishing/usePublishing'
import { currentThemeId } from './themeChoice'
import { useThemeSave } from './useThemeSave'

interface Site {
  companyId: number
  settings: SiteSettings | undefined
  publishing: ReturnType<typeof usePublishing>
}

/** The theme that is chosen beside the site's "Publish", and what both buttons do with it. */
export function useThemeChoice({ companyId, settings, publishing }: Site, savedText: string) {
  const saving = useThemeSave(companyId, savedText)
  const [chosenId, setChosenId] = useState<string>()
  const id = chosenId ?? currentThemeId(settings)
  // Afterwards the select shows what is stored, or live.
  const showStored = { onSuccess: () => setChosenId(undefined) }
  const publishSite = () => publishing.run(true, showStored)

  return {
    id,
    choose: setChosenId,
    isUnsaved: chosenId !== undefined,
    saving,
    save() {
      publishing.reset()
      saving.run(id, showStored)
    },
    /** A theme that was only chosen goes online with the rest. */
    publish() {
      saving.reset()
      if (chosenId === undefined) publishSite()
      else saving.run(chosenId, { onSuccess: publishSite })
    },
  }
}
