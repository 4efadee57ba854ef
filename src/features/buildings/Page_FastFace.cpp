/*
 * Shows the countdown of a job and offers to finish it immediately or to shorten it with items.
 * refresh fills the dialog from a FastData; the answer to a speed-up replaces the time, price and
 * items in a copy and goes through refresh again. On each update, costs compares the countdown
 * with the free time in mTime to switch between the price and the free label. The dialog closes
 * when the countdown ends or the player finishes the job.
 */
#include "features/buildings/Page_FastFace.h"

#include "app/Util.h"
#include "data/global_constants.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "features/buildings/speedup_proposal.h"
#include "handlers/Speedup.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_PropIcon.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

static const Screen<Page_FastFace> screen{EUIOderType::SupUI};

namespace {

// The privilege values are divided by 1000 to match the countdown's seconds, so 300000 gives 300.
// Without a privilege row, and for research, the result is 0, so there is no free time.
int freeSecondsOf(BuildSystemType system) {
  const auto* vip = UIDataManager::GetVipPrivilege();
  if (!vip) return 0;
  switch (system) {
    case BuildSystemType::Fief:
    case BuildSystemType::City: return vip->FreeBiuld / 1000;
    case BuildSystemType::Recruiting: return vip->FreeConscription / 1000;
    default: return 0;
  }
}

}  // namespace

void SolFastIcon::SetItemData(const CLS_ShopGoodsInfo& data) {
  item = data;
  const auto* config = ConfigUtil::mConfigItemData[item.Id];
  Txt_BtnText.show(config ? LanguageManager::GetTextByKey(config->Desc) : "");
  if (!mPropIcon) mPropIcon = MainManager::UI().createUI<Com_PropIcon>(*this, Tran_ItemIcon.node());
  mPropIcon->SetIcon(item.Id, EAwardType::道具, Com_PropIcon::ClickType::click, item.Count,
                     [this](const auto&, Node& tapped) { openAwardTip(*this, tapped, EAwardType::道具, item.Id); });
}

void Page_FastFace::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_Erji, "LangIns_0222_07");
  setOnClick(closer(), Btn_CloseBtn);
  setOnClick([this] { FastBtnOnClick(); }, Btn_Fast);
  listen(DispatcherName::UI_G2C_Player_Speedup, [this](const G2C_Player_Speedup& answer) {
    // Starts from a copy so that the kind of job, its total time, icon and text are kept.
    auto now = m_FastData;
    now.m_Time = answer.EndMs;
    now.m_iNumber = answer.CompleteNeed;
    now.m_FastList = answer.ListItem;
    refresh(now);
  });
}

void Page_FastFace::refresh(const FastData& data) {
  m_FastData = data;
  // Removes used-up items, so that a row disappears after its last item is spent.
  std::erase_if(m_FastData.m_FastList, [](const auto& item) { return item.Count < 1; });
  if (!data.m_sState.empty()) Txt_Dic.show(data.m_sState);
  if (!data.m_sIcon.empty()) MainManager::LoadSprite().setImageSprite(*Img_Icon, data.m_sIcon);
  mTime = freeSecondsOf(data.m_eBuildState);
  const auto ended = [this] {
    MainManager::UI().HidePopUp();  // closes an open confirmation dialog, because the job has ended
    MainManager::UI().CloseUI(*this);
  };
  // m_Time is in milliseconds and m_lAllTime already in seconds; 90500 ms become 90 s by integer
  // division.
  m_time->SetTime(double(data.m_Time / 1000), {.allTime = double(data.m_lAllTime), .slider = &*Sld_Time, .rFunc = ended});
  Txt_NeedNum.show(data.m_iNumber);
  m_ScrollList.show(m_FastData.m_FastList, [this](SolFastIcon& row, const auto& entry) {
    row.SetItemData(entry);
    setOnClick([this, &row] { use(row.item.Id); }, row.Btn_FastBtn);
  });
}

void Page_FastFace::onUpdate() {
  if (!Txt_Show) return;  // the screen is loading or closed
  Tran_Sugar.setActive(costs());
  Txt_Show.setActive(!costs());
}

void Page_FastFace::FastBtnOnClick() {
  const auto& data = m_FastData;
  // The price matters only outside the free time; within it, too few ingots don't stop the
  // request.
  if (costs() && data.m_iNumber > data.m_iNowNumber)
    return MainManager::UI().ShowPopUp(
        Util::StringFormat("Popup_LessItem", UIDataManager::GetEGlobalData(EGlobalId::resource_name_sugar)));
  if (data.m_eBuildState == BuildSystemType::Fief) GameMsgHandler::SendMsgToSeverByFiefBuildFast(data.m_iPos);
  if (data.m_eBuildState == BuildSystemType::Science) GameMsgHandler::SendMsgToSeverByFiefScienceFast(data.m_iId);
  MainManager::UI().CloseUI(*this);
}

// Uses a speed-up item. Asks for confirmation first if the item saves more time than remains.
void Page_FastFace::use(std::int32_t item) {
  const bool science = m_FastData.m_eBuildState == BuildSystemType::Science;
  // Target and kind are copied now, so a confirmation still acts on this job if m_FastData is
  // refreshed meanwhile. Research is identified by its type, other jobs by their site.
  const auto send = [item, target = science ? m_FastData.m_iId : m_FastData.m_iPos,
                     kind = science ? ESpeedup::兵法 : ESpeedup::建筑] {
    GameMsgHandler::Send_Player_Speedup(target, std::vector<CLS_ShopGoodsInfo>{{.Id = item, .Count = 1}}, kind);
  };
  // With 300 seconds left, an item that saves 300 is sent at once, and one that saves 600 asks
  // first.
  if (secondsSavedBy(item) <= m_time->GetTime()) send();
  else MainManager::UI().ShowPopUp("Popup_ReqWasteTime", ePopUpType::TypeCancelOK, send);
}
