/** A text file as everybody reads it: the CSV that Excel saves by itself comes in an older alphabet, and would lose every accent. */
export async function inUtf8(file: File): Promise<File> {
  const bytes = await file.arrayBuffer()
  try {
    new TextDecoder('utf-8', { fatal: true }).decode(bytes)
    return file
  } catch {
    return new File([new TextDecoder('windows-1252').decode(bytes)], file.name, { type: file.type })
  }
}
