/*
 * Builds the menu for a tapped map object and carries out the operation that the player picks.
 * refresh() gets the list of buttons from one of the operationsOn() overloads and remembers the
 * slot, base or army uid that the operation will need. OnBtnClick() closes the menu and uses these
 * members to open the next dialog or send a request. Meanwhile onLateUpdate() keeps the menu over
 * the object and closes it once the object is gone.
 */
#include "features/exile/Page_StateInfo.h"

#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/tables/items.h"
#include "features/buildings/CityManager.h"
#include "features/exile/ExileArmyManager.h"
#include "features/exile/ExileArmyMarchLineComponent.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/Exile.h"
#include "stores/ExileArmyData.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/world_anchor.h"

static const Screen<Page_StateInfo> screen{EUIOderType::SupUI};

using enum ECityOperation;

namespace {

// Besides real strangers' bases, refresh() offers this list for any base while the guided tour
// runs.
const std::vector onStrangers{掠夺, 城池信息, 侦查};

using UIDataManager::constant;

// Asks the player whether he wants to move his base to this slot. A move uses up an item, the relocation order. If the player has
// none, he pays gold or ingots instead.
void askToMove(ExileMap map, int slot) {
  if (!ExileArmyManager::checkMove()) return;
  constexpr int moveOrder = 902;
  const auto* order = ConfigUtil::mResourceItemConfigData[moveOrder];
  if (!order) return;
  // Captures the map and slot by value, because it runs after a dialog is confirmed, when the menu
  // is already closed.
  const auto move = [=] { GameMsgHandler::SendExile_Move(map.StateId, ExileArmyTool::GetCityStateIndex(map, slot)); };
  if (UserDataManagerClient::GetItemNumer(order->ItemId) > 0)
    return MainManager::UI().ShowPopUpShop({.Text = "LiuWangJun_45",
                                            .TextTitle = "LiuWangJun_47",
                                            .commonIcon = moveOrder,
                                            .PopType = ePopUpType::TypeCancelOK,
                                            .OKButtonClick = move});
  const std::int64_t amount = constant(EGlobalId::固定迁城令单次购买数量);
  // The price is the product of all three factors: an amount of 2, a ratio of 10 and a price of 5
  // would give 100.
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(order->ItemId, EAwardType::道具, amount)
      .LoadIngotInfo(amount * constant(EGlobalId::元宝转换金币比例) * constant(EGlobalId::固定迁城令购买价格))
      .SetSureBtnClickCallback(move);
}

// Jumps to the army and taps it for the player. The callback looks the march line up by uid when
// it runs, since the line or its box may not exist then.
void showArmy(std::int64_t uid) {
  MainManager::ExileArmy().JumpToArmyPos(uid, false, [uid] {
    if (const auto* line = MainManager::ExileArmy().GetMarchLineComponent(uid); line && line->mArmyBoxCmp)
      line->mArmyBoxCmp->ItemClick();
  });
}

}  // namespace

// The narrowest relation is tested first: a free slot, the player's own base, a stranger's base.
// What remains is a clan member's base, where the first button depends on the army that the player
// has sent there: none gives 支援, one stationed as support gives 召回, and one in another state gives
// 驻守队伍.
std::vector<ECityOperation> operationsOn(const std::optional<CLS_ExileInfoSimple>& base) {
  if (!base) return {迁城};
  if (ExileArmyData::IsSelf(*base)) return {进城, 城池信息};
  if (!ExileArmyData::IsSameGuide(*base)) return onStrangers;
  const auto* sent = ExileArmyData::Instance().GetUserArmyAttData(base->Puid);
  return {!sent ? 支援 : sent->ArmyState == EExileArmyState::支援驻扎中 ? 召回 : 驻守队伍, 城池信息};
}

// The test for a return comes first, so a returning army can be sped up but not recalled. An empty
// result means a menu without operations.
std::vector<ECityOperation> operationsOn(EExileArmyState army) {
  if (isReturning(army)) return {加速};
  if (isMarching(army)) return {召回, 加速};
  if (army == EExileArmyState::摸金寻宝驻扎中) return {召回};
  return {};
}

void SolStateEvent::InitData(ECityOperation type) {
  // Indexed by the value of ECityOperation, so both must keep the same order and length. For
  // example, 迁城 is 3 and takes the fourth pair, "ui_ccxx_icon18".
  static constexpr std::pair<const char*, const char*> looks[]{
      {"ui_lwj_icon03", "LiuWangJun_26"},   {"ui_ccxx_icon10", "LiuWangJun_27"}, {"ui_ccxx_icon08", "LiuWangJun_28"},
      {"ui_ccxx_icon18", "LiuWangJun_47"},  {"ui_ccxx_icon13", "LiuWangJun_37"}, {"ui_ccxx_icon12", "LiuWangJun_4_2"},
      {"ui_ccxx_icon11", "LiuWangJun_4_3"}, {"ui_ccxx_icon14", "LiuWangJun_52"}, {"ui_ccxx_icon19", "LiuWangJun_51"},
  };
  mOperationType = type;
  const auto& [sprite, label] = looks[int(type)];
  Img_CityInfoBtn.show(sprite);
  Txt_CityInfoName.say(label);
}

