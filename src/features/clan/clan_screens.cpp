/*
 * Shared helpers for the clan's screens. Some read the player's own clan or the current search,
 * some draw parts that appear on several screens, and some lead to the chat or the map. They look
 * up their data on each call, so a screen has to call them again to show a change.
 */
#include "features/clan/clan_screens.h"

#include "app/CommonTool.h"
#include "data/lord.h"
#include "data/tables/countries.h"
#include "features/worldmap/WorldMapManager.h"
#include "protocol/EProtocolResult.h"
#include "resources/LoadSpriteManager.h"
#include "sdk/chat_records.h"
#include "ui/OpenUIManager.h"

// Until the clan's details are known, this returns an empty object, so callers need no null check.
// The reference points into the shared data and should not be kept for later.
const CLS_GuildInfoDetails& clan::own() {
  static const CLS_GuildInfoDetails unknown;
  return data().thisClanDetails ? *data().thisClanDetails : unknown;
}

std::int64_t clan::ownId() { return lord().GuildUid; }

// Also tells the player why the action is refused, so callers only need to stop on false.
bool clan::checkLeader() {
  if (!ClanDataManager::isLeader()) prompt(LanguageManager::GetResultTextByKey(EProtocolResult::只有诸侯才有权限));
  return ClanDataManager::isLeader();
}

std::string clan::searchedName() {
  const auto search = currentRequest<C2G_Guild_SearchName>();
  return search ? search->Key : "";
}

void clan::showNumber(const Text& text, std::int64_t number) { text->setText(std::to_string(number)); }
void clan::showSprite(const Image& image, std::string_view sprite) { MainManager::LoadSprite().setImageSprite(*image, sprite); }

void clan::showState(const Image& map, std::int32_t state) {
  if (const auto* row = ConfigUtil::mConfigStateData.find(state)) map.show(row->Resource);
}

// If the state has no row, the plate keeps its old picture and name. The name goes into the text
// found below the plate, if there is one.
void clan::showNamePlate(const Image& plate, std::int32_t state) {
  const auto* row = ConfigUtil::mConfigStateData.find(state);
  if (!row) return;
  plate.show(row->Icon);
  if (auto* name = plate.node().getBelow<ui::Text>()) name->setText(stateName(state));
}

void clan::showJoinButton(const Image& button, const Text& caption, std::uint8_t joinMode) {
  const bool free = EGuildJoinMode(joinMode) == EGuildJoinMode::自由加入;
  button.show(free ? "ui_common_button_04" : "ui_common_button_06");
  CommonTool::SetString(*caption, free ? "LangIns_188" : "LangIns_189");
}

// Hides the window at first and makes its closing parts work. They are found by name among the
// direct children only, and the background Img_Bg is one of them. The handlers hold a reference to
// the window, so it must live as long as they do.
void clan::makeWindow(UIBase& screen, Node& window, std::string_view title) {
  window.setActive(false);
  for (const auto& part : window.children())
    if (std::string_view name = part->name;
        name.ends_with("_Close") || name == "Btn_close" || name == "Btn_Calcel" || name == "Img_Bg")
      screen.setOnClick([&window] { window.setActive(false); }, *part);
  if (Node* place = window.child("Tran_Title")) screen.ShowErjiTitle(*place, title);
}

void clan::chatWith(const CLS_PubPlayerBase& player) {
  MainManager::OpenUI().OpenChat(
      PopChatData{EChatRoomType::PRIAVATE, {.Puid = player.Puid, .Name = player.Name, .HeadIndex = player.HeadIndex}});
}

void clan::GotoTheCity(std::int32_t city) {
  // Copies the city's id, so the function stays usable after GotoTheCity() has returned. The open
  // screens are dealt with before the map moves.
  const auto jump = [city] {
    MainManager::OpenUI().OpenCityUIAfterCloseAll();
    MainManager::WMap().JumpToCity(city);
  };
  MainManager::WMap().onMap(jump);
}
