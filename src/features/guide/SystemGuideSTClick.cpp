/*
 * Turns the two stages of a tap on the marked control into messages that scripts and the tour
 * listen to.
 */
#include "features/guide/SystemGuideSTClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"

// Only scripts listen to the event SystemUnlockingInstructionSTClick.
void SystemGuideSTClick::tapped() { MessageDispatcher::SendMessage("SystemUnlockingInstructionSTClick"); }
void SystemGuideSTClick::passed() { MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_STClick); }
