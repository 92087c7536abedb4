import useEventCallback from '@mui/utils/useEventCallback'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { banner, showBanner } from '../../common/banner'
import { leadData, leadPages } from '../crmQueries'
import type { ActionReport, BulkActionType, LeadActionType } from './leadActions'
import { actionInputProblem, BULK_ACTIONS, EMPTY_ACTION_STATE, LEAD_ACTIONS } from './leadActions'

export type LeadDrawerTab = 'overview' | 'assignment' | 'queue' | 'activity' | 'ai_sdr' | 'danger'

export interface OpenLead {
  id: number
  tab?: LeadDrawerTab
  isEditing?: boolean
}

export interface AssignRequest {
  title: string
  leadIds: number[]
  /** False from the drawer, which assigns its own lead and leaves the table's selection alone. */
  isSelection: boolean
}

export interface LeadConfirmRequest {
  title: string
  body: string
  isDangerous: boolean
  send: () => Promise<ActionReport>
}

const FAILED = 'Lead action failed.'
const NO_LEADS: ReadonlySet<number> = new Set()

/** What the CRM page has open and selected, and the steps that change leads after a question. */
export function useLeadActions() {
  const queryClient = useQueryClient()
  const [selected, setSelected] = useState(NO_LEADS)
  const [opened, setOpened] = useState<OpenLead | null>(null)
  const [question, setQuestion] = useState<LeadConfirmRequest | null>(null)
  const [assigning, setAssigning] = useState<AssignRequest | null>(null)
  // What was typed for an action belongs to one round; the next begins with another lead or after a success.
  const [round, setRound] = useState(0)
  const nextRound = () => setRound((count) => count + 1)

  const runner = useAction({
    mutationFn: (request: LeadConfirmRequest) => request.send(),
    invalidates: [leadData],
    onSuccess({ failed, warning }) {
      if (failed) return showBanner('error', errorMessage(failed.error, FAILED))
      if (warning) return showBanner('warning', warning)
      nextRound()
      showBanner('success', 'Lead updated.')
    },
    failureText: FAILED,
    notice: banner,
  })

  const openLead = useEventCallback((lead: OpenLead | null) => {
    setOpened(lead)
    nextRound()
    void queryClient.invalidateQueries(leadPages)
  })

  function forget(id: number) {
    setOpened((lead) => (lead?.id === id ? null : lead))
    setSelected((ids) => new Set([...ids].filter((other) => other !== id)))
  }

  function ask(type: LeadActionType, id: number, inputs = EMPTY_ACTION_STATE) {
    const problem = actionInputProblem(type, inputs)
    if (problem) return showBanner('error', problem)
    const { title, body, send } = LEAD_ACTIONS[type]
    setQuestion({
      title,
      body,
      isDangerous: type === 'delete',
      async send() {
        await send(id, inputs)
        if (type === 'delete') forget(id)
        return {}
      },
    })
  }

  function askForSelection(type: BulkActionType) {
    const { title, body, send } = BULK_ACTIONS[type]
    setQuestion({
      title,
      body: body(selected.size),
      isDangerous: type === 'delete',
      async send() {
        const report = await send([...selected])
        setSelected(new Set(report.failed?.ids))
        return report
      },
    })
  }

  function assignSelection(leadIds = [...selected]) {
    setSelected(new Set(leadIds))
    setAssigning({ title: leadIds.length > 1 ? 'Bulk assign leads' : 'Assign lead', leadIds, isSelection: true })
  }

  return {
    selected,
    setSelected,
    clearSelection: () => setSelected(NO_LEADS),
    opened,
    openLead,
    round,
    isBusy: runner.isPending,
    question,
    ask,
    askForSelection,
    confirm: () => question && runner.run(question) && setQuestion(null),
    cancel: () => setQuestion(null),
    assigning,
    setAssigning,
    assignSelection,
  }
}

export type LeadActions = ReturnType<typeof useLeadActions>
