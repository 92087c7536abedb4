/*
 * Lists what an employee still has ahead as a warning, with one linked line for each kind of work
 * that is not at zero, or says that there is nothing. The counts come in as a query that the
 * caller holds. `ComingWork` supplies the Suspense boundary, and `WorkAhead` passes the query to
 * `Loaded` and builds the lines from the counts it gets back.
 */
import Alert from '@mui/material/Alert'
import DialogContentText from '@mui/material/DialogContentText'
import MuiLink from '@mui/material/Link'
import { Suspense } from 'react'
import { Link } from 'react-router'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { comingWorkTexts } from '@/core/i18n/resources/en/manager.comingWork'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { type Load, Loaded } from '@/core/ui/Loaded'
import type { ComingWorkCounts } from './comingWorkQuery'
import { hubPanelPath, managerViewPath } from './managerViews'

/**
 * The order here is the order of the lines in the warning. Each entry is also a key of the counts,
 * of `paths` and of the `one` and `many` texts, so a new kind needs an entry in all of them.
 */
const KINDS = ['visits', 'interviews', 'shifts', 'approvedLeave', 'leaveRequests'] as const

interface Props {
  id: number
  work: Load<ComingWorkCounts>
}

/** It stays with the employee, so whoever archives or deletes them has to find it somebody else first. */
export const ComingWork = (props: Props) => (
  // Its texts may load after the question has opened.
  <Suspense>
    <WorkAhead {...props} />
  </Suspense>
)

function WorkAhead({ id, work }: Props) {
  const texts = useTexts(comingWorkTexts)
  const { locale } = useReadyTexts(kitTexts)
  // Both leave links start from this address. It already carries a `?`, so the status is joined
  // with `&`: for id 7, `/manager/leaves?employee_id=7&status=approved`.
  const leavesPath = `${managerViewPath('leaves')}?employee_id=${id}`
  const paths = {
    visits: `${hubPanelPath('managerBookings')}&employee=${id}`,
    interviews: '/manager/candidates-management',
    shifts: `${managerViewPath('team')}?recruiter=${id}`,
    approvedLeave: `${leavesPath}&status=approved`,
    leaveRequests: leavesPath,
  }
  return (
    <Loaded query={work} what={texts.what} rows={2}>
      {(counts) => {
        const open = KINDS.filter((kind) => counts[kind] > 0)
        if (!open.length) return <DialogContentText>{texts.none}</DialogContentText>
        return (
          <Alert severity="warning">
            {texts.ahead}
            {open.map((kind) => {
              const count = counts[kind]
              // The raw count picks the wording and the formatted one is filled in: 1 takes `one`,
              // 2 or 1200 takes `many`. Zero never gets here, because the filter above drops it.
              const line = fill((count === 1 ? texts.one : texts.many)[kind], { count: count.toLocaleString(locale) })
              return (
                <div key={kind}>
                  <TaggedText text={line} tags={{ open: <MuiLink component={Link} to={paths[kind]} /> }} />
                </div>
              )
            })}
          </Alert>
        )
      }}
    </Loaded>
  )
}
