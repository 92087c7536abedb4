import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'

/** A form of the tenant's public site. */
export interface WebsiteForm {
  id: number
  key: string
  name: string
  /** Comma-separated; when empty, the back end writes to the company. */
  notify_emails?: string | null
}

const FORMS = '/api/website/forms'

/** The contact form, made on the first visit. */
export const contactFormQuery = queryOptions({
  queryKey: ['website-contact-form'],
  queryFn: async () => {
    const forms = listIn<WebsiteForm>((await apiClient.get(FORMS)).data)
    const contact = forms.find(({ key }) => key?.toLowerCase() === 'contact')
    return contact ?? bodyOf(apiClient.post<WebsiteForm>(FORMS, { name: 'Contact', key: 'contact' }))
  },
})

export const saveContactRecipients = async ({ id, notify_emails }: WebsiteForm) =>
  void (await apiClient.put(`${FORMS}/${pathSegment(id)}`, { notify_emails: notify_emails ?? '' }))
