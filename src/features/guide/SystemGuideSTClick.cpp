#include "features/guide/SystemGuideSTClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"

void SystemGuideSTClick::tapped() { MessageDispatcher::SendMessage("SystemUnlockingInstructionSTClick"); }  // for scripts
void SystemGuideSTClick::passed() { MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_STClick); }
