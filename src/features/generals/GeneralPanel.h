#pragma once
// A part of the general screen, with its own controls and its own state, in a file of its own. Page_General.cpp lists them.
//
//   class SkillTab : public GeneralPanel {
//   public:
//     explicit SkillTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::LearningSkill) {}
//     void show(const CLS_WarriorInfo& general) override { ... }
//   };
//   PanelPtr panels::skills(Page_General& screen) { return std::make_unique<SkillTab>(screen); }
#include <memory>

#include "features/generals/Page_General.h"

class GeneralPanel {
public:
  explicit GeneralPanel(Page_General& screen, EGeneralToggle tab = EGeneralToggle::None) : tab(tab), screen(screen) {}
  virtual ~GeneralPanel() = default;
  GeneralPanel(const GeneralPanel&) = delete;
  GeneralPanel& operator=(const GeneralPanel&) = delete;

  virtual void load() {}  // its controls are there: taps, subscriptions, what never changes
  virtual void open(const CLS_WarriorInfo& general) { show(general); }  // its tab opens, or turns to another general
  virtual void show(const CLS_WarriorInfo&) {}                          // and whenever there is news of him

  const EGeneralToggle tab;  // None: it is always in sight

protected:
  Page_General& screen;

  const CLS_WarriorInfo& general() const { return *screen.general(); }  // there is one while the panel can be touched
};

namespace panels {

using Make = std::unique_ptr<GeneralPanel>(Page_General& screen);
Make head, attributes, pills, skills, raider, equipmentSummary, equipment, batchResolve, intensify, advance, star, gifts,
    biography;

}  // namespace panels
