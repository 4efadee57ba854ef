/*
 * Loads the story in two steps: the sections arrive first, and their handler picks one of them and
 * requests its stations. StoryLevelData links the steps through mCurrentSectionId, which
 * Send_C2G_Station_Info() sets and askForStations() reads later. A raid or a reset of attempts
 * requests the stations of that section again, while an opened chest starts over with the
 * sections.
 */
#include "handlers/Station.h"

#include <optional>

#include "app/prompt.h"
#include "data/screen_state.h"
#include "data/tables/levels.h"
#include "net/Handlers.h"
#include "stores/StoryLevelData.h"
#include "ui/OpenUIManager.h"

namespace {

// Returns the story section to which the current navigation link leads. If the player hasn't reached this section yet, returns
// the last section of the same difficulty that he has reached. Returns nothing if there is no such link or section.
std::optional<std::int32_t> linkedSection(const G2C_Station_Section& reached) {
  if (UIDataManager::ui_name_tab0 != "story") return {};
  const auto* section = ConfigUtil::mConfigSectionData.find(UIDataManager::ui_name_tab1);
  if (!section) return {};
  // Each difficulty has its own limit. With SectionId 5 and SectionIdHard 2, a link to section 7
  // of Type 1 shows the tip and leads to section 5. A limit of 0 means that there is no section to
  // fall back to, so the caller chooses.
  const auto limit = section->Type == 1 ? reached.SectionId : reached.SectionIdHard;
  if (section->Id <= limit) return section->Id;
  prompt("JZJB_DecTip6");
  return limit > 0 ? std::optional(limit) : std::nullopt;
}

void sections(const Received<G2C_Station_Section>& answer) {
  auto& story = StoryLevelData::Instance();
  story.mCurrentLevelNormalId = answer.body.SectionId;
  story.mCurrentLevelHardId = answer.body.SectionIdHard;
  story.mDictSectionBox = answer.body.DictSectionBox;
  // The exchange comes first in the condition, so mReset is used up by this answer even if a link
  // decides the section. Without a link, a reset or a current section of -1 leads to the furthest
  // normal section; otherwise, the player stays where he was.
  const bool furthest = std::exchange(story.mReset, false) || story.mCurrentSectionId == -1;
  GameMsgHandler::Send_C2G_Station_Info(
      linkedSection(answer.body).value_or(furthest ? answer.body.SectionId : story.mCurrentSectionId));
}

void stations(const Received<G2C_Station_Info>& answer) {
  auto& story = StoryLevelData::Instance();
  story.mDicStation = answer.body.DicStation;
  story.mBoxState = answer.body.BoxState;
  story.ReceiveStorySpiritInfo(answer.body.SpiritInfo);
}

void askForStations() { GameMsgHandler::Send_C2G_Station_Info(StoryLevelData::Instance().mCurrentSectionId); }

void raided(const Received<G2C_Station_Rush>& answer) {
  MainManager::OpenUI().OpenRushAward(answer.body);
  askForStations();
}

void chestOpened(const Received<G2C_Station_Reward>& answer) {
  StoryLevelData::Instance().mBoxState = answer.body.BoxState;
  notifyChanged<StationsChanged>();
  MainManager::OpenUI().OpenChestAward(answer.body.ListAward);
  GameMsgHandler::Send_C2G_GameLevelStory();
}

const Handlers handlers{
    on<G2C_Station_Section>("Recive_G2C_GameLevelStory", sections).reads(),
    on<G2C_Station_Info>("Recive_C2G_Station_Info", stations).reads().announce("UI_G2C_StoryLevel_Info"),
    on<G2C_Station_Reward>("Recive_C2G_Station_Reward", chestOpened),
    acts<G2C_Station_BuySpirit>(
        "Recive_C2G_Station_BuySpirit",
        [](const auto& answer) { StoryLevelData::Instance().ReceiveStorySpiritInfo(answer.body.SpiritInfo); })
        .announce("UI_G2C_Station_BuySpirit"),
    on<G2C_Station_Rush>("Recive_C2G_Station_Rush", raided),
    acts<G2C_Station_BuyRush>("Recive_C2G_Station_BuyRush").announce("UI_Buy_Rush"),
    acts<G2C_Station_TimesReset>("Recive_C2G_Station_TimesReset", [](const auto&) { askForStations(); }),
    on<G2C_Info_PushStation>("Recive_G2C_Info_PushStation",
                             [](const auto& push) { StoryLevelData::Instance().mDicSection = push.body.DicSection; })
        .push(),
};

}  // namespace

void GameMsgHandler::Send_C2G_Station_Info(std::int32_t section) {
  StoryLevelData::Instance().mCurrentSectionId = section;
  send(C2G_Station_Info{.SectionId = section});
}