void Page_StateInfo::OnLoadedUIObj() {
  setOnClick([this] { OnClick(); }, Img_bg);
  setOnClick([this] { OnCollectClick(); }, Btn_Collect);
  Btn_Collect.setActive(false);
}

void Page_StateInfo::refresh(const Ref<ExileMapObject>& tapped) {
  tapped_ = tapped;
  // Without this reset, an army tapped after a base would keep that base and could show its
  // collect button.
  base_ = {};
  const auto& data = ExileArmyData::Instance();
  std::vector<ECityOperation> operations;
  if (const auto* slot = dynamic_cast<ExileArmyCityComponent*>(tapped.get())) {
    slot_ = slot->mIndex;
    base_ = slot->mExileInfo;
    const auto* sent = base_ ? data.GetUserArmyAttData(base_->Puid) : nullptr;
    armyUid_ = sent ? sent->ArmyUid : 0;
    operations = operationsOn(base_);
  } else if (const auto* army = dynamic_cast<ExileArmyArmyBoxComponent*>(tapped.get())) {
    armyUid_ = army->mArmyUid;
    operations = operationsOn(army->mState);
  }
  auto& tour = SystemGuideManager::Instance();
  const bool guided = tour.IsDoExileSysGuide();
  if (guided && base_) operations = onStrangers;

  // Only another player's base that isn't bookmarked yet can be collected, and not during the
  // tour.
  Btn_Collect.setActive(!guided && base_ && !data.IsSelf(*base_) && !data.mDictExileCollect.contains(base_->Puid));
  mStateEvent.show(operations, [&](SolStateEvent& button, const auto& entry, int index) {
    button.InitData(entry);
    button.node().name = "Btn_" + std::to_string(index);
    // Reads the type from the row at the click, so a row that is filled again acts on its latest
    // operation.
    setOnClick([this, &button] { OnBtnClick(button.mOperationType); }, button.node());
  });
  // Places the menu at once, before the tour goes on.
  onLateUpdate();
  if (guided) tour.Resume();
}

void Page_StateInfo::onLateUpdate() {
  // The outer optional is empty until the first refresh(). The inner reference becomes null when
  // the object leaves the map, which closes the menu.
  if (!tapped_) return;
  if (!*tapped_) return OnClick();
  placeOver(*Tran_StateInfo, (*tapped_)->mPos());
  keepInParent(*Tran_StateInfo);
}

void Page_StateInfo::OnBtnClick(ECityOperation operation) {
  // Closes the menu before another dialog opens. The code below still reads members, so the page
  // object has to outlive this call.
  OnClick();
  auto& data = ExileArmyData::Instance();
  // These operations pass the base through the shared data, because lineUp() gets just a team type
  // and the scout page gets no argument.
  if (operation == 掠夺 || operation == 支援 || operation == 侦查) {
    data.mCurSecltCityInfo = base_;
    data.SetOtherPos();
  }
  switch (operation) {
    case 掠夺: return ExileArmyManager::lineUp(ETeamType::流亡军进攻);
    case 支援: return ExileArmyManager::lineUp(ETeamType::流亡军支援);
    case 侦查: ExileArmyManager::warnIfNoArmyIsFree(); return MainManager::OpenUI().OpenWith("Page_ExileArmyScout", {});
    case 进城: return MainManager::City().EnterCityScene(CityManager::CityType::FIELD);
    case 城池信息: return MainManager::OpenUI().OpenWith("Page_ExileArmyCityInfo", *base_);
    case 迁城: return askToMove(data.mCur_Exile_MapInfo.value(), slot_);
    case 驻守队伍: return showArmy(armyUid_);
    case 加速: return MainManager::OpenUI().OpenWith("Page_ExileArmySpeedup", armyUid_);
    case 召回:
      // The uid is copied, since the answer to the popup comes after this menu has closed.
      return MainManager::UI().ShowPopUp("LiuWangJun_58", ePopUpType::TypeCancelOK,
                                         [uid = armyUid_] { GameMsgHandler::SendExile_Return(uid); });
  }
}

void Page_StateInfo::OnCollectClick() {
  OnClick();
  if (base_) MainManager::OpenUI().OpenWith("Page_AddCityCollect", *base_);
}

void Page_StateInfo::OnClick() { MainManager::UI().CloseUI(*this); }
