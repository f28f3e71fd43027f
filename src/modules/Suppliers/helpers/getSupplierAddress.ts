/*
 * Writes an address on one line; trimming and filtering keep empty parts from leaving stray spaces
 * or commas.
 */
import type { SupplierItem } from '../types/SupplierMap'

export const getSupplierAddress = ({
  addressLine1,
  addressLine2,
  postalCode,
  city,
}: SupplierItem) =>
  [`${addressLine1} ${addressLine2}`, `${postalCode} ${city}`]
    .map(line => line.trim())
    .filter(Boolean)
    .join(', ')
