/*
 * Completes a ranking entry that has no name from the tables, going from rank to keeper to stage
 * to general.
 */
#include "features/arena/ArenaFighter.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/countries.h"
#include "data/rank_rows.h"
#include "data/tables/battles.h"
#include "data/tables/levels.h"
#include "data/tables/warriors.h"

ArenaFighter::ArenaFighter(const CLS_ArenaTopData& data) : CLS_ArenaTopData(data) {
  // Each lookup depends on the one before, so a gap in the tables leaves the remaining pointers
  // null and the server's values in place.
  const auto* keeper = Name.empty() ? rowOfRank(ConfigUtil::mConfigArenaKeeperData, Rank) : nullptr;
  const auto* stage = keeper ? ConfigUtil::mConfigStageData.find(keeper->StageId) : nullptr;
  const auto* general = stage ? ConfigUtil::mConfigWarriorData.find(stage->WarriorId) : nullptr;
  if (keeper) Name = LanguageManager::GetTextByKey(keeper->Name);
  if (stage) {
    Score = stage->Battleforce;
    Level = stage->StageLevel;
  }
  // Players, and keepers without a general, get the portrait of their HeadIndex.
  portrait = general ? general->SmallIcon : UIDataManager::GetHeadIconName(HeadIndex);
}
