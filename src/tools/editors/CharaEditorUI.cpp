// The panel of the character editor: plays animations and skill scripts, and lets the hero walk.
#include "layouts/CharaEditorUI.h"

#include <algorithm>

#include "app/ground_plane.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/view/BattleCamera.h"
#include "battle/view/actions/CharaAction.h"
#include "data/tables/skills.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "engine/rotation.h"
#include "engine/tween.h"
#include "tools/editors/ModelEditorManager.h"
#include "ui/world_anchor.h"

namespace BattleDefine {
// Returns the names of all skill scripts. The first entry is empty and means no script.
static std::vector<std::string> GetSkillNameArr() {
  std::vector<std::string> names{""};
  for (const auto& row : ConfigUtil::mConfigTemplaceData) names.push_back(row.TemplateName);
  return names;
}

// Returns 0 for an unknown or empty name, which PlayTempLate() treats as no script. If several
// rows share a name, the first one counts.
static int GetTempIdByName(std::string_view name) {
  const auto& rows = ConfigUtil::mConfigTemplaceData;
  const auto row = std::ranges::find(rows, name, &ConfigTemplace::TemplateName);
  return row == rows.end() ? 0 : row->SkillTemplate;
}

}  // namespace BattleDefine

namespace SKillActorControl {
// Plays a skill script. Reads its files each time, so that a developer can test his latest changes.
static void PlayTempLate(GameActorLogic& actor, int id, bool isShort, std::function<void()> done, SkillTriggerHandle hit) {
  // Without a script, `done` still runs, and at once. CharaExSkill() relies on this to bring the
  // camera back even if no skill is chosen.
  const auto script = id < 1 ? nullptr : ActorAtkInfo::Import(std::to_string(id), CharaConfigType::SkillAndBuff);
  if (!script) return done ? done() : void();
  // The short form plays the script's comboList, the long form its moveList.
  std::make_shared<CharaAction>(actor, script, CharaConfigType::SkillAndBuff)
      ->Play(isShort ? script->comboList : script->moveList, std::move(done), std::move(hit));
}

}  // namespace SKillActorControl

class SolAimButton : public UIBase {
public:
  Text label{this, "Text"};
};

// The name field decides which script plays: the dropdown only writes into it, and play() reads
// it. Animations and scripts both restart the displayed time through BeginTime(). Walking is a
// separate mode, isMove, which onUpdate() carries out frame by frame.
class CharaEditorUI : public layout::CharaEditorUI<> {
  Button atkBtn{this, "Canvas/atkBtn"}, normalSkillBtn{this, "Canvas/normalSkillBtn"}, exSkillBtn{this, "Canvas/exSkillBtn"};
  Button testBuffBtn{this, "Canvas/testBuffBtn"};
  Dropdown inputBox{this, "Canvas/inputBox"};
  Input _inputName{this, "Canvas/Input_name"};
  Slider _sliderFramspeed{this, "Canvas/Slider_framspeed"};
  Text timeShow{this, "Canvas/timeShow"};
  Tran _hpItemObj{this, "Canvas/trans_item"};
  RowTemplate<SolAimButton> aimButton{this, "Canvas/aimPanel/aimButton"};

  // Both come from ModelEditorManager, which prepares the figures before it opens this panel.
  Ref<GameActorLogic> hero_, LockMain;
  std::optional<double> begun_;  // start time of the current animation or skill script
  bool isMove = false;
  std::size_t currentTargetId = 0;

  void OnLoadedUIObj() override {
    _hpItemObj.setActive(false);
    inputBox->setOptions(BattleDefine::GetSkillNameArr());
    inputBox->changed.add(scope(), [this](int chosen) { _inputName->setText(inputBox->options()[std::size_t(chosen)]); });
    // The slider changes the speed of the whole engine, not just that of the hero.
    _sliderFramspeed->changed.add(scope(), [](float speed) { engine().timeScale = speed; });
    const auto* editor = ModelEditorManager::Instance.get();
    // Without a hero the buttons get no handlers, because the handlers below use hero_ directly.
    if (!editor || !editor->mHero) return;
    hero_ = editor->mHero, LockMain = editor->mEnemy;

    // Ends the walk first; otherwise patrol() would keep moving the hero during the script.
    setOnClick([this] { isMove = false, play(true); }, atkBtn);
    setOnClick([this] { play(false); }, testBuffBtn);
    // One button starts and stops the walk: the assignment flips isMove, and its new value selects
    // the animation.
    setOnClick([this] { hero_->PlayAim((isMove = !isMove) ? "run" : "idle"); }, normalSkillBtn);
    setOnClick([this] { CharaExSkill(); }, exSkillBtn);
    InitMenu();
  }

