#pragma once
// A section of the Jingzhou levels: its stations, the chests of its stars, and the attempts and tokens that battles take.
#include "features/jingzhou/SolActivityLevelStation.h"
#include "layouts/Page_ActivityLevel.h"
#include "ui/Rows.h"
#include "ui/SectionStars.h"

struct ConfigJingzhouSection;

class Page_ActivityLevel : public layout::Page_ActivityLevel<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  Rows<SolActivityLevelStation> _solStationBtnList{Sol_ActivityLevelStation};

  Widget<SectionStars> Tran_Stars{this, "Tran_Stars"};

  static bool CheckIsSectionOpen(const ConfigJingzhouSection& section);  // if not, the player is told why
  bool LoadSectionInfo(int num);                                         // moves by so many sections; false: he stays
  void followLink();
  void LoadTextInfo();
  void LoadFirstPassInfo();
};
