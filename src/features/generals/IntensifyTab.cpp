// Tab to enhance the general. Each step raises his attributes, and costs silver and materials.
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "features/generals/GeneralPanel.h"
#include "handlers/Item.h"
#include "handlers/Warrior.h"
#include "stores/StoryLevelData.h"
#include "ui/Com_DecTipItem.h"
#include "ui/Page_help.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/item_looks.h"

namespace {

// Shows the general's current enhancement step and what the next one costs, and sends the request
// for it. costsOf() turns the cost text of a step into Cost entries that hold the needed and the
// owned amount. Both the display and the check before the request use it, so they follow the same
// rules, and each call reads the owned amounts afresh. The tab keeps only oldInfo, a copy of the
// general from before the request, which the result screen needs when the server answers.
struct Cost {
  std::int32_t item = 0;
  std::int64_t needed = 0, owned = 0;
  bool isSilver = false;
};

// Parses costs such as "1_0_500|21_65000001_3", which means 500 silver and 3 items with the id 65000001.
std::vector<Cost> costsOf(const ConfigWarriorIntensify& step) {
  std::vector<Cost> costs;
  for (const auto part : split(step.ItemCost, '|')) {
    const auto numbers = splitInts(part, '_');
    // Skips entries with fewer than three numbers, because the code below reads the first three.
    if (numbers.size() < 3) continue;
    const bool isSilver = numbers[0] == int(EAwardType::银两);
    // A silver entry such as "1_0_500" has no item id of its own, so the id for icon and tip comes
    // from the resource table. Without a row there, it is 0 and the cost still counts.
    const auto* silver = isSilver ? ConfigUtil::mResourceItemConfigData[numbers[0]] : nullptr;
    costs.push_back({.item = isSilver ? (silver ? silver->ItemId : 0) : numbers[1],
                     .needed = numbers[2],
                     .owned = isSilver ? lord().Silver : UserDataManagerClient::GetItemNumer(numbers[1]),
                     .isSilver = isSilver});
  }
  return costs;
}

// One cost in the list of materials, with icon, amount and a tap action. Each show() replaces the
// action, so a row that is used again acts on its present cost.
class SolIntensifyMaterial : public UIBase {
public:
  void show(const Cost& cost, std::function<void()> clicked) {
    clicked_ = std::move(clicked);
    const auto* row = ConfigUtil::mConfigItemData[cost.item];
    if (row) {
      Img_Frame.show(UIDataManager::mItemQuality(row->Quality));
      Image_icon.show(row->Icon);
    }
    // Silver shows only the price, such as "500", and a material shows stock and need, such as
    // "1/3". The color marks a shortage in both cases, and owning exactly enough isn't one.
    Text_num.show(cost.isSilver ? std::to_string(cost.needed) : fmt::format("{}/{}", cost.owned, cost.needed));
    Text_num->setColor(cost.owned < cost.needed ? Color{254, 47, 47} : Color{127, 188, 59});
  }

private:
  Image Img_Frame{this, "Img_Frame"}, Image_icon{this, "Image_icon"};
  Text Text_num{this, "Text_num"};
  RowAction<> clicked_{this, Image_icon};
};

class IntensifyTab : public GeneralPanel {
public:
  explicit IntensifyTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorEnhancement) {}

  void load() override {
    screen.setOnClick([this] { OnIntensifyWarriorBtnClick(); }, screen.Btn_IntensifyWarrior);
    screen.setOnClick([] { Page_help::Open("90100402"); }, screen.Btn_IntensifyHelp);
    // showResult gets the state saved before the request, so that it can compare it with the new
    // one.
    screen.listen<G2C_Warrior_Intensify>([this] { screen.showResult(SuccessType::强化, oldInfo); });
  }
  void show(const CLS_WarriorInfo& general) override;

private:
  static std::string path(std::string_view control) {
    return fmt::format("Tran_HeroInfo/Tran_Cultivate/Tran_WarriorIntensify/{}", control);
  }

  StarRow Tran_star{&screen, path("Tran_WarriorIntensifyElements/Tran_star")};
  RowTemplate<SolIntensifyMaterial> Btn_IntensifyMaterial{&screen,
                                                          path("Tran_Next/Tran_IntensifyMaterials/Btn_IntensifyMaterial")};

