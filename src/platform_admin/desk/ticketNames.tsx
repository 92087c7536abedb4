import { useQuery } from '@tanstack/react-query'
import { managesStaff } from '../common/platformAdminUser'
import { useAdminUser } from '../common/useAdminUser'
import { teamUsersQuery } from '../team/teamApi'
import { tenantApi } from '../tenant_detail/tenantApi'

/** A ticket's business, with the id by which the desk is filtered. */
export function BusinessName({ id }: { id: number }) {
  const { data } = useQuery({
    queryKey: ['platform-admin', 'business', id],
    queryFn: tenantApi(String(id)).loadTenant,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  })
  return data?.name ? `${data.name} (ID ${id})` : `ID ${id}`
}

/** Names who works a ticket. Support agents cannot read the team. */
export function useAgentName() {
  const { user } = useAdminUser()
  const { data = [] } = useQuery({ ...teamUsersQuery, enabled: managesStaff(user) })
  return (id: number) => [...data, user].find((member) => member?.id === id)?.email ?? 'A colleague'
}

export const AgentName = ({ id }: { id: number }) => useAgentName()(id)
