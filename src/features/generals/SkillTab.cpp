// Tab with a general's skills. The player pays silver to raise their levels. The highest possible level depends on the general's
// advancement level (AdvanceLv).
#include "data/level_row.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "features/generals/GeneralPanel.h"
#include "handlers/Warrior.h"
#include "net/current_request.h"
#include "ui/Com_DecTip.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/TextColorManager.h"
#include "ui/play_effect.h"

namespace {

// One row of the skill list. It keeps a copy of the skill for the tip that opens on a tap on the
// icon.
class SolskillLevelUp : public UIBase {
public:
  // `cap`: highest skill level that the general's advancement level allows. `canAdvance`: his advancement level can still rise.
  void InitSkill(const CLS_SkillInfo& info, int cap, bool canAdvance, std::function<void()> levelUp);
  // Lets SkillTab find the row that belongs to an answer.
  int skill() const { return skill_.SkillId; }

private:
  Button Btn_levelUp{this, "Tran_unfinish/Btn_levelUp"};
  Image Img_skillIcon{this, "Img_skillFrame/Img_skillIcon"};
  Text Txt_skillName{this, "Txt_skillName"}, Txt_skillDesc{this, "Txt_skillDesc"}, Txt_skillLevel{this, "Txt_skillLevel"};
  Tran Tran_unfinish{this, "Tran_unfinish"}, Tran_finish{this, "Tran_finish"};
  Text Txt_levelCost{this, "Tran_unfinish/Txt_levelCost"}, Txt_full{this, "Tran_finish/Txt_full"};

  CLS_SkillInfo skill_;
  RowAction<> levelUp_{this, Btn_levelUp};

  void OnLoadedUIObj() override {
    setOnClick([this] { FloatingTip::open<Com_DecTip>(*this, Img_skillIcon.node()).CreatDecTip(skill_); }, Img_skillIcon);
  }
};

void SolskillLevelUp::InitSkill(const CLS_SkillInfo& info, int cap, bool canAdvance, std::function<void()> levelUp) {
  skill_ = info;
  levelUp_ = std::move(levelUp);
  const auto* skill = ConfigUtil::mConfigSkillData[info.SkillId];
  if (!skill) return;
  Img_skillIcon.show(skill->Icon);
  Txt_skillName.say(skill->Name);
  Txt_skillLevel.show(fmt::format("{}/{}", info.Level, cap));
  // The key joins skill and level: skill 12 at level 7 looks for 12008. If that row is missing,
  // the skill has no further level.
  const bool hasNext = ConfigUtil::mConfigSkillDataData.find(info.SkillId * 1000LL + info.Level + 1);
  Tran_unfinish.setActive(info.Level < cap && hasNext);
  // Exact opposite of the condition above, so one of the two parts is visible at a time.
  Tran_finish.setActive(info.Level >= cap || !hasNext);
  // The first text appears when advancing the general could still raise the cap, the second when
  // no higher level can be reached that way.
  Txt_full.say(canAdvance && hasNext ? "General_skillFull" : "LangIns190527_030");

  // Description and cost are looked up with the present level, not the next one.
  const auto* level = levelRow(ConfigUtil::mConfigSkillDataData, info.SkillId * 1000LL + info.Level, 1000);
  if (!level) return;
  Txt_skillDesc.say(level->Desc);
  Txt_levelCost.show(level->Cost);
  Txt_levelCost->setColor(TextColorManager::GetColorByIndex(lord().Silver < level->Cost ? textColor::red : textColor::green));
}

// Fills one row per skill and sends the request when a row's button is pressed. The answer only
// triggers the effect here; the levels on display change when show() runs with new data.
class SkillTab : public GeneralPanel {
public:
  explicit SkillTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::LearningSkill) {}

  void load() override {
    screen.listen<G2C_Warrior_Skill>([this] {
      // The row is found through the request that was sent, as the handler doesn't use the answer
      // itself. Without a request no effect plays.
      const auto learned = currentRequest<C2G_Warrior_Skill>();
      skills_.each([&](const SolskillLevelUp& row) {
        if (learned && row.skill() == learned->Skill) playEffect(screen, "eff_ui_wujiang_jn_shengji", row.node(), 1.2);
      });
    });
  }

  void show(const CLS_WarriorInfo& general) override {
    screen.Txt_yinbi.show(UIDataManager::GetformatNum_Wan(lord().Silver));
    const auto* advances = ConfigUtil::mConfigWarriorAdvanceData[general.ConfigId];
    // Without a table row the cap is 0 and canAdvance is false, so the skills appear as finished
    // and offer no button.
    const int cap = advances ? advances->skillLevels(general.AdvanceLv) : 0;
    const bool canAdvance = advances && advances->canAdvance(general.AdvanceLv);
    skills_.show(general.ListSkill, [&](SolskillLevelUp& row, const auto& skill) {
      // The handler copies both ids, because it runs long after the references passed to show()
      // have ended.
      row.InitSkill(skill, cap, canAdvance,
                    [id = general.Id, skill = skill.SkillId] { GameMsgHandler::SendSkillLevelUp(id, skill); });
    });
  }

private:
  RowTemplate<SolskillLevelUp> Sol_skillLevelUp{&screen,
                                                "Tran_HeroInfo/Tran_Attribute/Tran_skill/Tran_SkillPos/Sol_skillLevelUp"};

  Rows<SolskillLevelUp> skills_{Sol_skillLevelUp};
};

}  // namespace

std::unique_ptr<GeneralPanel> panels::skills(Page_General& screen) { return std::make_unique<SkillTab>(screen); }
