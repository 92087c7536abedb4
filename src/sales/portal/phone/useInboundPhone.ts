import useEventCallback from '@mui/utils/useEventCallback'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useLayoutEffect, useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { banner, showBanner } from '../../common/banner'
import { InboundPhone } from '../../softphone/InboundPhone'
import { usePhone } from '../../softphone/usePhone'
import { deviceStatusQuery } from '../../softphone/voiceApi'
import { repToken } from '../salesRepApi'
import type { AvailabilityForm } from './availabilityForm'
import { answeredDepartment, chosenStatus, storedForm } from './availabilityForm'
import type { AvailabilityUpdate } from './phoneApi'
import { phoneWorkspaceQuery, updatePhoneAvailability } from './phoneApi'

const RINGS_HERE_ONLY = 'Calls ring only while "Inbound Phone" is open. Keep it in a tab of its own.'

const REFRESH = { refetchInterval: 15_000, refetchIntervalInBackground: true }

/** The rep's inbound phone, with what the back end knows of it. */
export function useInboundPhone() {
  const queryClient = useQueryClient()
  const query = useQuery({ ...phoneWorkspaceQuery, ...REFRESH })
  const device = useQuery({ ...deviceStatusQuery, ...REFRESH })
  const workspace = query.data ?? {}
  const { availability } = workspace
  const hasMappings = Boolean(workspace.departments?.length)
  const [token] = useState(repToken.get)

  // Laid over what is stored, so that a refresh never replaces what the rep has changed and not saved.
  const [edits, setEdits] = useState<Partial<AvailabilityForm>>({})
  const status = useLastLoaded(chosenStatus(availability) ?? workspace.saved_status).data
  const form = { ...storedForm(workspace, status), ...edits }

  const refresh = () => {
    for (const { queryKey } of [phoneWorkspaceQuery, deviceStatusQuery])
      void queryClient.invalidateQueries({ queryKey })
  }

  /** The back end may know a rep by department: callers of the former one would go on ringing at this phone. */
  async function leaveDepartment(next?: string | null) {
    const known = queryClient.getQueryData(phoneWorkspaceQuery.queryKey) ?? workspace
    const department_key = answeredDepartment(known)
    if (!department_key || !next || next === department_key || known.availability?.status === 'offline') return
    await updatePhoneAvailability({ status: 'offline', department_key, device_registered: false }, token)
  }

  // One after the other: an old device's "not registered" must not overtake the new one's "registered".
  const scope = { id: 'phone-availability' }
  async function send(update: AvailabilityUpdate) {
    await leaveDepartment(update.department_key)
    const saved = await updatePhoneAvailability(update, token)
    await queryClient.cancelQueries({ queryKey: phoneWorkspaceQuery.queryKey })
    const saved_status = chosenStatus(update)
    queryClient.setQueryData(
      phoneWorkspaceQuery.queryKey,
      (known) => known && { ...known, availability: saved, saved_status },
    )
  }
  const save = useAction({
    scope,
    mutationFn: send,
    isRepeatable: true,
    successText: 'Inbound availability updated.',
    failureText: 'Failed to update inbound availability.',
    notice: banner,
  })
  const sync = useMutation({
    scope,
    mutationFn(device_registered: boolean) {
      // As it is by its turn: a status that was being saved must not be set back.
      const known = queryClient.getQueryData(phoneWorkspaceQuery.queryKey) ?? workspace
      return send({
        status: known.availability?.status || 'offline',
        department_key: answeredDepartment(known) || form.department_key,
        manual_pause_reason: known.availability?.manual_pause_reason,
        device_registered,
      })
    },
    onError: (error) => showBanner('error', errorMessage(error, 'Failed to sync inbound device registration.')),
  })
  const [phone, state] = usePhone(() => new InboundPhone({ onRegistration: sync.mutate, onCallChanged: refresh }))

  /** Whoever goes to the next page would take themselves for available still; whoever logs out would not. */
  const explainSilence = useEventCallback(() => {
    const isExpectingCalls = phone.state.device === 'registered' && availability?.status === 'available'
    if (isExpectingCalls && repToken.get()) showBanner('warning', RINGS_HERE_ONLY)
  })
  // A layout effect ends before the phone is torn down.
  useLayoutEffect(() => explainSilence, [explainSilence])

  const isLoaded = Boolean(query.data)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone hears of every load, also of one that changed nothing
  useEffect(() => {
    if (!isLoaded) return
    const isReachable = !hasMappings || Boolean(answeredDepartment(workspace))
    phone.followSetup(device.data, hasMappings, availability?.device_registered && isReachable)
    // The phone went off with the connection, and nobody heard it: callers would ring at it for the rest of the day.
    if (sync.isError && !sync.variables) sync.mutate(false)
  }, [phone, isLoaded, device.data, device.dataUpdatedAt, hasMappings])

  function saveAvailability() {
    const update = {
      ...form,
      status: form.status || availability?.status || 'offline',
      manual_pause_reason: form.status === 'paused' ? form.manual_pause_reason : '',
      // A report of the device that is still on its way is newer than the workspace.
      device_registered: sync.isPending || sync.isError ? sync.variables : Boolean(availability?.device_registered),
    }
    save.run(update, { onSuccess: () => setEdits((latest) => (latest === edits ? {} : latest)) })
  }

  return {
    query,
    workspace,
    hasMappings,
    canInitialize: Boolean(device.data?.can_initialize_device),
    refresh,
    phone,
    state,
    form,
    changeForm: (changes: Partial<AvailabilityForm>) => setEdits({ ...edits, ...changes }),
    saveAvailability,
    isSaving: save.isPending,
  }
}

export type InboundDesk = ReturnType<typeof useInboundPhone>
