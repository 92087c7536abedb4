/*
 * Runs the new member form from typing to saving. A submit goes through the resolver first; valid
 * values go on to createOrFind, which can also look the address up among the employees. Success
 * empties the form, and a refusal is spread over the fields it names. The failure state serves
 * both the form's own checks and the back end, so each new attempt clears it before sending.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { type Resolver, useForm } from 'react-hook-form'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind } from '@/core/http/createOrFind'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { isRecord } from '@/core/isRecord'
import { type Employee, employeeName, isArchived } from '../shared/employee'
import { allEmployeeQueries, employeesQuery } from '../shared/employeesQuery'
import { emptyMember, memberProblems, type NewMember, newMemberBody } from './newMember'

const addMember = (member: NewMember) =>
  bodyOf(apiClient.post<{ message?: string } | null>('/manager/recruiters', newMemberBody(member)))

/**
 * The common form of an address for comparing: without outer spaces and in lower case. A missing
 * address counts as empty.
 */
const emailOf = ({ email = '' }: Pick<Employee, 'email'>) => email.trim().toLowerCase()

/**
 * Puts the problems into the shape that react-hook-form expects: values with no errors, or errors
 * with no values.
 */
const resolver: Resolver<NewMember> = (values) => {
  const errors = Object.entries(memberProblems(values)).map(([name, message]) => [name, { type: 'validate', message }])
  return errors.length ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} }
}

export function useNewMemberForm() {
  // Fields are checked again only on the next submit. In between, the subscription below removes
  // the error of a field as soon as it is edited.
  const form = useForm({ defaultValues: emptyMember(), resolver, reValidateMode: 'onSubmit' })
  const [failure, setFailure] = useState<unknown>()
  const queryClient = useQueryClient()
  // Keeps the chosen role, so that several members of the same role can be added in a row. It
  // reads the role when called, so it must run before the form is reset.
  const emptied = () => emptyMember(form.getValues('role'))

  useEffect(() => {
    // The type is "change" only for input by the user, so values set by code, as on a reset, leave
    // the errors alone.
    const { unsubscribe } = form.watch((_values, { name, type }) => type === 'change' && form.clearErrors(name))
    return unsubscribe
  }, [form])

  const withEmailOf = async (member: NewMember) => {
    // The search may also return employees who match in another way, so the result is narrowed to
    // those with exactly this address. Archived ones are included because they hold on to their
    // address too.
    const found = await queryClient.fetchQuery(employeesQuery({ search: emailOf(member), includeArchived: true }))
    return found.filter((employee) => emailOf(employee) === emailOf(member))
  }

  async function showRefusal(error: unknown, member: NewMember) {
    const { error: code, field_errors } = errorBody(error)
    const problems = isRecord(field_errors) ? { ...field_errors } : {}
    // Looks for an archived holder only if the address was refused. Should that search fail, the
    // list is empty and the back end's own message stays.
    const former = problems.email && (await withEmailOf(member).catch(() => [])).find(isArchived)
    if (former)
      problems.email = `${employeeName(former)} has this address, and is archived. You can restore them in Employee Management, under “Show archived employees”.`
    // Names that are not fields of the form are passed over, since their message would have no
    // place to appear.
    for (const [name, message] of Object.entries(problems))
      if (name in form.getValues()) form.setError(name as keyof NewMember, { message: String(message) })
    // The details are under the fields by now, so a general line replaces the bare code. Other
    // errors are passed on unchanged.
    setFailure(code === 'validation_error' ? new UserError('Please review the highlighted items.') : error)
  }

  const saving = useAction({
    // The last function turns down an archived employee, so that a former member with the same
    // address is not taken for the one just added.
    mutationFn: (member: NewMember) =>
      createOrFind(
        () => addMember(member),
        () => withEmailOf(member),
        (employee) => !isArchived(employee),
      ),
    invalidates: [allEmployeeQueries],
    // The answer may be the reply to the request or an employee who was found. Only the reply can
    // bring a message; otherwise the fixed text is used.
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
    // Empties the values but keeps the error marks, unlike the reset after a success, which clears
    // both.
    reset: () => form.reset(emptied(), { keepErrors: true }),
  }
}
