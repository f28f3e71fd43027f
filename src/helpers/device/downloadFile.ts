export const downloadFile = async (file: File) => {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = file.name
  document.body.append(link)
  link.click()
  link.remove()
  // Safari reads the file only when the user has agreed to the download.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
