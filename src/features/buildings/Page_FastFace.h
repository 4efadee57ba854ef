#pragma once
// A small panel over something that takes time: what is left of it, what ending it now costs, and the speed-ups that the player holds.
#include "data/building_types.h"
#include "protocol/economy/Speedup.h"
#include "ui/Com_Time.h"
#include "ui/ScrollList.h"

struct FastData {
  BuildSystemType m_eBuildState{};  // Fief: a building, Science: research
  int m_iPos = 0, m_iId = 0;        // the building's place, the science
  std::int64_t m_Time = 0;          // milliseconds that are left
  std::int64_t m_lAllTime = 0;      // seconds of the whole
  std::int64_t m_iNumber = 0;       // gold, to end it now
  std::vector<CLS_ShopGoodsInfo> m_FastList;
};

class SolFastIcon : public UIBase {
public:
  void SetItemData(const CLS_ShopGoodsInfo& item);

  Button Btn_FastBtn{this, "Btn_FastBtn"};
  CLS_ShopGoodsInfo item;

private:
  Tran Tran_ItemIcon{this, "Tran_ItemIcon"};
  Ref<class Com_PropIcon> mPropIcon;
};

class Page_FastFace : public UIRefreshed<FastData> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const FastData& data) override;

private:
  Tran Tran_Erji{this, "Tran_Erji"};
  Slider Sld_Time{this, "Sld_Time"};
  Tran Tran_Sugar{this, "Tran_Sugar"};
  Text Txt_NeedNum{this, "Tran_Sugar/Txt_NeedNum"}, Txt_Show{this, "Txt_Show"};  // its price, or that it is free
  Button Btn_Fast{this, "Btn_Fast"}, Btn_CloseBtn{this, "Btn_CloseBtn"};
  Tran RImg_Scroll{this, "RImg_Scroll"};
  RowTemplate<SolFastIcon> Sol_FastIcon{this, "Sol_FastIcon"};
  ScrollList<SolFastIcon> m_ScrollList{*this, RImg_Scroll, Sol_FastIcon, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};

  FastData m_FastData;
  Ref<Com_Time> m_time;

  void FastBtnOnClick();
  void use(std::int32_t item);
};
