/** For a page that says something else than they did. */
export const hideToasts = async () => {
  const { toast } = await import('react-toastify')
  toast.dismiss()
}
