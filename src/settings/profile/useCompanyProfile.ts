import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { rememberDisplayCurrency } from '@/core/money/currency'
import {
  type CompanyProfile,
  companyProfileApi,
  companyProfileQuery,
  editedProfileQuery,
} from '../shared/companyProfile'

const pageQuery = editedProfileQuery('profile')

/** The stored record with its two saves, the whole record's and the slug's, of which one runs at a time. */
export function useCompanyProfile() {
  const queryClient = useQueryClient()
  const profile = useQuery(pageQuery)

  function keep(changes: CompanyProfile) {
    queryClient.setQueryData(pageQuery.queryKey, (stored) => ({ ...stored, ...changes }))
    void queryClient.invalidateQueries({ queryKey: companyProfileQuery.queryKey, exact: true })
  }

  const saveCompanyProfile = useAction({
    mutationFn: async (body: CompanyProfile) => ({ ...body, ...(await companyProfileApi.save(body)) }),
    successText: 'Company profile saved successfully.',
    onSuccess(saved) {
      keep(saved)
      rememberDisplayCurrency(saved.display_currency)
    },
  })

  const updateCompanySlug = useAction({
    mutationFn: companyProfileApi.setSlug,
    // The signed-in user's record names the slug too, for every link to the site.
    invalidates: [{ queryKey: ['current-user'] }],
    successText: 'Company slug updated.',
    onSuccess: (_answer, slug) => keep({ slug }),
  })

  return {
    profile,
    saveCompanyProfile,
    updateCompanySlug,
    isBusy: saveCompanyProfile.isPending || updateCompanySlug.isPending,
  }
}
