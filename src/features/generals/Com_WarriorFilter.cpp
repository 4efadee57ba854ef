/*
 * Lets the player narrow a list of generals by three choices, which are stored as numbers in the
 * caller's WarriorFilter. load() resets them and hooks up the buttons; CreatScreeningType() lists
 * the choices of one filter, and picking one stores it, closes the list and calls changed_. show()
 * keeps the mask, captions and arrows in line with open_ and the stored numbers.
 */
#include "features/generals/Com_WarriorFilter.h"

#include "app/CommonTool.h"
#include "engine/display.h"
#include "resources/LoadSpriteManager.h"

void SolSortOptionr::SetScreening(std::string_view name, std::function<void()> chosen) {
  Txt_SortOptionrName.say(name);
  chosen_ = std::move(chosen);
}

Com_WarriorFilter::Screening::Screening(UIBase* owner, const std::string& name, int WarriorFilter::* choice, const char* title,
                                        std::vector<const char*> names)
    : button(owner, "Btn_Choose" + name),
      caption(owner, fmt::format("Btn_Choose{0}/Txt_Choose{0}", name)),
      triangle(owner, fmt::format("Btn_Choose{}/Img_Triangle", name)),
      choice(choice),
      title(title),
      names(std::move(names)) {}

void Com_WarriorFilter::load(WarriorFilter& filter, std::function<void()> changed) {
  // Every field but materialApart goes back to its default.
  filter = {.materialApart = filter.materialApart};
  filter_ = &filter;
  changed_ = std::move(changed);
  // Removes the last troop type for good, so load() may run only once for each object.
  if (!filter.materialApart) troopType_.names.pop_back();
  for (const auto* screening : {&troopType_, &country_, &stars_})
    setOnClick([this, screening] { CreatScreeningType(*screening); }, screening->button);
  setOnClick([this](const ui::PointerEvent& tap) { tapBeside(tap); }, Btn_CloseSort);
  show(nullptr);
}

// Lists all choices except the current one.
void Com_WarriorFilter::CreatScreeningType(const Screening& screening) {
  const int now = filter_->*screening.choice;
  sortOptionrList.show(int(screening.names.size()), [&](SolSortOptionr& row, int index) {
    // Skips the current choice: with four names and now = 2, the rows get the keys 0, 1, 3 and 4.
    // One row for each name is enough, because "off" takes the place of the choice left out.
    const int key = index < now ? index : index + 1;
    row.SetScreening(key == 0 ? "LangWarrior_62" : screening.names[std::size_t(key - 1)], [this, &screening, key] {
      // The choice is stored first, since both show() and the receiver of changed_() read it.
      filter_->*screening.choice = key;
      show(nullptr);
      changed_();
    });
  });
  show(&screening);

  const float x = screening.button.node().rect()->anchoredPosition.x;
  Tran_SortOption->changeRect([x](Rect& rect) { rect.anchoredPosition.x = x; });
  // An earlier animation must stop before the scale is reset, or it would go on changing it.
  slide_.kill();
  Tran_SortOption->setScale({1, 0.2f, 1});
  slide_ = tween::scale(scope(), *Tran_SortOption, glm::vec3(1), 0.2);
}

// A tap on the button of another filter opens the list of that filter. Any other tap closes the open list.
void Com_WarriorFilter::tapBeside(const ui::PointerEvent& tap) {
  const auto point = display().toWorld(tap.position);
  for (const auto* screening : {&troopType_, &country_, &stars_}) {
    const Node& button = screening->button.node();
    // Turns the tap into a share of the button's size, where 0 to 1 is inside. With a width of 200
    // and a pivot of 0.5, a local x of -50 gives -0.25 + 0.5 = 0.25, a hit.
    const glm::vec2 at = glm::vec2(button.toLocal(point)) / button.size() + button.rect()->pivot;
    const bool hit = at.x >= 0 && at.x <= 1 && at.y >= 0 && at.y <= 1;
    // A tap on the button of the open list doesn't count here, so it closes that list below.
    if (hit && screening != open_) return CreatScreeningType(*screening);
  }
  show(nullptr);
}

void Com_WarriorFilter::show(const Screening* open) {
  open_ = open;
  SortOptionMask.setActive(open);
  for (const auto* screening : {&troopType_, &country_, &stars_}) {
    const int key = filter_->*screening->choice;
    const char* caption = key == 0 ? screening->title : screening->names[std::size_t(key - 1)];
    CommonTool::SetString(*screening->caption, caption);
    MainManager::LoadSprite().setImageSprite(*screening->triangle,
                                             screening == open ? "ui_common_button_xialai01_liang" : "ui_common_button_xialai01");
  }
}
