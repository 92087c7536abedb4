/**
 * Builds repeatable made-up people from a number alone. The list lengths, 40 and 41, share no
 * factor, so a pair of names returns only after 1640 people.
 */
const FIRST =
  'Aiden Alma Anika Bruno Carmen Chloe Dario Elif Emil Farah Felix Gwen Hassan Ida Imani Jonas Kaito Lara Leon Lucia Malik Mira Nadia Nils Omar Paloma Quinn Ravi Rosa Selin Talia Tomas Uma Victor Wanda Xavier Yara Yusuf Zoe Zoran'.split(
    ' ',
  )
const LAST =
  'Abara Alvarez Bauer Brandt Campbell Costa Dahl Demir Ellis Fischer Fraser Gagnon Gupta Hale Ito Jensen Kaur Khan Larsen Lopez Martin Moreau Nakamura Nguyen Olsen Park Petrov Quist Reyes Rossi Sato Silva Singh Torres Ueda Varga Walsh Wong Young Zhang Zielinski'.split(
    ' ',
  )

/** The n-th made-up person; their addresses never repeat. */
export function madeUpPerson(n: number, domain: string) {
  const first_name = FIRST[n % FIRST.length] as string
  // The step of 7 spreads surnames out, and must share no factor with the list's length: n = 1
  // gives Alma Demir.
  const last_name = LAST[(n * 7) % LAST.length] as string
  // Empty up to n = 1639, then 1 from 1640 on, when the pairs start over.
  const round = Math.floor(n / (FIRST.length * LAST.length)) || ''
  const email = `${first_name}.${last_name}${round}@${domain}`.toLowerCase()
  return {
    first_name,
    last_name,
    full_name: `${first_name} ${last_name}`,
    email,
    phone: `+1 416 555 01${String(n % 100).padStart(2, '0')}`,
  }
}
