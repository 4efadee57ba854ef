#pragma once
// The stage of the two heroes whom a new player can be. Whoever is told to come forward shows what he, or she, can do.
#include <string_view>
#include <vector>

#include "engine/node.h"

class Chararctor : public Component {
public:
  // What the scene's loader gets ready: the heroes, and what flies about them.
  static constexpr const char *maleChaName = "cha_hero_male", *femaleChaName = "cha_hero_female";
  static constexpr const char *maleEff = "eff_cha_male_show", *femaleEff = "eff_cha_female_show",
                              *femaleKnifeEff = "eff_cha_female_weapon";

protected:
  void onCreate() override;

private:
  struct Hero {
    Ref<Node> model;
    std::vector<Ref<Node>> effects;  // as long as the show lasts
    void setShowing(bool showing) const;
  };
  Hero male, female;
  Scope show_;

  void InitPrefebPos();
  void SelPrefeb(int sex);  // 0 male
  static Ref<Node> take(std::string_view name, Node& place);
};
