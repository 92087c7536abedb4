import useEventCallback from '@mui/utils/useEventCallback'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { ask as confirm } from '@/core/ui/ask'
import { banner, showBanner } from '../../common/banner'
import { leadData, leadPages, useCrmReps } from '../crmQueries'
import type { SalesLead } from '../records/salesLead'
import { askAboutReps, type ShownLeads } from './changedLeads'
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

interface LeadStep {
  /** What it does, and to which leads. */
  id: string
  /** The leads that it takes out of their reps' hands. */
  taken: number[]
  send: () => Promise<ActionReport>
}

const FAILED = 'Lead action failed.'
const NO_LEADS: ReadonlySet<number> = new Set()

/** What the CRM page has open and selected, and the steps that change leads after a question. */
export function useLeadActions() {
  const queryClient = useQueryClient()
  const [selected, setSelected] = useState(NO_LEADS)
  const [opened, setOpened] = useState<OpenLead | null>(null)
  const [assigning, setAssigning] = useState<AssignRequest | null>(null)
  // What was typed for an action belongs to one round; the next begins with another lead or after a success.
  const [round, setRound] = useState(0)
  const { names } = useCrmReps()
  const [shownLeads] = useState<ShownLeads>(() => new Map())
  const nextRound = () => setRound((count) => count + 1)

  const runner = useAction({
    mutationFn: (step: LeadStep) => step.send(),
    questionBefore: ({ taken }) => askAboutReps(taken, shownLeads, names),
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

  async function ask(type: LeadActionType, id: number, inputs = EMPTY_ACTION_STATE) {
    // Its success would otherwise be taken for this one's.
    if (runner.isPending)
      return showBanner('warning', 'The last change is still being saved. Please try again in a moment.')
    const problem = actionInputProblem(type, inputs)
    if (problem) return showBanner('error', problem)
    const { title, body, send } = LEAD_ACTIONS[type]
    if (!(await confirm({ title, text: body, confirmLabel: 'Confirm', isDangerous: type === 'delete' }))) return
    runner.run({
      id: `${type} ${id}`,
      // Its own question says what it does to the rep.
      taken: type === 'unlock' ? [] : [id],
      async send() {
        await send(id, inputs)
        if (type === 'delete') forget(id)
        return {}
      },
    })
  }

  async function askForSelection(type: BulkActionType, hiddenCount: number) {
    const { title, body, send } = BULK_ACTIONS[type]
    const ids = [...selected]
    const hidden = hiddenCount && `${hiddenCount} of them are not in the list that you see.`
    const text = [body(ids.length), hidden].filter(Boolean).join(' ')
    if (!(await confirm({ title, text, confirmLabel: 'Confirm', isDangerous: type === 'delete' }))) return
    runner.run({
      id: `${type} ${ids}`,
      taken: ids,
      async send() {
        const report = await send(ids)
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
    shownLeads,
    /** Tells which leads stand on the screen. */
    showLeads: useEventCallback((leads: readonly SalesLead[]) => {
      for (const lead of leads) shownLeads.set(lead.id, lead)
    }),
    selected,
    setSelected,
    clearSelection: () => setSelected(NO_LEADS),
    opened,
    openLead,
    round,
    isBusy: runner.isPending,
    ask,
    askForSelection,
    assigning,
    setAssigning,
    assignSelection,
  }
}

export type LeadActions = ReturnType<typeof useLeadActions>
