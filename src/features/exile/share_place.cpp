/*
 * Builds chat links to bases and treasures and posts them in the clan's room. An empty link means
 * that the place has no map.
 */
#include "features/exile/share_place.h"

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/world.h"
#include "engine/format.h"
#include "features/social/chat/place_link.h"
#include "sdk/IMManager.h"
#include "stores/ThuntData.h"
#include "stores/chat_store.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

namespace {

using PlaceLink::Kind;

// The fields are separated by asterisks. Label "Ann" on a map named "Plain" gives "Ann(Plain)",
// followed by the kind and the target.
std::string link(const std::string& color, const std::string& label, const ConfigArmyMap* map, Kind kind, std::int64_t target) {
  if (!map) return "";
  return formatText("<color=#{0}>{1}*{2}({3})*{4}*{5}*</color>", color, UIDataManager::mChatJumpStr, label,
                    GetTextByKey(map->Name), kind, target);
}

void tell(bool sent) { prompt(sent ? "LiuWangJun_4_1" : "Exile_ShareFailed"); }

}  // namespace

std::string baseLink(const std::string& owner, ExileMap map) {
  return link("9CF33FFF", owner, ExileArmyTool::GetCfg(map), Kind::City, 0);
}

std::string treasureLink(std::int64_t TreasureUid) {
  const auto& hunt = ThuntData::Instance();
  const auto& grade = hunt.GetThuntCfgByUid(TreasureUid);
  return link(TextColorManager::GetColorStringByQuality(grade.Quality), GetTextByKey(grade.Name), hunt.GetArmyMapCfg(TreasureUid),
              Kind::Treasure, TreasureUid);
}

// The result is reported twice over time: at once if no request could be made, otherwise when the
// chat reports the state of the message.
void shareWithClan(Scope& scope, const std::string& link) {
  if (!UserDataManagerClient::IsInClan()) return prompt("LangIns_0222_35");
  if (link.empty()) return;
  auto& chat = MainManager::Im();
  const auto request = chat.SendTxtMessage(link, ChatMessage::Kind::Room, chat.guildeRoomName());
  if (!request) return tell(false);
  chat.onMessageSended.add(scope, [request](const ChatMessageState& state) {
    // The event also covers other messages, so the id picks out this one.
    if (state.reqID == request) tell(state.code == ChatService::Success);
  });
}
