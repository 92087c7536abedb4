/*
 * Lists the interview stages and adds new ones by name through a form below the list. Adding
 * invalidates the query that the list reads, so a new stage arrives by refetching and is not
 * inserted by hand. Both success and failure of an addition are reported in the alert above the
 * list.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { OutcomeAlert, useOutcome } from '../staff/useOutcome'
import { addInterviewStage, type InterviewStage, interviewStagesQuery } from './bookingsApi'

/**
 * An empty list gets a sentence in place of a grid without cards. Stages are keyed by id, so two
 * with the same name can stand side by side.
 */
const StageGrid = ({ stages }: { stages: InterviewStage[] }) =>
  stages.length === 0 ? (
    <EmptyState>No interview stages yet.</EmptyState>
  ) : (
    <AutoGrid min={280} keepEmpty>
      {stages.map(({ id, name, description }) => (
        <SectionCard key={id} title={name} description={description} />
      ))}
    </AutoGrid>
  )

export function InterviewStagesPage() {
  const stages = useQuery(interviewStagesQuery)
  const [name, setName] = useState('')
  const { outcome, reporting } = useOutcome()
  const adding = useAction({
    mutationFn: addInterviewStage,
    invalidates: [interviewStagesQuery],
    ...reporting({
      success: 'Interview stage added successfully',
      failure: 'Failed to add interview stage',
      words: 'fixed',
    }),
  })

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault()
    // A name of nothing but spaces sends no request. The field is emptied only on success, so
    // after a failure the typed name is still there for another try.
    if (name.trim()) adding.run(name, { onSuccess: () => setName('') })
  }

  return (
    <StandalonePage>
      <WorkspacePageHero title="Interview Stages Management" maxWidth={1100}>
        <Stack spacing={2.5}>
          <OutcomeAlert outcome={outcome} />
          <Loaded query={stages} what="interview stages" failureText="Failed to load interview stages" words="fixed">
            {(loaded) => <StageGrid stages={loaded} />}
          </Loaded>
          <Row component="form" onSubmit={submit} sx={{ gap: 1.5 }}>
            <TextField
              label="New Stage Name"
              value={name}
              onChange={({ target }) => setName(target.value)}
              sx={{ flex: '1 1 240px' }}
            />
            <Button type="submit" variant="contained" loading={adding.isPending}>
              Add Stage
            </Button>
          </Row>
        </Stack>
      </WorkspacePageHero>
    </StandalonePage>
  )
}
