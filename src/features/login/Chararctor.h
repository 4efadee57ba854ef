#pragma once
// 3D scene with a male and a female hero. A new player chooses one of them as his character. The chosen hero plays an animation.
#include <string_view>
#include <vector>

#include "engine/node.h"

class Chararctor : public Component {
public:
  // Names of the models and effects that the scene loader preloads.
  static constexpr const char *maleChaName = "cha_hero_male", *femaleChaName = "cha_hero_female";
  static constexpr const char *maleEff = "eff_cha_male_show", *femaleEff = "eff_cha_female_show",
                              *femaleKnifeEff = "eff_cha_female_weapon";

protected:
  void onCreate() override;

private:
  struct Hero {
    Ref<Node> model;
    std::vector<Ref<Node>> effects;  // visible during the animation
    void setShowing(bool showing) const;
  };
  Hero male, female;
  Scope show_;

  void InitPrefebPos();
  void SelPrefeb(int sex);  // 0: male
  static Ref<Node> take(std::string_view name, Node& place);
};
