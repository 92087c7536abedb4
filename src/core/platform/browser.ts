/** Leaving the application, in one place so that tests can watch it. */
export const browser = {
  /** Loads another page, outside or inside the application. */
  open(address: string) {
    window.location.assign(address)
  },
  /** The same, for a page that only leads on: going back must not land on it again. */
  replace(address: string) {
    window.location.replace(address)
  },
  reload() {
    window.location.reload()
  },
}
