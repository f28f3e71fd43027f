export const downloadFile = async (file: File) => {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = file.name
  document.body.append(link)
  link.click()
  // The browser takes the address over in this turn.
  setTimeout(() => {
    link.remove()
    URL.revokeObjectURL(link.href)
  })
}
