#pragma once
// Sends generals on an affair, one for each slot; then shows how far they are. The better they fit, the sooner they are back.
#include "data/UserDataManager.h"
#include "protocol/world/Affairs.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigAffairs;

class SolMapEventWarriorItem : public UIBase {  // a slot
public:
  void show(int job, const Warrior& general, bool chosen, std::function<void()> tapped);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_warJob{this, "Img_warJob"}, Img_accord{this, "Img_accord"};  // what it wants; he is that
  Control<Com_HeroHeadIcon> head_{this, "Tran_head/Com_HeroHeadIcon"};
  Image Img_sclect{this, "Img_sclect"};
  std::function<void()> tapped_;
};

class Page_MapEvent_Info : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  Image Img_icon{this, "Tran_ui_l/Img_icon"};
  Text Txt_desc{this, "Tran_ui_l/Txt_desc"};
  Text Txt_level{this, "Tran_ui_r/Txt_level"}, Txt_awardExp{this, "Tran_ui_r/Txt_awardExp"};
  RowTemplate<SolMapEventWarriorItem> Sol_MapEventWarriorItem{this, "Tran_ui_r/Tran_warrior/Sol_MapEventWarriorItem"};
  Rows<SolMapEventWarriorItem> slots_{Sol_MapEventWarriorItem};
  Text Txt_time{this, "Tran_ui_r/Txt_time"}, Txt_pro{this, "Tran_ui_r/Txt_pro"};
  Slider Img_timePro{this, "Tran_ui_r/Img_timePro"};
  Button Btn_begin{this, "Tran_ui_r/Btn_begin"};
  Text Txt_begin{this, "Tran_ui_r/Btn_begin/Txt_begin"};

  Tran Tran_ui_d{this, "Tran_ui_d"};  // who is free
  Toggle jobs_[4]{{this, "Tran_ui_d/ScreeningWar/Tog_allSoldiers"},
                  {this, "Tran_ui_d/ScreeningWar/Tog_Infantry"},
                  {this, "Tran_ui_d/ScreeningWar/Tog_Cavalry"},
                  {this, "Tran_ui_d/ScreeningWar/Tog_Archer"}};
  Button Btn_FigSorting{this, "Tran_ui_d/Btn_FigSorting"}, Btn_auto{this, "Tran_ui_d/Btn_auto"};
  Image Img_FigSorting{this, "Tran_ui_d/Btn_FigSorting/Img_FigSorting"};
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
  int job_ = 0;  // of those who are listed; 0: any
  enum class Order { Own, StrongestFirst, WeakestFirst } order_{};

  bool isOpen() const;  // for generals
  void refreshState();
  void refreshItem();
  void refreshTime();
  std::vector<Warrior> pool() const;
  std::vector<Warrior> free() const;
  void AffairsItemClick(std::size_t slot);
  void FreeItemClick(const Warrior& general);
  void AutoChoose();
  void act();
  void begin();
};
