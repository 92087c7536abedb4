type Question = () => Promise<boolean>

const questions = new Set<Question>()

/** Has the user asked before a sign-out drops what the page holds unsaved. Gives a function that ends this. */
export function askBeforeSignOut(question: Question) {
  questions.add(question)
  return () => void questions.delete(question)
}

/** Whether the user may be signed out. */
export async function mayLeavePage(): Promise<boolean> {
  for (const question of questions) if (!(await question())) return false
  return true
}
