import { useState } from 'react'
import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { useToolPaths } from '../common/useToolPaths'
import { listSitePages } from '../pages/sitePagesQuery'
import { useRefreshPublicSite } from '../publishing/useRefreshPublicSite'
import { useSupportSession } from '../shared/supportSession'
import { websiteContentApi } from '../shared/websiteContentApi'
import type { TemplateChoice } from './siteTemplates'

const REPLACE_SITE = { clear_existing: true, publish: true, set_theme_from_template: true }

/** Replaces the site by a template and goes on to the builder. A site that has pages is asked about first. */
export function useTemplateImport(companyId: number | null) {
  const navigate = useNavigate()
  const paths = useToolPaths(companyId)
  const refreshPublicSite = useRefreshPublicSite(companyId ?? 0)
  const isSupport = Boolean(useSupportSession())
  const [toConfirm, setToConfirm] = useState<TemplateChoice>()

  const importing = useAction({
    async mutationFn({ key, version }: TemplateChoice) {
      const request = { key, template_key: key, version, ...REPLACE_SITE }
      const answer = await websiteContentApi.importTemplate(request, { companyId })
      await refreshPublicSite(answer?.branding_published_at)
      return answer ?? {}
    },
    successText: ({ is_live }) =>
      is_live
        ? 'Your site is online with this template. Make its texts your own, then publish again.'
        : 'Template imported.',
    onSettled: () => setToConfirm(undefined),
  })
  // A list that cannot be read may hold pages.
  const counting = useAction({
    mutationFn: (id: number) =>
      listSitePages(id).then(
        (pages) => pages.length > 0,
        () => true,
      ),
  })

  const openBuilder = () => navigate(paths.builder, { state: { postImportReload: true } })
  const send = (choice: TemplateChoice) => importing.run(choice, { onSuccess: openBuilder })

  function start(choice: TemplateChoice) {
    if (!companyId || importing.isPending) return
    importing.reset()
    // Platform staff put nobody's site online unasked.
    counting.run(companyId, { onSuccess: (hasPages) => (hasPages || isSupport ? setToConfirm(choice) : send(choice)) })
  }

  return {
    companyId,
    hasCompany: Boolean(companyId),
    isCounting: counting.isPending,
    isImporting: importing.isPending,
    answer: importing.data,
    error: importing.error,
    toConfirm,
    start,
    confirm: () => toConfirm && send(toConfirm),
    cancel: () => setToConfirm(undefined),
    openBuilder,
  }
}

export type TemplateImporter = ReturnType<typeof useTemplateImport>
