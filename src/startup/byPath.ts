/** Keys the files by their paths below the modules' folder, such as "./Faq/config". */
export const byPath = <File>(files: Record<string, File>) =>
  new Map(
    Object.entries(files).map(([path, file]) => [
      path.replace('../modules', '.').replace(/\.tsx?$/, ''),
      file,
    ]),
  )
