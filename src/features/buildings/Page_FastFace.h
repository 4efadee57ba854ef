#pragma once
// A small panel over something that takes time: what is left of it, what ending it now costs, and the speed-ups that the player
// holds.
#include "data/building_types.h"
#include "layouts/Page_FastFace.h"
#include "protocol/economy/Speedup.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

struct FastData {
  BuildSystemType m_eBuildState{};  // Fief: a building, Science: research
  int m_iPos = 0, m_iId = 0;        // the building's place, the science
  std::int64_t m_Time = 0;          // milliseconds that are left
  std::int64_t m_lAllTime = 0;      // seconds of the whole
  std::int64_t m_iNumber = 0;       // gold, to end it now
  std::int64_t m_iNowNumber = 0;    // what the player has to pay with
  std::vector<CLS_ShopGoodsInfo> m_FastList;
  std::string m_sIcon, m_sState;  // of what goes on; empty: as in the template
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
  int mTime = 0;  // the last seconds, which cost nothing

  bool costs() const { return m_time->GetTime() > mTime; }
  void FastBtnOnClick();
  void use(std::int32_t item);
};
