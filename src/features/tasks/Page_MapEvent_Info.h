#pragma once
// Sends generals on an affair, one for each slot; then shows how far they are. The better they fit, the sooner they are back.
#include <optional>

#include "data/UserDataManager.h"
#include "features/tasks/SolMapEventWarriorItem.h"
#include "protocol/world/Affairs.h"
#include "ui/AwardIcons.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigAffairs;

class Page_MapEvent_Info : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  Image Img_icon{this, "Tran_ui_l/Img_icon"};
  Text Txt_desc{this, "Tran_ui_l/Txt_desc"};
  AwardIcons Tran_award{this, "Tran_ui_l/Tran_award", "Sol_AwordItem"};
  Text Txt_level{this, "Tran_ui_r/Txt_level"}, Txt_awardExp{this, "Tran_ui_r/Txt_awardExp"};
  RowTemplate<SolMapEventWarriorItem> Sol_MapEventWarriorItem{this, "Tran_ui_r/Tran_warrior/Sol_MapEventWarriorItem"};
  Rows<SolMapEventWarriorItem> slots_{Sol_MapEventWarriorItem};
  Text Txt_time{this, "Tran_ui_r/Txt_time"}, Txt_pro{this, "Tran_ui_r/Txt_pro"};
  Slider Img_timePro{this, "Tran_ui_r/Img_timePro"};
  Button Btn_begin{this, "Tran_ui_r/Btn_begin"};
  Text Txt_begin{this, "Tran_ui_r/Btn_begin/Txt_begin"};

  Tran Tran_tools{this, "Tran_ui_d/Tran_tools"};  // until they have gone
  Button Btn_check{this, "Tran_ui_d/Tran_tools/Btn_check"}, Btn_auto{this, "Tran_ui_d/Tran_tools/Btn_auto"};
  Tran Tran_Screening{this, "Tran_Screening"};
  Image Img_CloseScreening{this, "Tran_Screening/Img_CloseScreening"};
  Toggle jobs_[4]{{this, "Tran_Screening/ScreeningWar/Tog_allSoldiers"},  // the others by their arm
                  {this, "Tran_Screening/ScreeningWar/Tog_Infantry"},
                  {this, "Tran_Screening/ScreeningWar/Tog_Cavalry"},
                  {this, "Tran_Screening/ScreeningWar/Tog_Archer"}};
  Button Btn_FigSorting{this, "Tran_Screening/ScreeningWar/Btn_FigSorting"};
  Image Img_FigSorting{this, "Tran_Screening/ScreeningWar/Btn_FigSorting/Img_FigSorting"};
  Text Txt_nobody{this, "Tran_ui_d/Txt_nobody"};
  Tran Tran_freeList{this, "Tran_ui_d/Tran_freeList"};
  ScrollList<Com_HeroHeadIcon> freeList_{
      *this,
      Tran_freeList,
      "Com_HeroHeadIcon",
      {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(112, 128)}};

  CLS_Affairs mCurData;
  const ConfigAffairs* mDataConfig = nullptr;
  std::vector<Warrior> chosen_;  // by slot
  std::size_t mSelectIndex = 0;
  std::vector<Warrior> mScreeningList;  // who is listed as free
  bool strongestFirst_ = false;

  bool isOpen() const;  // for generals
  void refreshState(const CLS_Affairs& affair);
  void refreshItem();
  void refreshTime();
  std::vector<Warrior> pool() const;
  void listFree(std::optional<int> filter = {});  // a place in jobs_
  void sortByPower();
  void emptySlot();
  void AffairsItemClick(std::size_t slot);
  void FreeItemClick(Warrior general);
  void AutoChoose();
  void act();
  void begin();
};
