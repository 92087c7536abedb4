/** How many earlier resumes of a candidate the company keeps; 0 turns versioning off. */
export interface ResumePolicy {
  retention_limit: number
}

export const RETENTION_LIMITS = [0, 1, 2, 3, 5, 10]
export const DEFAULT_RETENTION = 3
