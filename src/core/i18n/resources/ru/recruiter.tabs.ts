import type { Translation } from '../../section'
import type { workspaceTabTexts } from '../en/recruiter.tabs'

export default {
  calendar: 'Календарь',
  myTime: 'Моё время',
  invitations: 'Приглашения',
  candidateSearch: 'Поиск кандидатов',
  jobPostings: 'Вакансии',
} satisfies Translation<typeof workspaceTabTexts>
