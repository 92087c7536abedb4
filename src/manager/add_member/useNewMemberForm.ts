import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { type Resolver, useForm } from 'react-hook-form'
import { apiClient } from '@/core/http/apiClient'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { isRecord } from '@/core/isRecord'
import { allEmployeeQueries, employeesQuery } from '../shared/employeesQuery'
import { emptyMember, memberProblems, type NewMember, newMemberBody } from './newMember'

const submitNewMember = (member: NewMember) =>
  bodyOf(apiClient.post<{ message?: string } | null>('/manager/recruiters', newMemberBody(member)))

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
    mutationFn: submitNewMember,
    async findDone({ email }) {
      const found = await queryClient.fetchQuery(employeesQuery({ search: email.trim() }))
      return found.some((employee) => employee.email?.toLowerCase() === email.trim().toLowerCase())
    },
    invalidates: [allEmployeeQueries],
    successText: (answer) => answer?.message || 'Recruiter added.',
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
