/*
 * Writes attribute and hire texts into list rows. The two SolAOW classes pass their input through
 * Attribute, which separates name from gain so that they can be coloured or placed apart; the
 * other rows show their strings as given.
 */
#include "features/unopened/generals/text_rows.h"

#include <cmath>

#include "engine/split.h"

namespace {

struct Attribute {
  // "攻击+20" gives the name "攻击" and the gain "+20". Without a plus sign the gain stays empty, and
  // anything after a second plus is dropped.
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
  Txt_TypeName.show(std::move(TypeName));
  Txt_AtrNum.show(std::move(AttrNum));
  // Measured after the new text is set, since the height depends on it: a preferred height of 50
  // gives a row of 80.
  node().changeRect([this](Rect& rect) { rect.sizeDelta = {width, std::abs(Txt_AtrNum->preferredSize().y) + margin}; });
}

void SolAOWattribute::SetAOWAttributeData(std::string_view attribute) {
  const Attribute shown(attribute);
  Txt_attribute.show(shown.coloredName() + shown.gain);
  // The first text already holds name and gain, so the second is cleared of its old content.
  Txt_attributenum.show("");
}

void SolAOWAttributeBig::SetAOWAttributeBigData(std::string_view attribute, std::optional<std::string_view> nextAttribute) {
  const Attribute now(attribute), next(nextAttribute.value_or(""));
  Txt_AttributeBig.show(now.coloredName());
  Txt_AttributeBigNum.show(now.gain);
  Img_NextLelAttribute.setActive(nextAttribute.has_value());
  // A next value may come without a name: "25" is parsed as a name and becomes "+25", the same as
  // "攻击+25". With no next value this is a bare "+", hidden along with its parent image.
  Txt_NextAttributeBig.show(next.gain.empty() ? "+" + next.name : next.gain);
}

void SolHireFuName::SetData(std::string guzhuName, std::string fuName, std::string fuLel) {
  Txt_GuZhu.show(std::move(guzhuName));
  Txt_GuZhuName.show(std::move(fuName));
  Txt_fulel.show(std::move(fuLel));
  Img_futubiao.show("ui_gg_futubiao");
}

void SolHireStateShow1::SetData(std::string s1, std::string s2) {
  Txt_HireStateShow1.show(std::move(s1));
  Txt_HireStateShow11.show(std::move(s2));
}
