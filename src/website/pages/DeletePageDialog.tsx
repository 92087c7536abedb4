/*
 * Asks before a page is deleted and carries out the deletion once it is confirmed. The notes in
 * the dialog depend on the page: its role as home page, the links that would break, and a standard
 * policy under the same slug. After success the page is handed to `onDeleted` as it was, so the
 * caller can still use its values.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import type { WebsiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { policyTitles } from '@/public_site/shared/policyTitles'
import { type EditedPage, screenSlugs } from '@/public_site/shared/sitePages'
import { StandardPolicyNote } from '../shared/StandardPolicyNote'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { pageName } from './sitePagesQuery'

interface Props {
  companyId: number
  /**
   * Should have an id: without one the request would carry an empty string. `PageRows` keeps its
   * delete button disabled for such pages.
   */
  page: EditedPage
  texts: WebsiteManagerTexts
  onDeleted: (page: EditedPage) => void
  onClose: () => void
}

/** In place of these the site shows pages of its own. */
const REPLACED = [...screenSlugs, 'services', 'my-bookings', 'reviews', ...Object.keys(policyTitles)]

/**
 * A published page `team` gets the warning; a draft, the home page or `Services` does not. The
 * slug is lowercased before the lookup, so entries in `REPLACED` have to be in lower case.
 */
const leavesDeadLinks = ({ slug, published, is_homepage }: EditedPage) =>
  published && !is_homepage && !REPLACED.includes(slug.toLowerCase())

export function DeletePageDialog({ companyId, page, texts, onDeleted, onClose }: Props) {
  const { pages } = useTexts(websiteToolTexts)
  // Visitors keep seeing a published page of a live site until the next publish, and the success
  // message then says so. While the settings are not loaded this is undefined, and the short
  // message is used.
  const isOnline = useQuery(websiteSettingsQuery(companyId)).data?.is_live && page.published
  const { pageDeleted, goneAfterPublish } = texts.messages
  return (
    <ConfirmAction
      title={texts.alerts.confirmDelete}
      isDangerous
      action={{
        mutationFn: () => websiteBuilderApi.deletePage(companyId, page.id ?? ''),
        invalidates: [websiteSettingsQuery(companyId)],
        successText: isOnline ? `${pageDeleted} ${goneAfterPublish}` : pageDeleted,
        onSuccess: () => onDeleted(page),
      }}
      failureText={texts.errors.pageDelete}
      onClose={onClose}
    >
      <DialogContentText>{pageName(page, pages)}</DialogContentText>
      {page.is_homepage && <DialogContentText>{texts.alerts.homeDelete}</DialogContentText>}
      {leavesDeadLinks(page) && (
        <DialogContentText>{fill(texts.helpers.slugChange, { slug: page.slug })}</DialogContentText>
      )}
      <StandardPolicyNote slug={page.slug} text={texts.helpers.standardPolicy} />
    </ConfirmAction>
  )
}
