/*
 * Draws the screen on which an invitation is put together and sent. InvitationComposer waits for
 * the setup and then mounts InvitationForm, which creates one composer and hands that same object
 * to the sections and the buttons, so they read and change one shared state. The profession held
 * there picks which groups of inputs appear and whether questionnaires can be attached. The state
 * of the sending comes back through the same object: while it is pending a backdrop covers the
 * page, and when its outcome is unknown an alert appears and the send button stays disabled.
 */
import Send from '@mui/icons-material/Send'
import Alert from '@mui/material/Alert'
import Backdrop from '@mui/material/Backdrop'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { CopyButton } from '@/core/ui/CopyButton'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { professionChoices } from '../form_templates/companyProfession'
import { RevealedAlert } from '../portal/RevealedAlert'
import { AttachQuestionnaires } from './AttachQuestionnaires'
import { CandidateExperience } from './CandidateExperience'
import { EmailEditor } from './EmailEditor'
import { InvitationGuide } from './InvitationGuide'
import { InvitationInputs } from './InvitationInputs'
import { invitationExtraFields, invitationSenderFields, QUESTIONNAIRE_PROFESSION } from './invitationFields'
import { INVITATION_UNKNOWN } from './sendInvitation'
import { type Composer, type ComposerSetup, useComposerSetup, useInvitationComposer } from './useInvitationComposer'

interface Props {
  /**
   * Goes straight into useInvitationComposer; nothing in the markup here calls it directly.
   */
  onOpenCreateTemplate: (professionKey: string) => void
}

const SENDER_HELP = 'These details are used to personalize the invitation and booking link.'
/**
 * The keys are names of invitation fields and the texts are their labels, the shape that
 * InvitationInputs expects. These two are shown whatever the profession is.
 */
const candidateInputs = { candidateName: 'Client / Candidate Name', candidateEmail: 'Candidate Email' }

/**
 * The form is a component of its own because hooks may not follow an early return:
 * useInvitationComposer first runs when InvitationForm mounts, and by then the setup is there.
 * Moving that hook up here would make it face a missing setup.
 */
export function InvitationComposer(props: Props) {
  const setup = useComposerSetup()
  if (!setup)
    return (
      <Row role="status">
        <CircularProgress size={18} aria-hidden />
        <Muted>Loading invitation setup...</Muted>
      </Row>
    )
  return <InvitationForm setup={setup} {...props} />
}

function InvitationForm({ setup, onOpenCreateTemplate }: Props & { setup: ComposerSetup }) {
  const composer = useInvitationComposer(setup, onOpenCreateTemplate)
  const { profession, candidateLink } = composer
  // Looked up again on each render, so another profession swaps the inputs at once. Either lookup
  // may find nothing: without a sender group the contact section stays but has no inputs, and
  // without an extra group that whole section is left out.
  const sender = invitationSenderFields[profession]
  const extra = invitationExtraFields[profession]
  return (
    <Stack useFlexGap spacing={3}>
      <RevealedAlert notice={composer.notice} />
      {candidateLink && (
        <Alert severity="info" sx={{ mt: -1.5, overflowWrap: 'anywhere', alignItems: 'center' }}>
          <Row>
            <span>{`Candidate link: ${candidateLink}`}</span>
            <CopyButton label="Copy Link" text={candidateLink} />
          </Row>
        </Alert>
      )}
      <Section title="Invite setup" actions={<InvitationGuide />}>
        <AutoGrid min={260} keepEmpty>
          <SelectField
            label="Profession / Use Case"
            options={professionChoices([profession])}
            value={profession}
            onChange={composer.chooseProfession}
          />
        </AutoGrid>
      </Section>
      <Section
        title={
          <>
            Contact info <HelpTip about="your details">{SENDER_HELP}</HelpTip>
          </>
        }
        description={sender?.heading}
      >
        {sender && <InvitationInputs composer={composer} inputs={sender.inputs} />}
      </Section>
      {!composer.isDirect && <CandidateExperience composer={composer} />}
      <EmailEditor composer={composer} />
      {extra && (
        <Section title={extra.heading}>
          <InvitationInputs composer={composer} inputs={extra.inputs} />
        </Section>
      )}
      <Section title="Contact info">
        <InvitationInputs composer={composer} inputs={candidateInputs} />
      </Section>
      {profession === QUESTIONNAIRE_PROFESSION && (
        <AttachQuestionnaires attached={composer.questionnaires} onChange={composer.setQuestionnaires} />
      )}
      <Divider />
      {composer.sending.isUnknown && <NoAnswerAlert action={composer.sending}>{INVITATION_UNKNOWN}</NoAnswerAlert>}
      <ComposerButtons composer={composer} />
      <Backdrop
        open={composer.sending.isPending}
        unmountOnExit
        // A question before the sending stands above it.
        sx={{ zIndex: 'modal', color: 'common.white' }}
      >
        <CircularProgress color="inherit" />
      </Backdrop>
    </Stack>
  )
}

/**
 * Save Defaults is open at any time, while the two email buttons depend on the forms on offer.
 * Sending waits until the forms have loaded. It is also blocked after an attempt with an unknown
 * outcome, because another click could send the same invitation twice.
 */
function ComposerButtons({ composer }: { composer: Composer }) {
  const { eligible, isLoading } = composer.forms
  // Depends on how many forms are eligible, not on which one is chosen: a single one disables
  // saving and previewing the email, and none enables both.
  const areFormsOnOffer = eligible.length > 0
  return (
    <Row>
      <Button variant="outlined" onClick={composer.saveDefaults}>
        Save Defaults
      </Button>
      <Button variant="outlined" disabled={areFormsOnOffer} onClick={composer.saveEmail}>
        Save Email Template
      </Button>
      <Button variant="outlined" disabled={areFormsOnOffer} onClick={composer.openPreview}>
        Preview Email
      </Button>
      <Button
        variant="contained"
        startIcon={<Send />}
        disabled={isLoading || composer.sending.isUnknown}
        loading={composer.sending.isPending}
        loadingPosition="start"
        onClick={composer.send}
        sx={{ marginInlineStart: 'auto' }}
      >
        Send Invitation
      </Button>
    </Row>
  )
}
