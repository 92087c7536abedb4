import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTemplateSignals } from '../form_templates/templateSignals'
import { formTemplateQueries, formTemplateQuery, formTemplatesQuery } from '../forms/formTemplatesApi'
import { isUsableTemplate } from './invitation'
import { DIRECT_PROFESSION } from './invitationFields'

/** Which of a profession's intake forms goes with the invitation, if any. */
export function useFormChoice(profession: string) {
  const queryClient = useQueryClient()
  const [isWithoutForm, setIsWithoutForm] = useState(false)
  const [chosenId, setChosenId] = useState<number | null>()
  const [heldId, setHeldId] = useState<number>()

  const needsForm = profession !== DIRECT_PROFESSION && !isWithoutForm
  const list = useQuery({ ...formTemplatesQuery({ profession }), enabled: needsForm })
  const eligible = (needsForm && !list.error && list.data?.filter(isUsableTemplate)) || []
  const withId = (id?: number | null) => eligible.find((form) => form.id === id)
  // A reload may put another form first; the one that was shown stays selected.
  const selected = withId(chosenId) ?? withId(heldId) ?? eligible[0]
  if (selected && selected.id !== heldId) setHeldId(selected.id)
  const record = useQuery({ ...formTemplateQuery(selected?.id ?? 0), enabled: Boolean(selected) })

  function choose(id?: number | null) {
    setIsWithoutForm(false)
    setChosenId(id)
  }

  // Whoever saved in this tab has already started the reload.
  const reload = () => void queryClient.invalidateQueries(formTemplateQueries, { cancelRefetch: false })
  useTemplateSignals(reload, ({ id, professionKey }) => {
    if (professionKey && professionKey !== profession) return
    choose(id)
    reload()
  })

  return {
    eligible,
    selected,
    /** What the user has picked or created; until then, and when that form is gone, another one is selected. */
    chosenId,
    record: record.data,
    isLoading: needsForm && list.isLoading,
    error: needsForm ? list.error : null,
    retry: list.refetch,
    isWithoutForm,
    setIsWithoutForm,
    choose,
  }
}
