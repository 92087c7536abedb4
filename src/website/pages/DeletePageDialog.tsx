import type { WebsiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { EditedPage } from '@/public_site/shared/sitePages'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { pageName } from './sitePagesQuery'

interface Props {
  companyId: number
  page: EditedPage
  texts: WebsiteManagerTexts
  onDeleted: (page: EditedPage) => void
  onClose: () => void
}

export const DeletePageDialog = ({ companyId, page, texts, onDeleted, onClose }: Props) => (
  <ConfirmAction
    title={texts.alerts.confirmDelete}
    confirmLabel={texts.buttons.delete}
    cancelLabel={texts.buttons.cancel}
    isDangerous
    action={{
      mutationFn: () => websiteBuilderApi.deletePage(companyId, page.id ?? ''),
      invalidates: [websiteSettingsQuery(companyId)],
      successText: texts.messages.pageDeleted,
      onSuccess: () => onDeleted(page),
    }}
    failureText={texts.errors.pageDelete}
    onClose={onClose}
  >
    {pageName(page)}
  </ConfirmAction>
)
