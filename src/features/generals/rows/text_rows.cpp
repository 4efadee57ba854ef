/*
 * Fills small text rows of several kinds. Rows for attributes receive a single text such as
 * "Attack+50", which the helper Attribute splits into a name and a gain so that each can be placed
 * or coloured separately.
 */
#include "features/generals/rows/text_rows.h"

#include <cmath>
#include <vector>

#include "engine/split.h"
#include "resources/LoadSpriteManager.h"

namespace {

struct Attribute {
  // "Attack+50" gives the name "Attack" and the gain "+50". The split removes the plus sign, so it
  // is put back. Without a plus sign the whole text becomes the name and the gain stays empty.
  explicit Attribute(std::string_view text) {
    const auto parts = split(text, '+');
    if (!parts.empty()) name = parts[0];
    if (parts.size() > 1) gain = fmt::format("+{}", parts[1]);
  }
  std::string coloredName() const { return UIBase::getTextColorString(name, "eeb85d"); }

  std::string name, gain;
};

}  // namespace

void SolAttributeItem::SetAttributeItem(std::string TypeName, std::string AttrNum) {
  constexpr float width = 380.7f, margin = 30;
  Txt_TypeName->setText(std::move(TypeName));
  Txt_AtrNum->setText(std::move(AttrNum));
  // Must follow the setting of the number text, because the row's height comes from the preferred
  // height of that text: 50 gives 80 with the margin.
  node().changeRect([this](Rect& rect) { rect.sizeDelta = {width, std::abs(Txt_AtrNum->preferredSize().y) + margin}; });
}

void SolAOWattribute::SetAOWAttributeData(std::string_view attribute) {
  const Attribute shown(attribute);
  Txt_attribute->setText(shown.coloredName() + shown.gain);
  // Name and gain share the first control, so the second is emptied.
  Txt_attributenum->setText("");
}

void SolAOWAttributeBig::SetAOWAttributeBigData(std::string_view attribute, std::optional<std::string_view> nextAttribute) {
  const Attribute now(attribute), next(nextAttribute.value_or(""));
  Txt_AttributeBig->setText(now.coloredName());
  Txt_AttributeBigNum->setText(now.gain);
  Img_NextLelAttribute.setActive(nextAttribute.has_value());
  // The next value may come with a name or as a bare number: "Attack+60" and "60" are both shown
  // as "+60".
  Txt_NextAttributeBig->setText(next.gain.empty() ? "+" + next.name : next.gain);
}

void SolHireFuName::SetData(std::string guzhuName, std::string fuName, std::string fuLel) {
  Txt_GuZhu->setText(std::move(guzhuName));
  Txt_GuZhuName->setText(std::move(fuName));
  Txt_fulel->setText(std::move(fuLel));
  MainManager::LoadSprite().setImageSprite(*Img_futubiao, "ui_gg_futubiao");
}

void SolHireStateShow1::SetData(std::string s1, std::string s2) {
  Txt_HireStateShow1->setText(std::move(s1));
  Txt_HireStateShow11->setText(std::move(s2));
}
