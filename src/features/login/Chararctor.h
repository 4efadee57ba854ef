#pragma once
// Stage with the two heroes that a new player can choose from. The selected hero plays an animation.
#include <string_view>
#include <vector>

#include "engine/node.h"

class Chararctor : public Component {
public:
  // Heroes and effects that the scene loader preloads.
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
