#pragma once
// Map of the story. Shows one section with its stations (levels), the chests that the player gets for stars, and his stamina.
#include "features/story/SolStoryLevelSation.h"
#include "layouts/Page_StoryLevel.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SectionStars.h"
#include "ui/SolAwordItem.h"

struct ConfigSection;

// Entry in the list of the story's sections.
class SolSectionItem : public layout::SolSectionItem<> {
public:
  void show(const ConfigSection& section, bool reached);

  RowAction<> chosen{this, Btn_SectionItem};
};

class Page_StoryLevel : public layout::Page_StoryLevel<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload&) override;

private:
  Rows<SolStoryLevelSation> mSolBtnList{Sol_StoryLevelSation};

  Widget<SectionStars> Tran_Stars{this, "Tran_Stars"};

  ScrollList<SolSectionItem> mSectionScroll{
      *this, Tran_SectionParent, Sol_SectionItem, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};

  const ConfigSection* section_ = nullptr;  // the section that is shown
  bool mIsGoto = false;                     // true: a link leads to a station; opens it when the server has sent the section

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
