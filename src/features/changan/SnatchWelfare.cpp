/*
 * Displays the award boxes in their three states and sends the claims. DamageBoxes decides the
 * states; the code here only maps them to images, effects and click actions, so it must run again
 * after each change. Both kinds of box use the same config rows, and claims refer to a row's Id.
 */
#include "features/changan/SnatchWelfare.h"

#include <array>

#include "data/LanguageManager.h"
#include "handlers/Bank.h"
#include "resources/LoadSpriteManager.h"
#include "ui/OpenUIManager.h"

using enum EBoxState;

void SolChangAnBox::OnLoadedUIObj() {
  setOnClick([this] { OnAwardBoxClick(); }, node());
}

void SolChangAnBox::InitData(const ConfigBankTotalDmg& config, EBoxState state) {
  // Keeps a pointer, so the config row must outlive the box.
  Config = &config;
  State = state;
  Img_Box_NotOpen.setActive(state == NotReach);
  Tran_Effect.setActive(state == NotGet);
  Img_Box_AlreadyOpen.setActive(state == AlreadyGot);
  // Whole units of 10000, rounded down: 25000 gives 2, followed by the text.
  Txt_FightForce.show(std::to_string(config.TotalDmg / 10000) + LanguageManager::GetTextByKey("LangIns_20190628_049"));
}

void SolChangAnBox::OnAwardBoxClick() {
  if (State == NotGet) GameMsgHandler::SendBankWarZoneAward(Config->Id);
  else MainManager::OpenUI().OpenAwardBox(Config->Award);
}

void SnatchWelfare::SetBankWarZoneAwardState(const DamageBoxes& boxes) {
  struct Look {
    const char *opened, *closed;
  };
  // Indexed by the position of the box, so there must be a pair for each of up to maxBoxes boxes.
  constexpr std::array<Look, DamageBoxes::maxBoxes> looks{{{"ui_icon_sectionbox_21", "ui_icon_sectionbox_01"},
                                                           {"ui_icon_baoxiang04", "ui_icon_baoxiang1"},
                                                           {"ui_icon_sectionbox_03", "ui_icon_sectionbox_11"},
                                                           {"ui_icon_baoxiang03", "ui_icon_baoxiang2"},
                                                           {"ui_icon_sectionbox_31", "ui_icon_sectionbox_02"}}};
  boxes_.show(boxes.count(), [&](SolWelfareBox& box, int index) {
    const auto state = boxes.GetBoxState(index);
    const auto& look = looks[std::size_t(index)];
    box.id = boxes.row(index).Id;
    MainManager::LoadSprite().setImageSprite(*box.Img_treasureBox.node().get<ui::Image>(),
                                             state == AlreadyGot ? look.opened : look.closed);
    ChangeSpriteToGray(box.Img_treasureBox.node(), state == NotReach);
    box.Txt_treasureBox.show(boxes.row(index).TotalDmg);
    box.Tran_Glow.setActive(state == NotGet);
    box.Tran_Opening.setActive(false);
    box.Img_line.setActive(index > 0);
    // The line leads from the previous box to this one and is gray until the previous box is
    // reached. The first box has no line.
    ChangeSpriteToGray(*box.Img_line, index > 0 && !boxes.reached(index - 1));
    // `row` is captured by reference and used on a later click, when `boxes` may be gone; it must
    // refer to data that lives longer.
    box.tapped = [state, &row = boxes.row(index)] {
      if (state == AlreadyGot) MainManager::OpenUI().OpenAwardBox(row.Award);
      else GameMsgHandler::SendBankWarZoneAward(row.Id);
    };
  });
}

void SnatchWelfare::playOpening(std::int32_t box) const {
  boxes_.each([&](SolWelfareBox& each) {
    // The effect starts only if the window is visible, so a claim made on the progress bar doesn't
    // start it out of sight.
    if (each.id == box) each.Tran_Opening.setActive(node().active());
  });
}
