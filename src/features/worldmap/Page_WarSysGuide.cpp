/*
 * Runs the practice siege of the guided tour and builds its battle data from design tables. The
 * attack button leads to attack(), which waits and then enters the battle with the result of
 * PerfabBattleSceneTeaching(). That function reads the lesson and has generalFromTables() create
 * each general, whose attributes come from GetCombatPropertyBase(). The scenery belongs to the
 * shared siege view: it is switched on when the screen loads and handed back in OnRelease().
 */
#include "features/worldmap/Page_WarSysGuide.h"

#include "battle/control/BattleManager.h"
#include "data/ConfigUtil.h"
#include "data/account.h"
#include "data/tables/battles.h"
#include "data/tables/warrior_combat.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "engine/split.h"
#include "features/guide/SystemGuideManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "stores/WarriorData.h"

static const Screen<Page_WarSysGuide> screen;

namespace {

// Returns a general's attributes from the design tables. Attributes that aren't listed here count as 0.
OrderedMap<std::int32_t, float> GetCombatPropertyBase(const CLS_WarriorInfo& data, const ConfigWarriorCombat& row) {
  using enum EPassiveType;
  // The first five values come from the general, the others from the combat table. The caller must
  // therefore fill in the Base fields first.
  const std::pair<EPassiveType, double> values[]{{兵力, data.BaseHp},
                                                 {攻击, data.BaseAtk},
                                                 {防御, data.BaseDef},
                                                 {谋略, data.BaseInte},
                                                 {攻城, data.BaseBreak},
                                                 {攻速, row.AtkSpeed},
                                                 {移速, row.MoveSpeed},
                                                 {攻距, row.AtkRange},
                                                 {出场怒气, row.PowerStart},
                                                 {怒气恢复, row.PowerRecover},
                                                 {命中, row.Hit},
                                                 {抵抗, row.Resist},
                                                 {暴击, row.Crit},
                                                 {韧性, row.UnCrit},
                                                 {破击, row.Block},
                                                 {格挡, row.UnBlock},
                                                 {暴伤, row.CritDamage},
                                                 {格免, row.BlockRemit},
                                                 {士兵攻击, row.SoldierAtk},
                                                 {士兵血量, row.SoldierHp}};
  OrderedMap<std::int32_t, float> all;
  for (const auto& [attribute, value] : values) all[int(attribute)] = float(value);
  return all;
}

// Builds a level 1 general from the first-level values of the star table. The result is empty if
// the general is missing from either of the first two tables, and the caller then leaves the
// general out.
std::optional<CLS_WarriorInfo> generalFromTables(std::int32_t configId) {
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  const auto* stars = ConfigUtil::mConfigWarriorStarData[configId];
  if (!row || !stars) return {};
  CLS_WarriorInfo general{.ConfigId = configId,
                          .Level = 1,
                          .MarkName = row->Name,
                          .BaseAtk = float(stars->Atk1),
                          .BaseDef = float(stars->Def1),
                          .BaseHp = stars->Army1,
                          .BaseInte = float(stars->Inte1),
                          .BaseBreak = float(stars->Break1)};
  // The integer division drops the last three digits, so 1012001 becomes skill 1012. A 0 in the
  // table still adds an entry, with SkillId 0.
  for (const auto skill : {row->NormalAttack, row->Skill, row->PassiveSkill1, row->PassiveSkill2})
    general.ListSkill.push_back({.SkillId = skill / 1000, .Level = 1});
  general.CombatProperty = GetCombatPropertyBase(general, *warriorCombat()[configId]);
  return general;
}

}  // namespace

void Page_WarSysGuide::OnLoadedUIObj() {
  constexpr int battleStep = 220016;  // SyTeacher::Id; after this step of the guided tour, the city has no guards left
  ShowTitle(*Tran_titleArea, "LangIns_263");
  setOnClick([this] { attack(); }, Btn_AtkOrDef);
  // In practice, there is nobody to talk to and nothing to score.
  for (const auto* control : {&Tran_matching, &Btn_matchingCancle, &Btn_closeMatching, &Btn_chat, &Btn_Scores, &Btn_HelpRes})
    control->setActive(false);
  MainManager::WMap().siegeView.show(SiegeView::Scenery::Outside);
  // The comparison is strict: at step 220016 itself the guards are still there, and from 220017 on
  // the other text appears.
  const bool fought = SystemGuideManager::Instance().mSystemGuideId > battleStep;
  Txt_DefenceArmyNum.say(fought ? "SysYD_WarSysGuide_012" : "SysYD_WarSysGuide_008");
  Txt_worning.say("Ins_20190823_005");
}

// showMapControls() also removes the scenery once the map is initialised, unless a real siege is
// in progress.
void Page_WarSysGuide::OnRelease() { MainManager::WMap().siegeView.showMapControls(); }

// Starts the practice battle after two seconds, even if the player has closed this screen by then, because the guided tour can't
// continue without the battle.
void Page_WarSysGuide::attack() {
  // The visible matching panel doubles as the sign that a battle is already scheduled, so a second
  // tap doesn't start another one.
  if (Tran_matching->activeSelf()) return;
  Tran_matching.setActive(true);
  // The timer is tied to the account instead of the screen, and the callback captures nothing, so
  // it doesn't need the screen to exist when it runs.
  engine().scheduler.after(accountScope(), 2, [] {
    BattleManager::EnterBattleSceneTeaching(Battle::BattleType::Teaching, PerfabBattleSceneTeaching());
  });
}

BattleInitData Page_WarSysGuide::PerfabBattleSceneTeaching() {
  const auto* lesson = ConfigUtil::mConfigTeachStageData[1];
  if (!lesson) return {};
  BattleInitData data{.id = lesson->Stage, .BattleKey = WarriorData::Instance().mBattleCode};
  // For example, "3_1001|5_1002" puts general 1001 with Id 0 at position 3 and general 1002 with
  // Id 1 at position 5. Entries that are malformed or name an unknown general are skipped without
  // using up an Id. If a position occurs twice, the later general replaces the earlier one.
  for (std::int64_t id = 0; const auto entry : split(lesson->PlayerWarrior, '|')) {
    const auto parts = splitInts(entry, '_');  // position and id of the general
    auto general = parts.size() == 2 ? generalFromTables(parts[1]) : std::nullopt;
    if (!general) continue;
    general->Id = id++;
    // Each general gets the lesson's whole Battleforce, not a share of it.
    general->CombatPower = lesson->Battleforce;
    data.ListWarrior[parts[0]] = std::move(*general);
  }
  return data;
}
