import type { StatusColor } from '@/core/ui/StatusChip'

type Text = string | null

export interface JobApplication {
  application_id: number
  name?: Text
  email?: Text
  phone?: Text
  source?: Text
  utm_source?: Text
  utm_medium?: Text
  utm_campaign?: Text
  stage?: Text
  candidate_status?: Text
  interview_stage?: Text
  stage_changed_at?: Text
  applied_at?: Text
  intake_token?: Text
  resume_url?: Text
  template_id?: number | null
  profession_key?: Text
}

export type StageUpdate = Pick<JobApplication, 'stage' | 'candidate_status' | 'interview_stage' | 'stage_changed_at'>

export interface AiRanking extends Pick<JobApplication, 'application_id' | 'name' | 'email' | 'stage'> {
  score?: number | null
  recommendation?: Text
  summary?: Text
  strengths?: string[]
  gaps?: string[]
  ranked_at?: Text
}

export interface AiRankings {
  results: AiRanking[]
  /** One entry for each applicant who could not be ranked. */
  errors: unknown[]
}

export const stageOf = ({ candidate_status, stage }: JobApplication) => candidate_status || stage || 'Applied'

export const withStage = (application: JobApplication, answer: StageUpdate): JobApplication => ({
  ...application,
  stage: answer.stage,
  candidate_status: answer.candidate_status || answer.stage,
  interview_stage: answer.interview_stage ?? application.interview_stage,
  stage_changed_at: answer.stage_changed_at ?? application.stage_changed_at,
})

export function aiScoreColor(score: unknown): StatusColor {
  const number = Number.parseFloat(String(score))
  if (Number.isNaN(number)) return 'default'
  if (number >= 85) return 'success'
  return number >= 70 ? 'warning' : 'error'
}

export function recommendationColor(recommendation?: Text): StatusColor {
  const verdict = recommendation?.trim().toLowerCase() ?? ''
  if (verdict === 'no' || /strong[\s_-]+no(?![a-z])/.test(verdict)) return 'error'
  if (verdict === 'yes' || verdict.includes('strong')) return 'success'
  return verdict === 'maybe' ? 'warning' : 'default'
}
