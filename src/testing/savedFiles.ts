interface SavedFile {
  name: string
  blob: Blob
}

const blobs = new Map<string, Blob>()
let saved: SavedFile[] = []
let addresses = 0

/** What the page has handed to the browser's downloads in this test, oldest first. */
export const savedFiles = (): SavedFile[] => [...saved]

export function forgetSavedFiles() {
  saved = []
  blobs.clear()
}

/** Gives the test page addresses for blobs, and a downloads folder. */
export function installDownloads() {
  URL.createObjectURL = (blob) => {
    const address = `blob:${window.location.origin}/${++addresses}`
    blobs.set(address, blob as Blob)
    return address
  }
  URL.revokeObjectURL = (address) => void blobs.delete(address)
  HTMLAnchorElement.prototype.click = function (this: HTMLAnchorElement) {
    const blob = this.hasAttribute('download') && blobs.get(this.href)
    if (blob) saved.push({ name: this.download, blob })
    else HTMLElement.prototype.click.call(this)
  }
}
