#pragma once
// The exile maps, on which players have bases and send armies to other bases. Parameters such as VectorMy are positions
// in the scene; protocol/world/Exile.h explains them.
#include <glm/vec3.hpp>

#include "net/Sender.h"
#include "protocol/battle/Pve.h"
#include "protocol/world/Exile.h"

namespace DispatcherName {
inline constexpr char Exile_EnterExileAfterMsgRecive[] = "Exile_EnterExileAfterMsgRecive";
inline constexpr char Exile_ReciveExile_MapInfo[] = "Exile_ReciveExile_MapInfo";
inline constexpr char Exile_PushExileInfoMyRefreshMap[] = "Exile_PushExileInfoMyRefreshMap";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendExile_MapInfo(int StateId, int MapIndex);  // -1, -1: the map with the player's base
void SendExile_Move(int StateId, int StateIndex);

// --- marches. `dictWarrior` contains the ids of the army's generals, keyed by their positions in the line-up
void SendExile_Scout(std::int64_t PuidOpp, glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit,
                     glm::vec3 VectorOppEntry);
// Calls SendExile_Attack or SendExile_Assist, depending on the type.
void SendExile_Action(ETeamType type, const OrderedMap<std::int32_t, std::int64_t>& dictWarrior, std::int64_t PuidOpp,
                      glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry);
void SendExile_Attack(const OrderedMap<std::int32_t, std::int64_t>& dictWarrior, std::int64_t PuidOpp, glm::vec3 VectorMy,
                      glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry);
void SendExile_Assist(const OrderedMap<std::int32_t, std::int64_t>& dictWarrior, std::int64_t PuidOpp, glm::vec3 VectorMy,
                      glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry);
void Send_Thunt_March(const OrderedMap<std::int32_t, std::int64_t>& DictWarriorUid, std::int64_t TreasureUid, glm::vec3 VectorMy,
                      glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry);
void SendExile_Return(std::int64_t ArmyUid);
void SendExile_Speedup(std::int64_t ArmyUid, int ItemId);

// --- bookmarks
inline const Sender<C2G_Exile_Mark> SendExile_Mark{"SendExile_Mark"};  // adds or renames a bookmark
inline const Sender<C2G_Exile_MarkRemove> SendExile_MarkRemove{"SendExile_MarkRemove"};
inline const Sender<C2G_Exile_ListMark> SendExile_ListMark{"SendExile_ListMark"};
inline const Sender<C2G_Exile_ListMyGuild> SendExile_ListMyGuild{"SendExile_ListMyGuild"};

// --- the fort
// Adds infantry, cavalry and archers to the player's base.
inline const Sender<C2G_Exile_DefenseSoldiers> SendExile_DefenseSoldiers{"SendExile_DefenseSoldiers"};
inline const Sender<C2G_Exile_DefenseArmy> SendExile_DefenseArmy{"SendExile_DefenseArmy"};

}  // namespace GameMsgHandler
