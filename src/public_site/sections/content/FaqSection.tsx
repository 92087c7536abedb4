/*
 * Lists stored questions under a header, each as a Question that opens by itself. parseRecords
 * turns the untyped items into records, and no open state is kept here, so opening one question
 * leaves the others as they are.
 */
import Stack from '@mui/material/Stack'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { SectionHeader } from '../parts/SectionHeader'
import { Question } from './Question'

interface Props {
  title?: unknown
  titleAlign?: unknown
  items?: unknown
  maxWidth?: unknown
}

export const FaqSection = ({ title, titleAlign, items, maxWidth }: Props) => (
  <SectionContainer maxWidth={maxWidth}>
    <SectionHeader title={title} align={textAlign(titleAlign, 'center')} />
    <Stack spacing={1.5}>
      {parseRecords(items).map(({ question, answer }, index) => (
        <Question key={index} question={question} answer={answer} />
      ))}
    </Stack>
  </SectionContainer>
)
