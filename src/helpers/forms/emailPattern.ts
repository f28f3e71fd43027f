export const emailPattern = /^[^\s@]+@([^\s@.,]+\.)+[^\s@.,]{2,}$/
