/*
 * Fills a science's button from the player's record and the matching table row, and requests the
 * details on a tap. InitScience() sets the texts, the progress bar, the research effect and the
 * lines; SetNumColor() then shows whether the science is locked or can be learned.
 */
#include "features/buildings/Com_ScienceInfo.h"

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/building_types.h"
#include "data/tables/buildings.h"
#include "engine/split.h"
#include "features/buildings/sciences.h"
#include "handlers/Science.h"
#include "ui/TextColorManager.h"

void Com_ScienceInfo::OnLoadedUIObj() {
  setOnClick([this] { GameMsgHandler::SendMsgToSeverByFiefScienceInfo(type_); }, Btn_Science);
}

void Com_ScienceInfo::InitScience(int typeID) {
  type_ = typeID;
  const auto* science = UserDataManagerClient::GetFiefScienceData().find(typeID);
  const auto* level = science ? scienceLevel(*science) : nullptr;
  // Without a record or a table row, the button keeps its earlier look, but a tap already requests
  // the new type.
  if (!level) return;
  Img_Science.show(level->Icon);
  // During research the name shows the level being worked on: at level 3 it shows 4.
  Txt_Name.show(science->IsInLearning ? Util::StringFormat("LangIns_190620_036", level->Level + 1)
                                      : LanguageManager::GetTextByKey(level->Name));
  Txt_Num.show(fmt::format("{}/{}", level->Level, level->Maxlevel));
  Sld_Learning->setRange(0, float(level->Maxlevel));
  Sld_Learning->setValue(float(level->Level));
  Tran_ScienceEffect.play(science->IsInLearning);
  Img_Time.setActive(science->IsInLearning);
  const auto needed = splitInts(level->ConditionScienceView, '|');
  // Only the line for the exact count is shown: "101|102" shows lines_[1]. A single "0" means no
  // required science and shows none.
  for (std::size_t i = 0; i < std::size(lines_); ++i) lines_[i].setActive(needed.size() == i + 1 && needed[0] != 0);
  SetNumColor(*level);
}

void Com_ScienceInfo::SetNumColor(const ConfigScience& level) {
  const bool academyReady = UserDataManagerClient::GetBuildingLevel(EBuildingType::计策府) >= level.ConditionBuild;
  // A science that already has a level is never shown as locked, even if the building's level is
  // too low for the next one.
  const bool locked = !academyReady && level.Level == 0;
  ChangeSpriteToGray(*Img_ScienceBg, locked);
  ChangeSpriteToGray(*Img_Science, locked);
  Img_Lock.setActive(locked);
  constexpr Color gold{255, 231, 51};
  // Gold needs both a sufficient building level and CanUp 0. Otherwise, locked is checked before
  // CanLearn(), so a locked science is dim rather than red.
  if (academyReady && level.CanUp == 0) Txt_Num->setColor(gold);
  else
    Txt_Num->setColor(TextColorManager::GetColorByIndex(locked            ? textColor::dim
                                                        : CanLearn(level) ? textColor::green
                                                                          : textColor::red));
}
