import { Blob as NodeBlob, File as NodeFile } from 'node:buffer'
import { original } from './original'

const PageBlob = original(globalThis, 'Blob')
const PageFormData = original(globalThis, 'FormData')
const PageFileReader = original(globalThis, 'FileReader')

/** The page's reader takes only the page's own kind of blob. */
class NodeFileReader extends PageFileReader {
  override readAsText(blob: Blob, encoding?: string) {
    void pageBlobOf(blob).then((copy) => super.readAsText(copy, encoding))
  }
  override readAsDataURL(blob: Blob) {
    void pageBlobOf(blob).then((copy) => super.readAsDataURL(copy))
  }
  override readAsArrayBuffer(blob: Blob) {
    void pageBlobOf(blob).then((copy) => super.readAsArrayBuffer(copy))
  }
}

const pageBlobOf = async (blob: Blob) => new PageBlob([new Uint8Array(await blob.arrayBuffer())], { type: blob.type })

/**
 * Gives the page Node's files and forms. `Request` and `Response` are Node's, and lose the name and the content of
 * a file of jsdom's on the way to the sandbox and back.
 */
export async function installFiles() {
  Object.assign(globalThis, { Blob: NodeBlob, File: NodeFile, FileReader: NodeFileReader })
  const NodeFormData = (await new Response(new URLSearchParams()).formData()).constructor as typeof FormData
  globalThis.FormData = new Proxy(NodeFormData, {
    construct(_, [form]: [HTMLFormElement?]) {
      const data = new NodeFormData()
      for (const [name, value] of form ? new PageFormData(form) : []) data.append(name, value)
      return data
    },
  })
}
