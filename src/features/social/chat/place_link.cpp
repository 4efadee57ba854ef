/*
 * Recognizes links in chat texts and opens their target. follow() takes the text apart, looks up
 * the map by its displayed name and then goes to the treasure or the city. Each check that fails
 * ends it silently.
 */
#include "features/social/chat/place_link.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/world.h"
#include "engine/format.h"
#include "engine/split.h"
#include "features/exile/ExileArmyManager.h"
#include "stores/chat_store.h"

bool PlaceLink::isLink(const std::string& text) { return text.find(UIDataManager::mChatJumpStr) != text.npos; }

void PlaceLink::follow(const std::string& text) {
  const auto parts = split(text, '*');
  if (parts.size() < 5) return;
  // The label is a text such as "name(map)". The map follows the last "(", because the name can contain brackets, too.
  const auto label = UIDataManager::jumpLabel(parts);
  // "Bob(x)(North)" gives the map "North" and the owner "Bob(x)".
  const auto open = label.rfind('(');
  const auto map = open == label.npos ? "" : label.substr(open + 1, label.find(')', open) - open - 1);
  const auto row = std::ranges::find_if(ConfigUtil::mConfigArmyMapData,
                                        [&](const ConfigArmyMap& row) { return LanguageManager::GetTextByKey(row.Name) == map; });
  if (row == ConfigUtil::mConfigArmyMapData.end()) return;
  // A valid link has at least 5 parts, such as colour and marker, label, kind, id, closing tag.
  // Counting from the end still finds kind and id if a "*" in the name adds parts.
  const auto kind = parseInt(parts[parts.size() - 3]);
  if (const auto treasure = parseLong(parts[parts.size() - 2]); kind == Treasure && treasure)
    MainManager::ExileArmy().goToTreasure(*treasure);
  if (kind == City)
    MainManager::ExileArmy().EnterExileAfterMsgRecive(
        row->State, row->Num, [owner = std::string(label.substr(0, open))] { MainManager::ExileArmy().JumpToUserCity(owner); });
}
