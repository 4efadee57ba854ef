#include "features/worldmap/Page_CollectionList.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/battles.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "data/unlocks.h"
#include "engine/split.h"
#include "features/worldmap/WorldMapManager.h"
#include "features/worldmap/resource_points.h"
#include "handlers/Grab.h"
#include "net/current_request.h"
#include "protocol/battle/Pve.h"
#include "stores/TrivaldCollectPro.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_CollectionList> screen{EUIOderType::SupUI};

using namespace resource_points;

Page_CollectionList::Heads::Setup Page_CollectionList::sideBySide() {
  return {.scrolltype = Heads::ScrollType::horizontal, .cellsize = glm::vec2(136, 174)};
}

void Page_CollectionList::OnLoadedUIObj() {
  setOnClick([this] { OnClose(); }, Btn_Close);
  setOnClick([this] { OnClickFight(); }, Img_state);
  setOnClick([this] { send(C2G_Grab_GiveUp{.Id = grabId}); }, Btn_Sure);
  setOnClick([this] { Tran_GiveUp.setActive(false); }, Btn_Cancle);
  listen([this](const G2C_Grab_Info& info) { ShowDetails(info); });
  onCarriedOut<G2C_Grab_GiveUp>([this] {
    OnClose();
    GameMsgHandler::GetMyCollect();
    GameMsgHandler::GetCollectList();
  });
  listen<G2C_Grab_Mine>([this] { showOwn(); });
  refreshWhenPointIsLost(*this);
  showOwn();
  showView();
}

// Requests the details of a point, or the list of the player's own points. Callers don't send this request themselves, because
// the answer mustn't arrive before the dialog is open.
void Page_CollectionList::onRefresh(const Payload& data) {
  const auto* point = data.get<std::int32_t>();
  bAllMine = !point;
  if (point) showTableData(*point);
  point ? requestPoint(*point) : GameMsgHandler::GetMyCollect();
  showView();
}

void Page_CollectionList::showView() {
  Tran_Scroll.setActive(bAllMine && grabId == 0);
  Tran_Info.setActive(grabId != 0);
  Tran_GiveUp.setOpen(false);
}

void Page_CollectionList::showOwn() {
  const auto& own = TrivaldCollectPro::Instance().myCollectList;
  Txt_None.setActive(own.empty());
  mScroll.show(own, &SolGrabItem::SetData);
}

void Page_CollectionList::OnClose() {
  if (!bAllMine || grabId == 0) return MainManager::UI().CloseUI(*this);
  grabId = 0;
  Txt_Info_Time.say("");
  showView();
}

// --- details of a point

// Shows the point's data from the design tables. When the server has answered, ShowDetails() also shows which player holds the
// point.
const ConfigStage* Page_CollectionList::showTableData(std::int32_t point) {
  const auto* row = ConfigUtil::mConfigMapResourceData[point];
  const auto* stage = row ? ConfigUtil::mConfigStageData[row->StageId] : nullptr;
  if (!stage) return nullptr;
  grabId = point;
  Txt_Info_Name.say(row->Name);
  Txt_PowerNum.say("ZiYuanZhanLi_tips_01", stage->Battleforce);
  Txt_Info_Yield.show(yieldOf(*row));
  if (row->Type >= 1 && row->Type <= 4) Img_Info_Icon.show("ui_zycj_icon_0" + std::to_string(5 - row->Type));
  Txt_Info_Owner.show("");
  Txt_Info_Time.say("");
  for (auto* heads : {&mMainScroll, &mReinforceScroll}) heads->show(0, {});
  Img_state.setActive(false);
  Txt_Reserve.setActive(false);
  return stage;
}

void Page_CollectionList::ShowDetails(const G2C_Grab_Info& info) {
  if (isBackgroundRefresh() && info.Id != grabId) return;  // the player has left the details of this point in the meantime
  const auto* stage = showTableData(info.Id);
  if (!stage) return;
  bMyCollect = info.PalyerId == UserDataManagerClient::GetPuid();
  MainManager::Goto().mTmpString = info.Name;
  showView();
  if (!bMyCollect) Tran_GiveUp.setActive(false);  // another player may have taken the point

  Txt_Info_Owner.show(info.PalyerId > 0 ? holderText(info.Name, info.GuildName) : freePointText("LangIns20190521_86"));
  Tran_Info_Time.setActive(info.PalyerId > 0);
  showHoldingTime(Txt_Info_Time, info.PalyerId, info.EndTime, "0시간 0분 0초");
  showDefenders(info, stage->Name);
  Txt_Reserve.setActive(mReinforceScroll.count() > 0);

  Img_state.setActive(true);
  Img_state.show(bMyCollect ? "ui_zycj_button_fangqi" : "ui_zycj_button_zhanling");
  Txt_state.say(bMyCollect ? "Collect_GiveUp" : "Collect_Take");
}

// Shows the generals who defend the point: the holder's generals, or guards if nobody holds the point. The positions of the
// holder's generals start at 0, those of the guards start at 1.
void Page_CollectionList::showDefenders(const G2C_Grab_Info& info, const std::string& guards) {
  constexpr int inFront = 6;
  std::vector<CLS_WarriorInfo> front, reserve;
  if (info.PalyerId > 0) {
    int power = 0;
    for (const auto& [position, general] : info.DictWarrior) {
      (position < inFront ? front : reserve).push_back(general);
      power += general.CombatPower;
    }
    Txt_PowerNum.say("ZiYuanZhanLi_tips_01", power);
  } else {
    for (const auto entry : split(guards, '|'))
      if (const auto guard = splitInts(entry, '_'); guard.size() == 2 && ConfigUtil::mConfigMonsterData[guard[0]])
        (guard[1] <= inFront ? front : reserve).push_back({.Id = -1, .ConfigId = guard[0]});
  }
  for (const auto& [list, generals] : {std::pair{&mMainScroll, front}, {&mReinforceScroll, reserve}})
    list->show(int(generals.size()), [generals](Com_HeroHeadIconBig& head, int index) {
      auto general = generals[std::size_t(index)];
      general.Lock = false;  // hides the lock, which only matters to the general's owner
      head.SetHeroHeadIcon(general, {}, {});
    });
}

void Page_CollectionList::OnClickFight() {
  if (bMyCollect) return Tran_GiveUp.setActive(true);
  const auto* privileges = UIDataManager::GetVipPrivilege();
  const auto held = std::ssize(TrivaldCollectPro::Instance().myCollectList);
  if (privileges && held >= privileges->MapResourceCorpsNum) return prompt("Ins_20190829_046");
  if (TrivaldCollectPro::Instance().fightsLeft < 1) return prompt("LangIns_0306_22");
  TrivaldCollectPro::Instance().choosePoint(grabId);
  MainManager::UI().CloseUI(*this);
  MainManager::OpenUI().OpenPreBattle(ETeamType::资源点系统, GameMsgHandler::SendGrabBattle, [] {
    MainManager::WMap().EnterMapSceneAfterRecive([] { MainManager::UI().open("Page_Collection"); });
  });
}
