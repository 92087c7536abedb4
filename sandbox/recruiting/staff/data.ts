/*
 * Declares the rows that the staff's recruiting screens keep and merges them into the shared
 * store's types, so that typed table calls elsewhere accept the new names. It holds types only and
 * adds nothing at run time.
 */
import type { InterviewStage } from '@/recruiting/bookings/bookingsApi'
import type { AiRanking } from '@/recruiting/job_applications/jobApplication'
import type { JobStatusChange } from '@/recruiting/job_postings/jobOpening'
import type { OfTenant } from '../../core/store'

export interface StoredReminder extends OfTenant {
  candidate_id: number
  title: string
  message: string
  /**
   * Compared with the request's time through Date.parse, so it must be a date string that parses.
   */
  notify_at: string
  recipients: string[]
  status: 'scheduled' | 'sent' | 'cancelled'
  sent_at: string | null
}

export type Assessment = Pick<AiRanking, 'recommendation' | 'summary' | 'strengths' | 'gaps' | 'ranked_at'> & {
  score: number
}

declare module '../data' {
  interface StoredJobOpening {
    /**
     * Optional, because jobs seeded without recorded changes are valid too.
     */
    status_history?: JobStatusChange[]
  }
  interface StoredJobApplication {
    assessment?: Assessment
  }
}

declare module '../../business/companies' {
  interface Company {
    /**
     * Unset until a manager saves a limit; the policy route then answers with the default.
     */
    resume_retention_limit?: number
  }
}

declare module '../../core/store' {
  interface Tables {
    candidate_reminders: StoredReminder
    candidate_feedback: OfTenant & { candidate_id: number; recruiter_id: number; note: string; created_at: string }
    interview_stages: OfTenant & InterviewStage
    recruiter_goals: OfTenant & { recruiter_id: number; goal_name: string; target: number }
    recruiter_log: OfTenant & { recruiter_id: number; action: string; timestamp: string }
  }
}
