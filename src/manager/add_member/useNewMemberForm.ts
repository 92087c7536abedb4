import { useEffect, useState } from 'react'
import { type Resolver, useForm } from 'react-hook-form'
import { apiClient } from '@/core/http/apiClient'
import { errorBody, errorMessage } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { isRecord } from '@/core/isRecord'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { emptyMember, memberProblems, type NewMember, newMemberBody } from './newMember'

const submitNewMember = (member: NewMember) =>
  bodyOf(apiClient.post<{ message?: string } | null>('/manager/recruiters', newMemberBody(member)))

const resolver: Resolver<NewMember> = (values) => {
  const errors = Object.entries(memberProblems(values)).map(([name, message]) => [name, { type: 'validate', message }])
  return errors.length ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} }
}

export function useNewMemberForm() {
  const form = useForm({ defaultValues: emptyMember(), resolver, reValidateMode: 'onSubmit' })
  const [failure, setFailure] = useState('')
  const emptied = () => emptyMember(form.getValues('role'))

  useEffect(() => {
    const { unsubscribe } = form.watch((_values, { name, type }) => type === 'change' && form.clearErrors(name))
    return unsubscribe
  }, [form])

  function showRefusal(error: unknown) {
    const { error: code, field_errors } = errorBody(error)
    for (const [name, message] of Object.entries(isRecord(field_errors) ? field_errors : {}))
      if (name in form.getValues()) form.setError(name as keyof NewMember, { message: String(message) })
    setFailure(
      code === 'validation_error'
        ? 'Please review the highlighted items.'
        : errorMessage(error, 'Failed to add recruiter.', ['error']),
    )
  }

  const saving = useAction({
    mutationFn: submitNewMember,
    invalidates: [allEmployeeQueries],
    successText: (answer) => answer?.message || 'Recruiter added.',
    onMutate: () => setFailure(''),
    onSuccess: () => form.reset(emptied()),
    onError: showRefusal,
  })

  return {
    control: form.control,
    failure,
    isSaving: saving.isPending,
    submit: form.handleSubmit(
      (member) => saving.run(member),
      () => setFailure('Please fix the highlighted fields.'),
    ),
    reset: () => form.reset(emptied(), { keepErrors: true }),
  }
}
