/*
 * Declares the senders for equipment and smithy requests, and two event names. Most requests are
 * sender objects that take the request itself; only the affix reset is a function, which builds
 * its request from separate arguments.
 */
#pragma once
// Requests to wear, sell and dismantle equipment, and requests for the smithy, which forges and improves equipment.
#include "net/Sender.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Smith.h"

namespace DispatcherName {
// Only these two events have constants here. The handlers for wielding and removing pass them to
// the dispatcher themselves, while the other equipment events are literals in the handler table.
inline constexpr char UI_General_EquipWarriorWield[] = "UI_General_EquipWarriorWield";
inline constexpr char UI_General_EquipWarriorRemove[] = "UI_General_EquipWarriorRemove";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Equip_WarriorList> Send_C2G_Equip_WarriorList{"Send_C2G_Equip_WarriorList"};
inline const Sender<C2G_Equip_WarriorWield> Send_C2G_Equip_WarriorWield{"Send_C2G_Equip_WarriorWield"};
inline const Sender<C2G_Equip_WarriorRemove> Send_C2G_Equip_WarriorRemove{"Send_C2G_Equip_WarriorRemove"};
// This name and the next two contain "Warrior", but their request types don't.
inline const Sender<C2G_Equip_Resolve> Send_C2G_Equip_WarriorResolve{"Send_C2G_Equip_WarriorResolve"};
inline const Sender<C2G_Equip_ResolveQuality> Send_C2G_Equip_WarriorResolveQuality{"Send_C2G_Equip_WarriorResolveQuality"};
inline const Sender<C2G_Equip_Sell> Send_C2G_Equip_WarriorSell{"Send_C2G_Equip_WarriorSell"};

// --- the smithy
inline const Sender<C2G_Smith_Start> SendSmithStartToServer{"SendSmithStartToServer"};  // requests the recipes
inline const Sender<C2G_Smith_Do> SendSmithDoToServer{"SendSmithDoToServer"};
inline const Sender<C2G_Equip_IntensifyInfo> SendIntensifyInfo{"SendIntensifyInfo"};
inline const Sender<C2G_Equip_Intensify> SendIntenSuccessed{"SendIntenSuccessed"};
// The two lists say which affixes stay locked; equipId comes last, unlike in the request struct.
void SendRequestResetAffix(const std::vector<int>& highAffix, const std::vector<int>& intensifyAffix, std::int64_t equipId);
inline const Sender<C2G_Equip_ResetBase> SendRequestResetBase{"SendRequestResetBase"};

}  // namespace GameMsgHandler
