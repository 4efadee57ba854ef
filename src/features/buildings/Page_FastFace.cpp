#include "features/buildings/Page_FastFace.h"

#include "app/DispatcherName.h"
#include "engine/script/hook.h"
#include "features/buildings/speedup_proposal.h"
#include "handlers/Speedup.h"
#include "ui/Com_PropIcon.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"
#include "ui/award_tip.h"

static const Screen<Page_FastFace> screen;

void SolFastIcon::SetItemData(const CLS_ShopGoodsInfo& data) {
  item = data;
  if (!mPropIcon) mPropIcon = MainManager::UI().createUI<Com_PropIcon>("Com_PropIcon", *this, &Tran_ItemIcon.node());
  mPropIcon->SetIcon(item.Id, EAwardType::道具, Com_PropIcon::ClickType::click, item.Count,
                     [this](const auto&, Node& tapped) { openAwardTip(*this, tapped, EAwardType::道具, item.Id); });
}

void Page_FastFace::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_Erji, "LangIns_0222_07");
  setOnClick([this] { MainManager::UI().CloseUI(*this); }, Btn_CloseBtn);
  setOnClick([this] { FastBtnOnClick(); }, Btn_Fast);
  listen(DispatcherName::UI_G2C_Player_Speedup, [this](const Payload& data) {
    const auto* answer = data.get<G2C_Player_Speedup>();
    if (!answer) return;
    auto now = m_FastData;
    now.m_Time = answer->EndMs;
    now.m_iNumber = answer->CompleteNeed;
    now.m_FastList = answer->ListItem;
    refresh(now);
  });
}

void Page_FastFace::refresh(const FastData& data) {
  HOTFIX(this, data);
  m_FastData = data;
  std::erase_if(m_FastData.m_FastList, [](const auto& item) { return item.Count < 1; });
  if (!m_time) m_time = MainManager::UI().createUI<Com_Time>("Com_Time", *this, &Sld_Time.node());
  m_time->SetTime(double(data.m_Time / 1000), {.allTime = double(data.m_lAllTime), .slider = &*Sld_Time, .rFunc = [this] { MainManager::UI().CloseUI(*this); }});
  Tran_Sugar.setActive(data.m_iNumber > 0);
  Txt_Show.setActive(data.m_iNumber <= 0);
  Txt_NeedNum->setText(std::to_string(data.m_iNumber));
  m_ScrollList.show(int(m_FastData.m_FastList.size()), [this](SolFastIcon& row, int i) {
    row.SetItemData(m_FastData.m_FastList[std::size_t(i)]);
    setOnClick([this, &row] { use(row.item.Id); }, row.Btn_FastBtn);
  });
}

void Page_FastFace::FastBtnOnClick() {
  HOTFIX(this);
  const auto finish = [this, data = m_FastData] {
    if (data.m_eBuildState == BuildSystemType::Science) GameMsgHandler::Send_Science_Fast(data.m_iId);
    else GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(data.m_iPos, ESpeedupType::快速完成);
    MainManager::UI().CloseUI(*this);
  };
  if (m_FastData.m_iNumber <= 0) return finish();
  GameHelper::ShowComPurchaseWindow().LoadTitle("LangIns_0222_07").LoadWarningTips("Popup_FinishNow").LoadIngotInfo(m_FastData.m_iNumber).SetSureBtnClickCallback(finish);
}

// Asks before time is wasted.
void Page_FastFace::use(std::int32_t item) {
  HOTFIX(this, item);
  const bool science = m_FastData.m_eBuildState == BuildSystemType::Science;
  const auto send = [item, target = science ? m_FastData.m_iId : m_FastData.m_iPos, kind = science ? ESpeedup::兵法 : ESpeedup::建筑] {
    GameMsgHandler::Send_Player_Speedup(target, std::vector<CLS_ShopGoodsInfo>{{.Id = item, .Count = 1}}, kind);
  };
  if (secondsSavedBy(item) <= m_time->GetTime()) send();
  else MainManager::UI().ShowPopUp("Popup_ReqWasteTime", ePopUpType::TypeCancelOK, send);
}
