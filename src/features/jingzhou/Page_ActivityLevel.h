#pragma once
// Map of a section (chapter) of the Jingzhou event. It shows the section's fights ("stations"), the chests that the player gets
// for stars, and his remaining attempts and tokens.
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

  static bool CheckIsSectionOpen(const ConfigJingzhouSection& section);  // if the section is locked, shows the reason in a prompt
  // `num`: offset from the current section, such as -1 for the previous one. Returns false if that section is missing or locked.
  bool LoadSectionInfo(int num);
  void followLink();
  void LoadTextInfo();
  void LoadFirstPassInfo();
};
