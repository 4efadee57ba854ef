#pragma once
// A section of the Jingzhou levels: its stations, the chests for its stars, and the remaining attempts and tokens.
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

  static bool CheckIsSectionOpen(const ConfigJingzhouSection& section);  // if the section is locked, a prompt says why
  bool LoadSectionInfo(int num);  // moves by `num` sections. Returns false if that section is missing or locked
  void followLink();
  void LoadTextInfo();
  void LoadFirstPassInfo();
};
