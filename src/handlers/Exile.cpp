/*
 * Sends the requests for exile maps, marches and bookmarks, and handles their answers.
 * ExileArmyData holds the shown map, the player's own exile state and the bookmarks; handlers
 * update it before screens read it. March requests pass through setOut, which adds the positions,
 * and sendTimed, which pings first. Changes to the map are not patched in locally: the map is
 * requested again and mapReceived stores the answer.
 */
#include "handlers/Exile.h"

#include "app/GameSceneManager.h"
#include "app/prompt.h"
#include "data/server_clock.h"
#include "handlers/Item.h"
#include "handlers/Thunt.h"
#include "net/Handlers.h"
#include "net/current_request.h"
#include "stores/ExileArmyData.h"

using namespace GameMsgHandler;
using ExileArmyTool::ToCLS_Vector2;

namespace {

// Does nothing until a first map has been stored. Otherwise it repeats the full request, including
// the ping and the treasure request.
void askForShownMap() {
  if (const auto& map = ExileArmyData::Instance().mCur_Exile_MapInfo) SendExile_MapInfo(map->StateId, map->MapIndex);
}

// Stores the map to show. Ignores the background refresh of a map that the player has already left.
void mapReceived(const Received<G2C_Exile_MapInfo>& answer) {
  // An answer is dropped only if it is a background refresh, a map is stored and the two maps
  // differ. If map 3/1 is shown, a background answer for 2/5 is ignored, but the answer to a
  // normal request for 2/5 replaces it. The test of `shown` must come before the comparison, which
  // dereferences it.
  auto& shown = ExileArmyData::Instance().mCur_Exile_MapInfo;
  if (!isBackgroundRefresh() || !shown || ExileMap(*shown) == ExileMap(answer.body)) shown = answer.body;
}

// Pings only on the exile scene, where marches are shown and need the current server time. The
// state itself is stored on any scene.
void ownChanged(const Received<G2C_Exile_PushExileInfoMy>& push) {
  if (MainManager::Scene().IsExileArmy()) UIDataManager::SendPing();
  ExileArmyData::Instance().mExileInfoMy = push.body.ExileInfoMy;
}

// The answer's content isn't used; the base's new place comes with the map requested here.
void moved(const Received<G2C_Exile_Move>&) {
  prompt("LangIns190527_042");
  askForShownMap();
}

// Updates the shown map if another player's base has left it or come to it.
void somebodyMoved(const Received<G2C_Exile_NotifyMove>& push) {
  // Both the old and the new place count, because a base that leaves the map must vanish from it
  // and one that arrives must appear. The dereference below relies on shows() being true only
  // while a map is stored.
  const auto& data = ExileArmyData::Instance();
  if (!MainManager::Scene().IsExileArmy() || !(data.shows(push.body.ExileIndexOld) || data.shows(push.body.ExileIndexNew))) return;
  const ExileMap map = *data.mCur_Exile_MapInfo;
  // Sent in the background, so that mapReceived can drop the answer if the player has opened
  // another map meanwhile. Unlike SendExile_MapInfo, this adds no ping and no treasure request.
  sendInBackground(C2G_Exile_MapInfo{map.StateId, map.MapIndex});
}

// Speeding up names an item in its request, so the list of these items is requested again.
void spedUp(const Received<G2C_Exile_Speedup>&) {
  Send_Item_ResourcesList(EUseEffect::行军加速道具);
  prompt("LiuWangJun_79");
}

// Doesn't add the bookmark locally. The answer to the list request replaces the whole collection.
void marked(const Received<G2C_Exile_Mark>&) {
  SendExile_ListMark();
  prompt("LiuWangJun_78");
}

// Removes the bookmark locally, without a new list request. A MarkPuid of 0 clears all: from
// bookmarks 11 and 12, an answer of 12 leaves 11, and an answer of 0 leaves none.
void unmarked(const Received<G2C_Exile_MarkRemove>& answer) {
  ExileArmyData::Instance().mDictExileCollect.eraseIf(
      [gone = answer.body.MarkPuid](const auto& mark) { return gone == 0 || mark.first == gone; });
}

const Handlers handlers{
    on<G2C_Exile_PushExileInfoMy>("ReciveExile_PushExileInfoMy", ownChanged)
        .push()
        .signal(DispatcherName::Exile_PushExileInfoMyRefreshMap)
        .announce("Exile_PushExileInfoMy")
        .signal("Exile_RefreshCityUI"),
    on<G2C_Exile_MapInfo>("ReciveExile_MapInfo", mapReceived)
        .reads()
        .signal(DispatcherName::Exile_ReciveExile_MapInfo)
        .signal(DispatcherName::Exile_EnterExileAfterMsgRecive)
        .signal("Exile_RefreshCityUI"),
    acts<G2C_Exile_Move>("ReciveExile_Move", moved),
    on<G2C_Exile_NotifyMove>("ReceiveExile_NotifyMove", somebodyMoved).push(),

    // These answers only confirm the requests. The army's new state arrives in a separate push message.
    acts<G2C_Exile_Attack>("ReciveExile_Attack"),
    acts<G2C_Exile_Assist>("ReciveExile_Exile_Assist"),
    acts<G2C_Exile_Scout>("ReciveExile_Scout"),
    acts<G2C_Exile_Return>("ReciveExile_Return"),
    acts<G2C_Exile_Speedup>("ReciveExile_Speedup", spedUp).announce("Page_ExileArmySpeedup_RefreshArmyInfo"),

    acts<G2C_Exile_Mark>("ReciveExile_Mark", marked),
    acts<G2C_Exile_MarkRemove>("ReciveExile_MarkRemove", unmarked).announce("Page_CityCollect_Exile_RemoveMark"),
    on<G2C_Exile_ListMark>("ReciveExile_ListMark",
                           [](const auto& answer) { ExileArmyData::Instance().mDictExileCollect = answer.body.DictExile; })
        .reads()
        .announce("Page_CityCollect_Exile_ListMark"),
    on<G2C_Exile_ListMyGuild>("ReciveExile_ListMyGuild").reads().announce("Page_CityCollect_Exile_ListMyGuild"),

    acts<G2C_Exile_DefenseSoldiers>("ReciveExile_DefenseSoldiers", [](const auto&) { prompt("fortress_tips1"); }),
    acts<G2C_Exile_DefenseArmy>("ReceiveExile_DefenseArmy", [](const auto&) { prompt("LangIns_0225_71"); })
        .announce("UI_G2C_Fort_Defence"),
};

// Sends a ping before the request. The ping updates the server time, which the client needs to show the progress of marches.
template <class Request>
void sendTimed(const Request& request) {
  UIDataManager::SendPing();
  send(request);
}

// Takes the request by value, so callers fill in only their own fields and the four positions are
// added to the copy. It fits any request type that has these four fields.
template <class Request>
void setOut(Request request, glm::vec3 my, glm::vec3 opp, glm::vec3 myExit, glm::vec3 oppEntry) {
  request.VectorMy = ToCLS_Vector2(my);
  request.VectorOpp = ToCLS_Vector2(opp);
  request.VectorMyExit = ToCLS_Vector2(myExit);
  request.VectorOppEntry = ToCLS_Vector2(oppEntry);
  sendTimed(request);
}

}  // namespace

