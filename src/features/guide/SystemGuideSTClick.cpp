#include "features/guide/SystemGuideSTClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"

// Scripts listen to this event.
void SystemGuideSTClick::tapped() { MessageDispatcher::SendMessage("SystemUnlockingInstructionSTClick"); }
void SystemGuideSTClick::passed() { MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_STClick); }
