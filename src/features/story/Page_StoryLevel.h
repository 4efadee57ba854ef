#pragma once
// The story's map: one section with its stations, the chests that its stars open, and the stamina that its battles take.
#include "features/story/SolStoryLevelSation.h"
#include "ui/RecoveryClock.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SectionStars.h"
#include "ui/SolAwordItem.h"

struct ConfigSection;

// A section in the list of all, as a hanging scroll.
class SolSectionItem : public UIBase {
public:
  void show(const ConfigSection& section, bool reached);

  RowAction<> chosen;

protected:
  void OnLoadedUIObj() override;

private:
  Image Btn_SectionItem{this, "Btn_SectionItem"};
  Text Txt_SectionNumber{this, "Btn_SectionItem/Txt_SectionNumber"}, Txt_SectionName{this, "Btn_SectionItem/Txt_SectionName"};
};

class Page_StoryLevel : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload& data) override;

private:
  Image Img_bgd{this, "Img_bgd"}, Img_Map{this, "Img_Map"};
  Tran Tran_Hud{this, "Tran_Hud"}, Tran_LevelUp{this, "Tran_LevelUp"};
  RowTemplate<SolStoryLevelSation> Sol_StoryLevelSation{this, "Img_Map/Sol_StoryLevelSation"};
  Rows<SolStoryLevelSation> mSolBtnList{Sol_StoryLevelSation};

  Text Txt_tili{this, "Tran_Power/Txt_tili"};
  RecoveryClock Txt_remainTiliTime{this, "Tran_Power/Txt_remainTiliTime"};
  Button Btn_AddTili{this, "Tran_Power/Btn_AddTili"};

  Button Btn_Normal{this, "Btn_Normal"}, Btn_Hard{this, "Btn_Hard"};
  Image Img_Select_Nor{this, "Btn_Normal/Img_Select_Nor"}, Img_Select_Hard{this, "Btn_Hard/Img_Select_Hard"};
  Text Txt_Nor{this, "Btn_Normal/Txt_Nor"}, Txt_Hard{this, "Btn_Hard/Txt_Hard"};
  Image Img_NRed{this, "Btn_Normal/Img_NRed"}, Img_HRed{this, "Btn_Hard/Img_HRed"};
  Button Btn_Left{this, "Btn_Left"}, Btn_Right{this, "Btn_Right"}, Btn_Sction{this, "Btn_Sction"};
  Image Img_LRed{this, "Btn_Left/Img_LRed"}, Img_RRed{this, "Btn_Right/Img_RRed"};

  Control<SectionStars> Tran_Stars{this, "Tran_Stars"};
  Tran Tran_GeneralNode{this, "Tran_GeneralNode"};
  Control<SolAwordItem> Tran_GeneralIcon{this, "Tran_GeneralNode/Tran_GeneralIcon"};

  Tran Tran_Section{this, "Tran_Section"}, Tran_SectionParent{this, "Tran_Section/Tran_SectionParent"};
  Button Btn_CloseSection{this, "Tran_Section/Btn_CloseSection"};
  RowTemplate<SolSectionItem> Sol_SectionItem{this, "Tran_Section/Sol_SectionItem"};
  ScrollList<SolSectionItem> mSectionScroll{
      *this, Tran_SectionParent, Sol_SectionItem, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};

  const ConfigSection* section_ = nullptr;  // that shows
  bool mIsGoto = false;                     // a link leads to a station of the section that is on its way

  bool hard() const;
  void Init();
  void followLink();
  void showStations(const ConfigSection& section);
  void RefreshButtonShow(bool isNormal);
  void FreshPower();
  void CheckRedPoint();
  void CheckGuide();
  void OpenTips();

  void FreshAwardBox();
  void OnBoxClick(int chest);

  bool RefreshSctionInfo(std::int32_t sectionId, bool showTips);
  void chooseHard();
  void openPicker();
  void closePicker();
};