void GameMsgHandler::SendExile_MapInfo(int StateId, int MapIndex) {
  UIDataManager::SendPing();
  Send_Thunt_Info();
  send(C2G_Exile_MapInfo{StateId, MapIndex});
}

// The inner braces build the request's single target from the two numbers.
void GameMsgHandler::SendExile_Move(int StateId, int StateIndex) { send(C2G_Exile_Move{{StateId, StateIndex}}); }

void GameMsgHandler::SendExile_Scout(std::int64_t PuidOpp, glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit,
                                     glm::vec3 VectorOppEntry) {
  setOut(C2G_Exile_Scout{.PuidOpp = PuidOpp}, VectorMy, VectorOpp, VectorMyExit, VectorOppEntry);
}

// For any type other than these two, nothing is sent and the caller isn't told.
void GameMsgHandler::SendExile_Action(ETeamType type, const OrderedMap<std::int32_t, std::int64_t>& dictWarrior,
                                      std::int64_t PuidOpp, glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit,
                                      glm::vec3 VectorOppEntry) {
  if (type == ETeamType::流亡军进攻) SendExile_Attack(dictWarrior, PuidOpp, VectorMy, VectorOpp, VectorMyExit, VectorOppEntry);
  if (type == ETeamType::流亡军支援) SendExile_Assist(dictWarrior, PuidOpp, VectorMy, VectorOpp, VectorMyExit, VectorOppEntry);
}

void GameMsgHandler::SendExile_Attack(const OrderedMap<std::int32_t, std::int64_t>& dictWarrior, std::int64_t PuidOpp,
                                      glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry) {
  setOut(C2G_Exile_Attack{.DictWarriorUid = dictWarrior, .PuidOpp = PuidOpp}, VectorMy, VectorOpp, VectorMyExit, VectorOppEntry);
}

void GameMsgHandler::SendExile_Assist(const OrderedMap<std::int32_t, std::int64_t>& dictWarrior, std::int64_t PuidOpp,
                                      glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry) {
  setOut(C2G_Exile_Assist{.DictWarriorUid = dictWarrior, .PuidOpp = PuidOpp}, VectorMy, VectorOpp, VectorMyExit, VectorOppEntry);
}

// Marches to a treasure, so the target is a TreasureUid instead of another player's PuidOpp. The
// rest works as for an attack.
void GameMsgHandler::Send_Thunt_March(const OrderedMap<std::int32_t, std::int64_t>& DictWarriorUid, std::int64_t TreasureUid,
                                      glm::vec3 VectorMy, glm::vec3 VectorOpp, glm::vec3 VectorMyExit, glm::vec3 VectorOppEntry) {
  setOut(C2G_Thunt_March{.DictWarriorUid = DictWarriorUid, .TreasureUid = TreasureUid}, VectorMy, VectorOpp, VectorMyExit,
         VectorOppEntry);
}

// Returning and speeding up refer to an army already under way, so they carry its id and no
// positions, but still ping first.
void GameMsgHandler::SendExile_Return(std::int64_t ArmyUid) { sendTimed(C2G_Exile_Return{ArmyUid}); }

void GameMsgHandler::SendExile_Speedup(std::int64_t ArmyUid, int ItemId) { sendTimed(C2G_Exile_Speedup{ArmyUid, ItemId}); }
