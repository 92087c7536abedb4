interface TemporaryPassword {
  email: string
  currentPassword: string
}

// Handed from the sign-in page to the page that replaces it: never in the address or the browser's history.
let handedOver: TemporaryPassword | undefined

export const handOverTemporaryPassword = (record: TemporaryPassword) => {
  handedOver = record
}
export const temporaryPassword = () => handedOver?.currentPassword ?? ''
export const forgetTemporaryPassword = () => {
  handedOver = undefined
}
