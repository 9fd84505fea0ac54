import { LottiePage } from '@/app/shared/presentation/widgets/lottie/lottie_page'

export default function Animations() {
  return <LottiePage />
}
