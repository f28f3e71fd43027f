/** Names a file by its path below the modules' folder, such as "./Faq/config". */
export const toPartPath = (file: string) => file.replace('../modules', '.').replace(/\.tsx?$/, '')
