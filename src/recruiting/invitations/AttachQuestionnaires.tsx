/*
 * Lets an employee choose which questionnaires go with an invitation, whether each is required,
 * and in what order they come. The available ones are loaded here, but the attached list belongs
 * to the parent. Each row finds its own entry in that list by id and answers a change by passing a
 * new array to `onChange`. The parent's new list then comes back as `attached` and decides the
 * order of the rows.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Link, useLocation } from 'react-router'
import { EmptyState } from '@/core/ui/EmptyState'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { pagePrefix } from '@/employee/shared/workspaceTabs'
import { MoveButtons } from '../form_templates/MoveButtons'
import { withMoved } from '../form_templates/withMoved'
import { type Questionnaire, questionnairesApi } from '../forms/questionnairesApi'
import type { AttachedQuestionnaire } from './invitation'
import { QUESTIONNAIRE_PROFESSION } from './invitationFields'

interface Props {
  /**
   * The order of this array is itself data: it is what the move buttons change.
   */
  attached: AttachedQuestionnaire[]
  onChange: (attached: AttachedQuestionnaire[]) => void
}

/**
 * Gives the position in the attached list, or -1 for a questionnaire that is not attached. Both
 * the sorting and the rows rely on that -1.
 */
const placeOf = ({ id }: Questionnaire, attached: Props['attached']) =>
  attached.findIndex(({ template_id }) => template_id === id)

/** The attached ones first, in the order in which the candidate gets them. */
const inOrder = (available: Questionnaire[], attached: Props['attached']) => [
  ...attached.flatMap(({ template_id }) => available.filter(({ id }) => id === template_id)),
  ...available.filter((questionnaire) => placeOf(questionnaire, attached) < 0),
]

export function AttachQuestionnaires(props: Props) {
  const { pathname } = useLocation()
  // The profession is in the key as well as in the request, so lists for different values would be
  // cached apart.
  const available = useQuery({
    queryKey: ['available-questionnaires', QUESTIONNAIRE_PROFESSION],
    queryFn: () => questionnairesApi.available({ form_kind: QUESTIONNAIRE_PROFESSION }),
  })
  return (
    <Section
      title="Attach Questionnaires"
      description="Choose which published questionnaires candidates must complete after accepting this invite."
      actions={
        <Button size="small" component={Link} to={`${pagePrefix(pathname)}/invitations?section=forms`}>
          Open Builder
        </Button>
      }
    >
      <Loaded query={available} what="questionnaires" rows={2}>
        {(questionnaires) =>
          questionnaires.length === 0 ? (
            <EmptyState>No published questionnaires found. Create one in the builder to attach it here.</EmptyState>
          ) : (
            inOrder(questionnaires, props.attached).map((one) => (
              <QuestionnaireRow key={one.id} questionnaire={one} {...props} />
            ))
          )
        }
      </Loaded>
    </Section>
  )
}

function QuestionnaireRow({ questionnaire, attached, onChange }: Props & { questionnaire: Questionnaire }) {
  const { id, description, form_kind, status } = questionnaire
  // `||` also catches an empty name, so template 7 without one is shown as "Template #7". The
  // result labels the group, the checkbox and the move buttons alike.
  const name = questionnaire.name || `Template #${id}`
  const place = placeOf(questionnaire, attached)
  // For a place of -1 this is undefined, so `entry` doubles as the sign that the questionnaire is
  // attached. The controls below depend on it: `attached.with(-1, …)` would overwrite the last
  // entry, and they are drawn only when `entry` exists.
  const entry = attached[place]
  // With templates 4 and 9 attached, toggling 9 leaves 4, and toggling 7 gives 4, 9, 7. Detaching
  // discards the entry with its `required` setting, so attaching again starts at the end of the
  // list and as required. `toSpliced` and the spread both copy, which leaves the parent's array
  // untouched.
  const toggle = () =>
    onChange(entry ? attached.toSpliced(place, 1) : [...attached, { template_id: id, required: true }])
  return (
    <Row
      role="group"
      aria-label={name}
      sx={{ px: 2, py: 1, border: 1, borderRadius: 1, borderColor: entry ? 'primary.text' : 'divider' }}
    >
      <Box sx={{ flex: '1 1 240px' }}>
        <SwitchField checkbox label={name} helperText={description} value={Boolean(entry)} onChange={toggle} />
      </Box>
      {form_kind && <StatusChip label={form_kind} />}
      {status && <StatusChip label={status} color={status === 'published' ? 'success' : 'default'} />}
      {entry && (
        <Row sx={{ gap: 0, marginInlineStart: 1 }}>
          <SwitchField
            label="Required"
            value={entry.required}
            onChange={(required) => onChange(attached.with(place, { ...entry, required }))}
          />
          <MoveButtons
            name={name}
            isFirst={place === 0}
            isLast={place === attached.length - 1}
            onMove={(step) => onChange(withMoved(attached, place, step))}
          />
        </Row>
      )}
    </Row>
  )
}
