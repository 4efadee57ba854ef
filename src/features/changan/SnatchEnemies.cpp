/*
 * Turns the enemy text of a stage into a list of ids and positions, and shows such a list as rows
 * with level, name, frame and icon.
 */
#include "features/changan/SnatchEnemies.h"

#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/split.h"
#include "resources/LoadSpriteManager.h"

std::vector<StageEnemy> enemiesOfStage(const ConfigStage* stage) {
  std::vector<StageEnemy> enemies;
  if (!stage) return enemies;
  // "1001_1|1002_7" gives monster 1001 at position 1 and 1002 at position 7. A missing or
  // unreadable position becomes 0, which SnatchCheckpoint counts as front row.
  for (const auto entry : split(stage->Name, '|'))
    if (const auto parts = split(entry, '_'); !parts.empty())
      enemies.push_back({std::string(parts[0]), parts.size() > 1 ? parseInt(parts[1]).value_or(0) : 0});
  return enemies;
}

void SolEliminatebanditsWarriorParent::SetData(const std::string& configmonsterId) {
  const auto* monster = ConfigUtil::mConfigMonsterData.find(configmonsterId);
  if (!monster) return logs::info("configMonster怪物Id:{}不存在", configmonsterId);
  Txt_Lv.show(monster->Level);
  const auto* general = ConfigUtil::mConfigWarriorData[monster->Warriorid];
  // The level is already shown here, since it comes from the monster and not from the general.
  if (!general) return;
  Txt_Name.say(general->Name);
  Img_Frame.show(fmt::format("ui_gg_itemkuang{}", general->Quality));
  MainManager::LoadSprite().setImageSprite(*Img_Icon, general->SmallIcon);
}

void SnatchEnemies::show(const std::vector<StageEnemy>& enemies) {
  list_.show(enemies, [](auto& row, const auto& entry) { row.SetData(entry.monster); });
}
