import type { InboundRepAvailability } from '../../inbound/inboundCall'
import { CHOSEN_STATUSES } from '../../inbound/inboundCall'
import type { RepPhoneWorkspace } from './phoneApi'

export interface AvailabilityForm {
  /** Empty on a page that was opened during a call: the back end tells what was chosen only afterwards. */
  status: keyof typeof CHOSEN_STATUSES | ''
  department_key: string
  manual_pause_reason: string
}

/** The status as the rep chose it; undefined while the back end holds one of its own. */
export function chosenStatus(availability: Pick<InboundRepAvailability, 'status'> | null | undefined) {
  const status = availability?.status
  return status && status in CHOSEN_STATUSES ? (status as keyof typeof CHOSEN_STATUSES) : undefined
}

/** The department that the rep answers for, unless an admin has taken them out of it since. */
export const answeredDepartment = ({ availability, departments }: RepPhoneWorkspace) =>
  departments?.find(({ department_key }) => department_key === availability?.department_key)?.department_key

/** What the back end holds, as the form shows it. */
export const storedForm = (workspace: RepPhoneWorkspace, status?: AvailabilityForm['status']): AvailabilityForm => ({
  status: status ?? (workspace.availability?.status ? '' : 'offline'),
  department_key: answeredDepartment(workspace) || workspace.departments?.[0]?.department_key || '',
  manual_pause_reason: workspace.availability?.manual_pause_reason ?? '',
})
