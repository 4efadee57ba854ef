#pragma once
// Dialog to speed up a job: the remaining time, the price to finish now, and the player's speed-up items.
#include "data/building_types.h"
#include "layouts/Page_FastFace.h"
#include "protocol/economy/Speedup.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

struct FastData {
  BuildSystemType m_eBuildState{};  // Fief: construction of a building; Science: research
  int m_iPos = 0, m_iId = 0;        // m_iPos: id of the building site; m_iId: type of the science
  std::int64_t m_Time = 0;          // remaining time in milliseconds
  std::int64_t m_lAllTime = 0;      // total time in seconds
  std::int64_t m_iNumber = 0;       // price to finish now
  std::int64_t m_iNowNumber = 0;    // the player's ingots
  std::vector<CLS_ShopGoodsInfo> m_FastList;
  std::string m_sIcon, m_sState;  // icon and text of the job. If one is empty, the layout's default stays
};

class SolFastIcon : public layout::SolFastIcon<> {
public:
  void SetItemData(const CLS_ShopGoodsInfo& item);

  CLS_ShopGoodsInfo item;

private:
  Ref<class Com_PropIcon> mPropIcon;
};

class Page_FastFace : public layout::Page_FastFace<UIRefreshed<FastData>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const FastData& data) override;
  void onUpdate() override;

private:
  Widget<Com_Time> m_time{this, "Sld_Time/Tran_TimeParent"};
  ScrollList<SolFastIcon> m_ScrollList{
      *this, RImg_Scroll, Sol_FastIcon, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};

  FastData m_FastData;
  int mTime = 0;  // the job can be finished for free if at most this many seconds remain

  bool costs() const { return m_time->GetTime() > mTime; }
  void FastBtnOnClick();
  void use(std::int32_t item);
};
