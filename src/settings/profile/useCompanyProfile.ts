import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { useAction } from '@/core/http/useAction'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { joinEdits } from '@/core/merge/joinEdits'
import { rememberDisplayCurrency } from '@/core/money/currency'
import {
  type CompanyProfile,
  companyProfileApi,
  companyProfileQuery,
  editedProfileQuery,
} from '../shared/companyProfile'
import { type ProfileForm, profileBody, profileFormOf } from './profileForm'

const pageQuery = editedProfileQuery('profile')

export interface ProfileEdit {
  /** As the form was filled. */
  shown: ProfileForm
  edited: ProfileForm
}

/** Since the form was filled, colleagues may have changed what it does not edit, and other pages what it does. */
async function saveProfile({ shown, edited }: ProfileEdit): Promise<CompanyProfile> {
  const latest = await companyProfileApi.get()
  const body = profileBody(latest, await joinEdits(shown, edited, profileFormOf(latest)))
  return { ...body, ...(await companyProfileApi.save(body)) }
}

/** The stored record with its two saves, the whole record's and the slug's, of which one runs at a time. */
export function useCompanyProfile() {
  const texts = useTexts(companyProfilePageTexts)
  const queryClient = useQueryClient()
  const profile = useQuery(pageQuery)
  const typedSlug = useRef('')

  function keep(changes: CompanyProfile) {
    queryClient.setQueryData(pageQuery.queryKey, (stored) => ({ ...stored, ...changes }))
    void queryClient.invalidateQueries({ queryKey: companyProfileQuery.queryKey, exact: true })
  }

  const saveCompanyProfile = useAction({
    mutationFn: saveProfile,
    successText: ({ slug }) =>
      typedSlug.current && typedSlug.current !== slug
        ? fill(texts.savedWithoutSlug, { slug: typedSlug.current })
        : texts.saved,
    onSuccess(saved) {
      keep(saved)
      rememberDisplayCurrency(saved.display_currency)
    },
  })

  const updateCompanySlug = useAction({
    mutationFn: companyProfileApi.setSlug,
    // The signed-in user's record names the slug too, for every link to the site.
    invalidates: [{ queryKey: ['current-user'] }],
    successText: texts.slug.updated,
    onSuccess(_answer, slug) {
      typedSlug.current = ''
      keep({ slug })
    },
  })

  return {
    profile,
    saveCompanyProfile,
    updateCompanySlug,
    /** What its field holds: the profile's save has to say that it did not take this along. */
    typedSlug,
    isBusy: saveCompanyProfile.isPending || updateCompanySlug.isPending,
  }
}