  Rows<SolIntensifyMaterial> materials_{Btn_IntensifyMaterial};
  // A full copy, because the general's own data changes with the server's update.
  CLS_WarriorInfo oldInfo;

  void OnIntensifyMaterialBtnClick(const Cost& cost, const Node& tapped);
  void OnIntensifyWarriorBtnClick();
};

void IntensifyTab::show(const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  const auto* step = levelRow(ConfigUtil::mConfigWarriorIntensifyData, general.IntensifyId);
  // Generals that serve as material can't be enhanced, and an unknown step has nothing to show.
  const bool grows = row && row->IsMaterial == 0 && step;
  // There is a next step only if the general is below the maximum of his own row and the table
  // contains NextId. `grows` comes first because it guarantees that `row` and `step` aren't null.
  const bool goesOn =
      grows && general.IntensifyId != row->IntensifyMax && ConfigUtil::mConfigWarriorIntensifyData.find(step->NextId);
  screen.Tran_WarriorIntensifyElements.setActive(grows);
  screen.Tran_Next.setActive(goesOn);
  screen.Img_MaxIntensifyLevel.setActive(!goesOn);
  if (!grows) return;

  screen.Txt_Title_WarriorIntensify.say(step->ClassName);
  screen.Img_Head_warrior.show(step->ClassIcon);
  Tran_star.show(step->StarNum, step->StarMax);
  screen.Txt_GongJi.show("+" + numberText(step->Atk));
  screen.Txt_FangYu.show("+" + numberText(step->Def));
  screen.Txt_MouLue.show("+" + numberText(step->Inte));
  screen.Txt_BingLi.show(fmt::format("+{}", step->Army));
  // At the last step, the attributes above remain visible, but level limit and costs have no
  // meaning.
  if (!goesOn) return;

  screen.Txt_Level_IntensifyLimit.show(fmt::format("{} ：{}", LanguageManager::GetTextByKey("LangWarrior_56"), step->LevelLimit));
  // Turns red while the general is below the required level. Reaching it exactly is enough, as in
  // the check before the request.
  screen.Txt_Level_IntensifyLimit->setColor(general.Level < step->LevelLimit ? Color{254, 47, 47} : Color::white);
  const auto costs = costsOf(*step);
  materials_.show(costs, [&](SolIntensifyMaterial& material, const auto& cost) {
    // Copies `cost`, because `costs` ends with this method while the tap comes later. `material`
    // stays a reference, since its node gives the tip its position.
    material.show(cost, [this, cost, &material] { OnIntensifyMaterialBtnClick(cost, material.node()); });
  });
}

// Shows where the player can get a material.
void IntensifyTab::OnIntensifyMaterialBtnClick(const Cost& cost, const Node& tapped) {
  auto& tip = FloatingTip::open<Com_DecTipItem>(screen, tapped);
  if (cost.isSilver) return tip.CreatDecTip(cost.item);
  // Notes the wanted material before LoadInfo fills the tip. The amount is the full need and not
  // the missing part: with 1 of 3 owned, it is 3. Silver has returned above and leaves these
  // values alone.
  StoryLevelData::Instance().mJumpItemId = cost.item;
  StoryLevelData::Instance().mJumpItemNumer = int(cost.needed);
  UIDataManager::choices().StrengthenToSweep = true;
  tip.LoadInfo(cost.item);
}

void IntensifyTab::OnIntensifyWarriorBtnClick() {
  const auto* step = ConfigUtil::mConfigWarriorIntensifyData[general().IntensifyId];
  if (!step) return;
  // Checks the current stock at the tap, in the order of the cost text. The first shortage ends
  // the attempt, so the level is checked only when the materials suffice.
  for (const auto& cost : costsOf(*step))
    if (cost.owned < cost.needed) return prompt("LangIns20190521_22");
  if (general().Level < step->LevelLimit) return prompt("LangIns20190521_128");
  // Must happen before sending. The answer's handler reads oldInfo, and the state before the step
  // can't be recovered afterwards.
  oldInfo = general();
  GameMsgHandler::Send_Warrior_Intensify(oldInfo.Id);
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::intensify(Page_General& screen) { return std::make_unique<IntensifyTab>(screen); }
