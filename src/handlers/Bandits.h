#pragma once
// Requests for the bandits near the player's city on the world map. The server calculates the fights, so the client shows no
// battle.
#include "net/Sender.h"
#include "protocol/world/Bandits.h"

namespace DispatcherName {
inline constexpr char UI_BanditsInfo_refresh[] = "UI_BanditsInfo_refresh";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Bandits_Info> Send_Bandits_Info{"Send_Bandits_Info"};
void updateBandits();  // requests the bandits without locking the UI
inline const Sender<C2G_Bandits_Battle> Send_Bandits_Battle{"Send_Bandits_Battle"};
inline const Sender<C2G_Bandits_Buy> Send_Bandits_Buy{"Send_Bandits_Buy"};        // buys more attacks
inline const Sender<C2G_Bandits_Reset> Send_Bandits_Reset{"Send_Bandits_Reset"};  // replaces the bandits with new ones

}  // namespace GameMsgHandler
