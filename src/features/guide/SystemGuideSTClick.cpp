#include "features/guide/SystemGuideSTClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"

void SystemGuideSTClick::tapped() {
  MessageDispatcher::SendMessage("SystemUnlockingInstructionSTClick");
}  // scripts listen to this
void SystemGuideSTClick::passed() { MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_STClick); }
