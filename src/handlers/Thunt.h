#pragma once
// The treasure hunt on the exile maps, where players have bases. The request that sends an army to a treasure is in Exile.h.
#include "net/Sender.h"
#include "protocol/world/Thunt.h"

namespace DispatcherName {
inline constexpr char Exile_Thunt_InfoNotify[] = "Exile_Thunt_InfoNotify";
inline constexpr char Exile_Thunt_RefreshThuntInfo[] = "Exile_Thunt_RefreshThuntInfo";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Thunt_Info> Send_Thunt_Info{"Send_Thunt_Info"};
inline const Sender<C2G_Thunt_Treasure> Send_Thunt_Treasure{"Send_Thunt_Treasure"};
// Requests the list of armies that occupy a treasure.
inline const Sender<C2G_Thunt_ListSeize> Send_Thunt_ListSeize{"Send_Thunt_ListSeize"};
inline const Sender<C2G_Thunt_ThuntTop> Send_Thunt_ThuntTop{"Send_Thunt_ThuntTop"};

}  // namespace GameMsgHandler
