/*
 * Maps a troop type to its names in a constant table, and builds the name of the soldier model
 * from the table's model and the suffix of the camp's colour.
 */
#include "battle/view/FormationType.h"

#include <array>

#include "battle/view/camp_colours.h"

const TroopAssets& assetsOf(FormationType type) {
  // The position in the table is the numeric value of the FormationType, so the order must match
  // the enum.
  static constexpr std::array<TroopAssets, 9> assets{{{"None", "", ""},
                                                      {"BuBing", "cha_bubing_001", "shibing_bubing"},
                                                      {"DunBing", "cha_dunbing_001", "shibing_bubing"},
                                                      {"QiangBing", "cha_qiangbing_001", "shibing_qibing"},
                                                      {"QiBing", "cha_qibing_001", "shibing_bubing"},
                                                      {"GongBing", "cha_gongjianbing_001", "shibing_gongbing"},
                                                      {"TouShiChe", "cha_toushiche_001", ""},
                                                      {"MoJinXiaoWei", "cha_mojinxiaowei_001", ""},
                                                      {"GongChengChe", "cha_gongchengche_001", ""}}};
  // Values outside the table, such as 9, get the empty "None" entry.
  return assets[std::size_t(type) < assets.size() ? std::size_t(type) : 0];
}

std::string soldierModel(FormationType type, Battle::BattleCamp camp) {
  const std::string model = assetsOf(type).model;
  // An empty name stays empty instead of becoming a lone suffix.
  return model.empty() ? model : model + coloursOf(camp).soldiers;
}
