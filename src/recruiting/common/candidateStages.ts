/** The stages of a candidate and of an application. Any may follow any other. */
export const candidateStages = [
  'Applied',
  'Interview Scheduled',
  'Interviewed',
  'Approved',
  'Offered',
  'Placed',
  'Rejected',
  'On hold',
] as const

export const stageOptions = candidateStages.map((stage): { value: string; label: string } => ({
  value: stage,
  label: stage,
}))

/** With a job, the profile is about what they have applied for there. */
export const candidateProfilePath = (email: string, jobId?: number) =>
  `/employee/candidates/${encodeURIComponent(email)}${jobId ? `?job=${jobId}` : ''}`
