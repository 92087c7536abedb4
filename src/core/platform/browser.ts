/** Leaving the application, in one place so that tests can watch it. */
export const browser = {
  /** Loads another page, outside or inside the application. */
  open(address: string) {
    window.location.assign(address)
  },
  reload() {
    window.location.reload()
  },
}
