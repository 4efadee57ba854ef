#pragma once
// A part of the general screen, with its own state, in a file of its own. Page_General.cpp lists them.
//
//   class SkillTab : public GeneralPanel {
//   public:
//     explicit SkillTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::LearningSkill) {}
//     void show(const CLS_WarriorInfo& general) override { ... }
//   };
//   PanelPtr panels::skills(Page_General& screen) { return std::make_unique<SkillTab>(screen); }
#include <memory>

#include "features/generals/Page_General.h"
#include "ui/ScreenPart.h"

class GeneralPanel : public ScreenPart<Page_General> {
public:
  explicit GeneralPanel(Page_General& screen, EGeneralToggle tab = EGeneralToggle::None) : ScreenPart(screen), tab(tab) {}

  virtual void open(const CLS_WarriorInfo& general) { show(general); }  // its tab opens, or turns to another general
  virtual void show(const CLS_WarriorInfo&) {}                          // and whenever there is news of him

  const EGeneralToggle tab;  // None: it is always in sight

protected:
  const CLS_WarriorInfo& general() const { return *screen.general(); }  // there is one while the panel can be touched
};

namespace panels {

using Make = std::unique_ptr<GeneralPanel>(Page_General& screen);
Make head, attributes, pills, skills, raider, equipmentSummary, equipment, batchResolve, intensify, advance, star, gifts,
    biography;

}  // namespace panels