  void InitMenu() {
    for (const auto& clip : hero_->Anima.GetRangName("")) {
      auto& button = aimButton.make();
      button.node().name = "AimBtn:" + clip;
      button.label.show(clip);
      // The handler keeps its own copy of the clip's name, since the loop's variable is gone when
      // the player clicks.
      setOnClick([this, clip] { BeginTime(), hero_->PlayAim(clip); }, button.node());
    }
  }

  void BeginTime() { begun_ = engine().time(); }

  void play(bool isShort, std::function<void()> done = {}) {
    BeginTime();
    auto typed = _inputName->text();
    // Trims the spaces on both sides. If the text has only spaces, find_last_not_of returns npos,
    // npos + 1 is 0, and the whole text is erased.
    typed.erase(typed.find_last_not_of(' ') + 1);
    typed.erase(0, typed.find_first_not_of(' '));
    // A hit can come after the panel has closed, so the callback holds a Ref and tests it. `later`
    // is the delay until the marker appears.
    const auto hit = [self = Ref(this)](float later) {
      if (self) self->delay(later, [self] { self->OnHurtChange(); });
    };
    // A number is taken as the script's id and needs no row in the table; other text is looked up
    // as a name.
    SKillActorControl::PlayTempLate(*hero_, parseInt(typed).value_or(BattleDefine::GetTempIdByName(typed)), isShort,
                                    std::move(done), hit);
  }

  // Moves the camera close to the hero and plays the chosen skill script.
  void CharaExSkill() {
    // Does nothing unless the camera moves freely, so this can't interrupt another camera state.
    const auto camera = BattleCamera::Instance;
    if (!camera || camera->currentState != CameraViewState::FreeMove) return;
    isMove = false;
    camera->EnterReadyState(CameraViewState::SkillReady, hero_->node());
    // Runs when the script ends and returns the camera 3 seconds later. The timer belongs to the
    // camera's scope, not to the panel's.
    const auto back = [camera] {
      engine().scheduler.after(camera->scope(), 3, [camera] { camera->EnterState(CameraViewState::Back, {}); });
    };
    // Gives the camera 2 seconds before the script begins. The displayed time restarts only then,
    // in play().
    delay(2, [this, back] { play(true, back); });
  }

  void OnHurtChange() {
    if (!LockMain) return;
    // The template is hidden, so the copy has to be activated. It rises by 25 within a quarter of
    // a second and is removed after one second.
    Node& marker = _hpItemObj->copy(*_hpItemObj->parent());
    marker.setActive(true);
    placeOver(marker, LockMain->node().worldPosition());
    tween::localMoveY(scope(), marker, marker.position().y + 25, 0.25);
    delay(1, [&marker] { marker.destroy(); });
  }

  void onUpdate() override {
    if (begun_) timeShow.show(fmt::format("CurrentTime\n{:.2f}", engine().time() - *begun_));
    if (isMove && hero_ && BattleSceneConfig::Instance) patrol(hero_->node());
  }

  // Lets the hero walk between the points where the armies of both sides start.
  void patrol(Node& hero) {
    // Works on a copy, so that adding the enemy's points doesn't change the scene's own list.
    auto allPoint = BattleSceneConfig::Instance->heroSpawnList;
    std::ranges::copy(BattleSceneConfig::Instance->enemySpawnList, std::back_inserter(allPoint));
    if (allPoint.empty()) return;
    // The index only grows, and the modulo makes it wrap: with 5 points, index 5 leads to point 0
    // again.
    const auto goal = allPoint[currentTargetId % allPoint.size()]->worldPosition(), way = goal - hero.worldPosition();
    // Within 0.5 of the goal the hero counts as arrived, and the next frame heads for the next
    // point. This also avoids turning towards an almost empty direction.
    if (glm::length(way) < 0.5f) return void(++currentTargetId);
    hero.setWorldPosition(Util::StepTo(hero.worldPosition(), goal, 0.1f));
    // Turns by a share of the remaining angle, about 0.08 at 60 frames per second. The limit of 1
    // matters for frames above 0.2 s, which would otherwise turn him too far.
    hero.setWorldRotation(
        glm::slerp(hero.worldRotation(), rotation::looking(way), std::min(float(engine().deltaTime()) * 5, 1.f)));
  }
};

static const Screen<CharaEditorUI> screen;
