/** What the platform's own assistant suggests on every page. */
export const platformChatTopics = [
  'Scheduling & time tracking',
  'Payroll & QuickBooks/Xero',
  'Pricing & plans',
  'Compare Korvanta with QuickBooks',
  'AI Website Assistant',
  'Onboarding checklist & rollout',
  'Attendance summaries',
  'Payroll explanations',
]

/** Further suggestions, by exact path. */
export const chatTopicsByPath: Readonly<Record<string, string[]>> = {
  '/features': ['Show me features for 3–50 employees', 'What problem does Korvanta solve?'],
  '/payroll': ['How does overtime calculation work?', 'Can I export payroll to QuickBooks?'],
  '/pricing': ['Which plan is right for my business?'],
}
