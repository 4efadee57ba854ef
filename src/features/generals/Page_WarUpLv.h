#pragma once
// A general learns from up to eight others, who are used up for it.
#include "features/generals/Com_UpLvIcon.h"
#include "features/generals/Com_WarriorFilter.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Page_WarUpLv : public UIRefreshed<CLS_WarriorInfo> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const CLS_WarriorInfo& general) override;

private:
  static constexpr int AddTotal = 8;

  Tran Tran_UIHead{this, "Tran_UIHead"};
  Control<Com_HeroHeadIconBig> mWarriorIcon{this, "Tran_UpLv/Tran_HeroIcon"};
  Tran Tran_HeroMiddle{this, "Tran_UpLv/Tran_HeroMiddle"};  // for effects
  Text Txt_Level{this, "Tran_UpLv/Txt_Level"}, Txt_WarAddExp{this, "Tran_UpLv/Txt_WarAddExp"};
  Slider Img_Base{this, "Tran_UpLv/Img_Base"}, Img_Add{this, "Tran_UpLv/Img_Add"};  // what he knows, and will know
  RowTemplate<Com_UpLvIcon> slot_{this, "Tran_UpLv/Tran_Icons/Com_UpLvIcon"};
  Text Txt_Cost{this, "Tran_UpLv/Txt_Cost"};
  Button Btn_UpLv{this, "Tran_UpLv/Btn_UpLv"}, Btn_Quick{this, "Tran_UpLv/Btn_Quick"};
  Button Btn_LeftExcHero{this, "Tran_UpLv/Btn_LeftExcHero"}, Btn_RightExcHero{this, "Tran_UpLv/Btn_RightExcHero"};
  Control<Com_WarriorFilter> filters{this, "Tran_Warrior/Com_WarriorFilter"};
  Text Txt_HeroNum{this, "Tran_Warrior/Txt_HeroNum"};
  Tran RImg_WarriorPar{this, "Tran_Warrior/RImg_WarriorPar"};
  Text Txt_Nobody{this, "Tran_Warrior/Txt_Nobody"};

  Rows<Com_UpLvIcon> mUpLvList{slot_};
  ScrollList<Com_HeroHeadIconBig> mWarriorList{
      *this, RImg_WarriorPar, "Com_HeroHeadIconBig", {.cellsize = glm::vec2(132, 174), .ConstraintCount = 4}};

  WarriorFilter filter_{.materialApart = false};
  Warrior mWariorData;           // who learns
  WarriorList mWarriorListData;  // who may be used up, and who can't
  WarriorList mUpLvListData;     // chosen
  bool bRareWarn = true;
  bool waiting_ = false, bSuccessMsg = false;  // the result shows once the effects are over, and the answer has come

  void showAll(bool fromStart);
  void showLearner();
  int experience() const;  // with all that are chosen
  int cost() const;
  bool usable(const CLS_WarriorInfo& general) const;
  bool isFull() const;
  bool isChosen(std::int64_t id) const;
  void ClickWarriorHero(const Warrior& general);
  void ClickQuickAdd();
  void ClickHeroUpLv();
  void send();
  Task<> PlayEffect();
  void ShowSuccessInfo();
  void step(int by);
};
