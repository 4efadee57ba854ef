/*
 * Shows the tower's floors and starts the battle for the selected one. Loading the screen sends a
 * request; its answer reaches showFloors through onRefresh, which stores the floors, finds the
 * highest one that can be selected and calls select. select fills in the details and the next
 * special award. Tapping a row also ends in select, so `selected_` is the one source for the
 * highlighted row, the details and the battle that enter starts.
 */
#include "features/challenges/Page_ActivityTower.h"

#include <algorithm>

#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "data/ConfigUtil.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/battles.h"
#include "data/tables/levels.h"
#include "data/tables/market.h"
#include "engine/split.h"
#include "handlers/BattleEntry.h"
#include "handlers/Challenge.h"
#include "handlers/Shop.h"
#include "net/current_request.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"
#include "ui/levels.h"

static const Screen<Page_ActivityTower> screen;

using enum ETowerState;

namespace {

std::vector<const ConfigMonster*> enemiesOf(const ConfigStage* stage) {
  std::vector<const ConfigMonster*> enemies;
  if (!stage) return enemies;
  // Each entry starts with the monster's id, which ends at the first underscore: "12_3|15" gives
  // 12 and 15. An entry without an underscore is used whole, and ids that aren't in the table are
  // skipped.
  for (const auto entry : split(stage->Name, '|'))
    if (const auto* monster = ConfigUtil::mConfigMonsterData.find(entry.substr(0, entry.find('_')))) enemies.push_back(monster);
  return enemies;
}

void offerTokens() {
  constexpr int tokenRow = 2;
  constexpr auto token = EAwardType::武神令;
  // Without this price row, the window doesn't open.
  const auto* price = ConfigUtil::mConfigShopQuickData[tokenRow];
  if (!price) return;
  const std::int64_t count = UIDataManager::constant(EGlobalId::武神塔单次购买数量);
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(UIDataManager::GetItemIdByAwardType(token), token, count)
      .LoadIngotInfo(count * price->Price * UIDataManager::constant(EGlobalId::元宝转换金币比例))
      .SetSureBtnClickCallback([] { GameMsgHandler::RequestTowerTokenBuy(); });
}

}  // namespace

const ConfigTower* ActivityTowerHelp::GetConfig(const CLS_TowerInfo& towerInfo) {
  const auto& floors = ConfigUtil::mConfigTowerData;
  const auto* row = floors.find(towerInfo.Id);
  // Null only if the table is empty.
  return row || floors.size() == 0 ? row : floors.begin();
}

void SolSrollItem::SetInfo(int floor, ETowerState state, bool selected) {
  Img_Selected.setActive(selected);
  Img_Reward.show(state == 未解锁 ? "ui_common_icon_suo" : "ui_guta_baoxiang");
  Txt_TowerNum->setColor(TextColorManager::GetColorByIndex(state == 未解锁 ? textColor::gray : textColor::white));
  Txt_TowerNum.say("tower_tier", floor);
}

void Page_ActivityTower::OnLoadedUIObj() {
  ShowTitle(*Tran_Back, "tower_title");
  setOnClick([this] { enter(); }, Btn_Enter);
  setOnClick(offerTokens, Btn_Add_lingpai);
  setOnClick([] { MainManager::Goto().OnGoTo("Function_shop_ws"); }, Btn_GoShop);
  listen<LordChanged>([this] { FreshLP(); });
  // The listener above reports only later changes, so the first value must be shown here.
  FreshLP();
  GameMsgHandler::RequestTowerInfo();
}

void Page_ActivityTower::onRefresh(const Payload& data) {
  if (const auto* tower = data.get<G2C_Tower_Info>()) showFloors(*tower);
}

void Page_ActivityTower::FreshLP() {
  Txt_Lingpai_count.show(fmt::format("{}/{}", lord().TowerToken, UIDataManager::constant(EGlobalId::古塔挑战令牌上限)));
}

