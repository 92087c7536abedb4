/*
 * Provides the Russian tab titles for a recruiter's workspace, mixing personal tabs such as
 * working time and payslips with hiring tabs such as candidate search and job postings.
 */
import type { Translation } from '../../section'
import type { workspaceTabTexts } from '../en/recruiter.tabs'

export default {
  calendar: 'Календарь',
  myTime: 'Моё время',
  availability: 'Часы для записи',
  training: 'Обучение',
  communications: 'Объявления и файлы',
  fieldPhotos: 'Фото с выездов',
  payslips: 'Мои расчётные листки',
  meetings: 'Встречи',
  googleCalendar: 'Google Календарь',
  bookingLink: 'Ссылка для записи',
  invitations: 'Приглашения',
  candidateSearch: 'Поиск кандидатов',
  jobPostings: 'Вакансии',
} satisfies Translation<typeof workspaceTabTexts>
