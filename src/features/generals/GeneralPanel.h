#pragma once
// Base class for the panels of Page_General, the screen of the player's generals. Page_General.cpp lists all panels. Example:
//
//   class SkillTab : public GeneralPanel {
//   public:
//     explicit SkillTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::LearningSkill) {}
//     void show(const CLS_WarriorInfo& general) override { ... }
//   };
//   std::unique_ptr<GeneralPanel> panels::skills(Page_General& screen) { return std::make_unique<SkillTab>(screen); }
#include <memory>

#include "features/generals/Page_General.h"
#include "ui/ScreenPart.h"

class GeneralPanel : public ScreenPart<Page_General> {
public:
  explicit GeneralPanel(Page_General& screen, EGeneralToggle tab = EGeneralToggle::None) : ScreenPart(screen), tab(tab) {}

  // Called when the panel's tab opens, and when another general is selected while the tab is open.
  virtual void open(const CLS_WarriorInfo& general) { show(general); }
  virtual void show(const CLS_WarriorInfo&) {}  // called after changes of the generals, the bag or the player's data

  const EGeneralToggle tab;  // `None`: the panel doesn't belong to a tab

protected:
  const CLS_WarriorInfo& general() const { return *screen.general(); }  // call this only while a general is selected
};

namespace panels {

using Make = std::unique_ptr<GeneralPanel>(Page_General& screen);
Make head, attributes, pills, skills, raider, equipmentSummary, equipment, batchResolve, intensify, advance, star, gifts,
    biography;

}  // namespace panels
