/*
 * Shows an upload card for each questionnaire of the intake, or nothing if there are none. A card
 * gets its stored file and the state of its upload from two separate lookups, and a chosen file
 * goes straight to `documents.upload` without waiting for the submit.
 */
import Box from '@mui/material/Box'
import { Heading } from '@/core/ui/layout/Heading'
import { fileOfQuestionnaire, questionnaireFieldKey } from '../forms/formSubmission'
import { QuestionnaireUploadCard } from '../forms/QuestionnaireUploadCard'
import { uploadLimitsOf } from '../forms/uploadLimits'
import { column, SoftText } from '../portal/pageParts'
import type { Intake } from './useIntake'

export function IntakeQuestionnaires({ intake }: { intake: Intake }) {
  const { questionnaires, documents, record, isReadOnly, isSubmitting } = intake
  if (questionnaires.length === 0) return null
  const { allowedMime, maxFileMb } = uploadLimitsOf(record.storage)
  // `toSorted` works on a copy, so rendering does not reorder the intake's own list. A missing
  // `sort_order` counts as 0, and equal ones keep their given order.
  return (
    <Box sx={column(1.5)}>
      <div>
        <Heading>Step 2 — Upload questionnaire documents</Heading>
        <SoftText>{`Allowed types: ${allowedMime.join(', ')} — Max ${maxFileMb} MB per file`}</SoftText>
      </div>
      {questionnaires
        .toSorted((a, b) => (a.sort_order ?? 0) - (b.sort_order ?? 0))
        .map((questionnaire) => (
          <QuestionnaireUploadCard
            key={questionnaire.template_id}
            questionnaire={questionnaire}
            file={fileOfQuestionnaire(documents.files, questionnaire)}
            upload={documents.uploads.states[questionnaireFieldKey(questionnaire.template_id)]}
            allowedTypes={allowedMime}
            isReadOnly={isReadOnly || isSubmitting}
            onChoose={(file) => documents.upload(questionnaire, file)}
            onDownload={documents.download}
          />
        ))}
    </Box>
  )
}
