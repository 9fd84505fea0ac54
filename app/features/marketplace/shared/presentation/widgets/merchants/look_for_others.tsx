import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { goToBussinessType } from '@/app/utils/navigation/go_to_bussiness_type'

interface LookForOthersProps {
  /** Says that the merchants of a page are not to be had here. */
  message: string
  color: string
  /** Their kind, of which home has others. */
  businessTypeId?: string
}

/** Leads from a page without merchants to home. */
export function LookForOthers({ message, color, businessTypeId = '' }: LookForOthersProps) {
  const page = usePage()
  const tabs = useCubit(TabsnavigationCubit)
  const search = () => {
    page.popUntil('/home')
    goToBussinessType(tabs, businessTypeId)
  }
  return <MessagePanel isFailure message={message} color={color} wayOut={translate('search')} onWayOut={search} />
}
