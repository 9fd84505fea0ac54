import { useState, type ComponentProps } from 'react'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'

interface WalletTextFieldProps extends ComponentProps<typeof FormField> {
  /** Tells at once what is wrong, and not only when the customer leaves the field. */
  showsErrorAtOnce?: boolean
}

/** A field of a payment method. */
export function WalletTextField({ error, showsErrorAtOnce = false, ...field }: WalletTextFieldProps) {
  const [hasBeenLeft, setHasBeenLeft] = useState(false)
  return (
    <FormField
      {...field}
      isPlain
      error={hasBeenLeft || showsErrorAtOnce ? error : undefined}
      onLeave={() => setHasBeenLeft(true)}
    />
  )
}