// Fills the list of floors, and selects the floor that the player must win next. If he has won all floors, selects the last one.
// A background refresh keeps the selected floor.
void Page_ActivityTower::showFloors(const G2C_Tower_Info& tower) {
  // Keeps a copy, because the list asks for rows by index again later, for example when select
  // calls refill().
  floors_ = tower.ListTowerInfo;
  mScrollTower.show(int(floors_.size()), [this](SolSrollItem& row, int index) {
    const auto floor = floors_[std::size_t(index)];
    row.SetInfo(floor.Id, floor.TowerState, floor.Id == selected_.Id);
    // Copies the floor, but reads `_unlockedFloorId` only when the player taps. So it doesn't
    // matter that the id is worked out after the list is filled.
    row.chosen = [this, floor] {
      if (floor.Id <= _unlockedFloorId) select(floor);
      else prompt("wushengta_tips_1");
    };
  });
  Tran_TowerInfo.setActive(!floors_.empty());
  if (floors_.empty()) return;

  const auto locked = std::ranges::find(floors_, 未解锁, &CLS_TowerInfo::TowerState);
  // The floor before the first locked one. If floor 3 of 5 is the first locked one, this is floor
  // 2. Without a locked floor, it is the last floor; if even the first is locked, it is the first.
  // The list can't be empty here, so stepping back is possible.
  _unlockedFloorId = (locked == floors_.begin() ? locked : locked - 1)->Id;
  if (const auto left = std::ranges::find(floors_, selected_.Id, &CLS_TowerInfo::Id);
      isBackgroundRefresh() && left != floors_.end())
    return select(*left);
  // If no floor has this state, the search returns the end, and the minimum turns that into the
  // last floor.
  const auto next = std::min(std::ranges::find(floors_, 已解锁, &CLS_TowerInfo::TowerState), floors_.end() - 1);
  mScrollTower->MoveIconToIndex(int(next - floors_.begin()), {}, 0.5);
  select(*next);
}

void Page_ActivityTower::select(const CLS_TowerInfo& floor) {
  // Must come before refill(), because the rows compare their id with `selected_` to draw the
  // highlight.
  selected_ = floor;
  mScrollTower.refill();
  const auto* config = ActivityTowerHelp::GetConfig(floor);
  if (!config) return;
  const auto* stage = ConfigUtil::mConfigStageData.find(config->StageId);
  Txt_TowerNow.say("tower_tier", floor.Id);
  Txt_LingPai_Cost.show(config->Cost);
  Txt_Power.say("tower_recommend_score", stage ? stage->Battleforce : 0);
  UIDataManager::SetButtonToGrey(*Btn_Enter, ButtonType::yellow5, floor.TowerState != 未解锁);

  const auto enemies = enemiesOf(stage);
  _headIcon.show(enemies, [&](Com_BustHeadIcon& bust, const auto& entry) {
    const auto& monster = *entry;
    bust.SetBustHeadIcon(monster.Warriorid, monster.Level);
  });
  // A completed floor shows the award for repeating it; other floors show the award for the first
  // victory.
  const bool again = floor.TowerState == 已完成;
  Txt_RewardText.say(again ? "tower_present_Award" : "LangIns_0225_58");
  Tran_RewardList->show(parseAwards(again ? config->Award : config->FirstAward));
  showMilestone();
}

// Shows the next special award (ConfigTower::ExpectAward) and the floor that gives it. Ignores the top floor.
void Page_ActivityTower::showMilestone() {
  const auto& floors = ConfigUtil::mConfigTowerData;
  for (const auto& floor : floors) {
    // Starts at the highest selectable floor itself, not at the one after it. The first row in
    // table order with an award wins, so the order of the table matters.
    if (floor.Id < _unlockedFloorId || &floor == floors.end() - 1) continue;
    const auto award = parseAwards(floor.ExpectAward);
    if (award.empty()) continue;
    Txt_TowerFloor.say("LangIns20190521_131", floor.Id);
    // Shows only the first award of the list, and hides the area if the icon can't display it.
    return Tran_RewardGeneral.setActive(Tran_GeneralIcon->setItem(award.front()));
  }
  Tran_RewardGeneral.setActive(false);
}

void Page_ActivityTower::enter() {
  // Tokens are checked before the floor's state, so a player with too few tokens gets this text
  // even on a locked floor.
  if (lord().TowerToken < UIDataManager::constant(EGlobalId::古塔挑战令牌单次消耗)) return prompt("LangIns_20190628_057");
  if (selected_.TowerState == 未解锁) return;
  BattleManager::gMapId = selected_.Id;
  levels::goToBattle(
      ETeamType::武神塔, [floor = selected_.Id] { GameMsgHandler::RequestTowerBattle(floor); },
      [] { MainManager::OpenUI().OpenTower(); });
}
