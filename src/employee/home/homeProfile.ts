// The name and the picture on the employee's home page, from whichever of four records has them.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { safeMediaUrl } from '@/core/safety/links'
import { staffFileUrl } from '@/manager/shared/absoluteMediaUrl'
import type { Employee } from '@/manager/shared/employee'
import { workspaceUserQuery } from '../shared/useWorkspaceAccess'

type PersonRecord = Partial<Pick<Employee, 'id' | 'first_name' | 'last_name' | 'full_name' | 'name'>> & {
  profile_image_url?: string | null
  avatar?: string | null
  /**
   * The reply of /recruiter/profile may hold the person under this key or be the person itself;
   * the query below accepts both.
   */
  recruiter?: PersonRecord | null
}

/**
 * Texts are trimmed before the test, so one made of spaces counts as missing and the next is
 * tried.
 */
const firstFilled = (texts: (string | null | undefined)[]) => texts.map((text) => text?.trim()).find(Boolean) ?? ''

/** The records come most trusted first; what none has is empty. */
function homeProfileOf(records: readonly PersonRecord[]) {
  // The three spellings of one record stay together, so the plain name of a more trusted record
  // wins over the first and last name of a lesser one.
  const names = records.flatMap(({ first_name, last_name, full_name, name }) => [
    [first_name, last_name].filter(Boolean).join(' '),
    full_name,
    name,
  ])
  // Here the field comes before the record: a profile_image_url in the last record wins over an
  // avatar in the first. A data: picture carries its own bytes, so it skips the step that makes a
  // file URL.
  const picture = firstFilled([...records.map((one) => one.profile_image_url), ...records.map((one) => one.avatar)])
  return {
    name: firstFilled(names),
    pictureUrl: safeMediaUrl(picture.startsWith('data:') ? picture : staffFileUrl(picture)),
  }
}

/**
 * A failed or empty request becomes an empty record. Without this, one rejection would fail the
 * whole Promise.all and lose the names that the other records have.
 */
const orEmpty = async (record: Promise<PersonRecord | null>): Promise<PersonRecord> =>
  (await record.catch(() => null)) ?? {}

const getRecord = (path: string) => orEmpty(bodyOf(apiClient.get<PersonRecord | null>(path)))

export const homeProfileQuery = queryOptions({
  queryKey: ['employee-home-profile'],
  async queryFn({ client }) {
    const [me, profile, staffProfile] = await Promise.all([
      orEmpty(client.ensureQueryData(workspaceUserQuery())),
      getRecord('/profile'),
      getRecord('/recruiter/profile'),
    ])
    // This request needs the id from the user record, so it cannot join the three above that run
    // side by side.
    const employee = me.id ? await getRecord(`/api/recruiters/${pathSegment(me.id)}`) : {}
    return homeProfileOf([employee, staffProfile.recruiter ?? staffProfile, profile, me])
  },
})
