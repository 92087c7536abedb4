/*
 * Runs the import of a template in two steps: start only records the choice to confirm, and
 * confirm sends it. After the answer the public site is refreshed, and on success the user is
 * taken to the builder. The pending question is cleared whether the import succeeds or fails,
 * while the error stays readable for the gallery.
 */
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { useToolPaths } from '../common/useToolPaths'
import { useRefreshPublicSite } from '../publishing/useRefreshPublicSite'
import { websiteContentApi } from '../shared/websiteContentApi'
import type { TemplateChoice } from './siteTemplates'

/**
 * Sent with every import: the existing content is cleared, the result is published and the
 * template's theme is taken over.
 */
const REPLACE_SITE = { clear_existing: true, publish: true, set_theme_from_template: true }

/** Puts the site online with a template in the place of what it had, after a question, and goes on to the builder. */
export function useTemplateImport(companyId: number | null) {
  const { templates: texts } = useTexts(websiteToolTexts)
  const navigate = useNavigate()
  const paths = useToolPaths(companyId)
  // Hooks must run on each render, so 0 stands in while there is no company; start opens no
  // question in that state.
  const refreshPublicSite = useRefreshPublicSite(companyId ?? 0)
  const [toConfirm, setToConfirm] = useState<TemplateChoice>()

  const importing = useAction({
    async mutationFn({ key, version }: TemplateChoice) {
      const request = { key, template_key: key, version, ...REPLACE_SITE }
      const answer = await websiteContentApi.importTemplate(request, { companyId })
      // Awaited inside the mutation, so the action stays pending until the refresh is done and the
      // builder opens only after it.
      await refreshPublicSite(answer?.branding_published_at)
      return answer ?? {}
    },
    successText: ({ is_live }) => (is_live ? texts.online : texts.imported),
    onSettled: () => setToConfirm(undefined),
  })

  const openBuilder = () => navigate(paths.builder, { state: { postImportReload: true } })

  function start(choice: TemplateChoice) {
    // A second question cannot open while an import is running.
    if (!companyId || importing.isPending) return
    // Clears the error of an earlier attempt before the new question appears.
    importing.reset()
    setToConfirm(choice)
  }

  return {
    companyId,
    isImporting: importing.isPending,
    error: importing.error,
    toConfirm,
    start,
    confirm: () => toConfirm && importing.run(toConfirm, { onSuccess: openBuilder }),
    cancel: () => setToConfirm(undefined),
  }
}

export type TemplateImporter = ReturnType<typeof useTemplateImport>
