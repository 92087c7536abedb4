import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { type Resolver, useForm } from 'react-hook-form'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind } from '@/core/http/createOrFind'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { isRecord } from '@/core/isRecord'
import { allEmployeeQueries, employeesQuery } from '../shared/employeesQuery'
import { emptyMember, memberProblems, type NewMember, newMemberBody } from './newMember'

const addMember = (member: NewMember) =>
  bodyOf(apiClient.post<{ message?: string } | null>('/manager/recruiters', newMemberBody(member)))

const withEmail = (email: string) => employeesQuery({ search: email, includeArchived: true })

const resolver: Resolver<NewMember> = (values) => {
  const errors = Object.entries(memberProblems(values)).map(([name, message]) => [name, { type: 'validate', message }])
  return errors.length ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} }
}

export function useNewMemberForm() {
  const form = useForm({ defaultValues: emptyMember(), resolver, reValidateMode: 'onSubmit' })
  const [failure, setFailure] = useState<unknown>()
  const queryClient = useQueryClient()
  const emptied = () => emptyMember(form.getValues('role'))

  useEffect(() => {
    const { unsubscribe } = form.watch((_values, { name, type }) => type === 'change' && form.clearErrors(name))
    return unsubscribe
  }, [form])

  function showRefusal(error: unknown) {
    const { error: code, field_errors } = errorBody(error)
    for (const [name, message] of Object.entries(isRecord(field_errors) ? field_errors : {}))
      if (name in form.getValues()) form.setError(name as keyof NewMember, { message: String(message) })
    setFailure(code === 'validation_error' ? new UserError('Please review the highlighted items.') : error)
  }

  const saving = useAction({
    mutationFn(member: NewMember) {
      const email = member.email.trim().toLowerCase()
      return createOrFind(
        () => addMember(member),
        () => queryClient.fetchQuery(withEmail(email)),
        (employee) => employee.email?.toLowerCase() === email,
      )
    },
    invalidates: [allEmployeeQueries],
    successText: (answer) => (answer && 'message' in answer && answer.message) || 'Recruiter added.',
    onMutate: () => setFailure(undefined),
    onSuccess: () => form.reset(emptied()),
    onError: showRefusal,
  })

  return {
    control: form.control,
    failure,
    /** The member who was added last. */
    added: saving.isSuccess ? saving.variables : undefined,
    isSaving: saving.isPending,
    submit: form.handleSubmit(
      (member) => saving.run(member),
      () => setFailure(new UserError('Please fix the highlighted fields.')),
    ),
    reset: () => form.reset(emptied(), { keepErrors: true }),
  }
}
