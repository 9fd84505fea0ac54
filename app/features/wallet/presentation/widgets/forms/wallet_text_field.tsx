import { useState, type ComponentProps } from 'react'
import { usePage } from '@/app/core/routes/page'
import { FormField } from '@/app/shared/presentation/widgets/form_field/form_field'

interface WalletTextFieldProps extends ComponentProps<typeof FormField> {
  /** Tells at once what is wrong, and not only when the customer leaves the field. */
  showsErrorAtOnce?: boolean
}

/** A field of a payment method. */
export function WalletTextField({ error, showsErrorAtOnce = false, ...field }: WalletTextFieldProps) {
  const page = usePage()
  const [hasBeenLeft, setHasBeenLeft] = useState(false)
  // The field is left just before the button works that closes the form, which is no moment to complain.
  const leave = () => setTimeout(() => setHasBeenLeft((before) => before || page.isHere))
  return <FormField {...field} isPlain error={hasBeenLeft || showsErrorAtOnce ? error : undefined} onLeave={leave} />
}
