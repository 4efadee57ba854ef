/*
 * Shows what a general has gained, in one of two forms chosen by WarClearing::synthesis. With it,
 * showAptitudes() draws bars that compare aptitudes; without it, the view shows the stars before
 * and after, and showIncreases() lists the attributes that have grown. A tap hides the view and
 * then runs the callback given with the data. Page_WarClearing wraps the same view in a screen of
 * its own.
 */
#include "features/generals/Com_SynWarSucceed.h"

#include <cmath>

#include "data/CombatPropertyData.h"
#include "data/tables/warriors.h"
#include "engine/format.h"

void SolIncreaseAttItem::SetIncreaAttItem(std::string_view incName, float incteaNum) {
  Txt_IncreaseAttName.say(incName);
  // The sign is fixed, so callers must pass only values above 0, as showIncreases() does.
  Txt_IncreaseAttNum.show("+" + numberText(incteaNum));
}

void Com_SynWarSucceed::OnLoadedUIObj() {
  setOnClick(
      [this] {
        node().setActive(false);
        // Runs a copy, because the callback may destroy this view or set new data, and closed_
        // would then vanish while it is running. An empty callback is skipped.
        if (const auto closed = closed_) closed();
      },
      Img_SynWarSucceedMask);
}

void Com_SynWarSucceed::SetSynWarSucceedShow(const WarClearing& result, std::function<void()> closed) {
  closed_ = std::move(closed);
  Txt_Title.say(result.title);
  synMainWarSucceed->SetHeroHeadIcon(result.synthesis ? result.before : result.after, false, false);
  Tran_SynWarSuceedAttAdd.setActive(result.synthesis);
  Tran_IncreaseMask.setActive(!result.synthesis);
  Tran_Stars.setActive(!result.synthesis);
  starsBefore_.show(result.before.Satr);
  starsAfter_.show(result.after.Satr);
  if (result.synthesis) showAptitudes(result.before, result.after);
  else showIncreases(result.before, result.after);
  node().setActive(true);
}

void Com_SynWarSucceed::showAptitudes(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after) {
  constexpr std::array names{"攻击", "防御", "兵力", "统帅"};
  // The names belong to positions, not to ids, so the order of the entries in `after` decides
  // which name a bar gets. The smaller size keeps the index valid in both: three entries give
  // three bars, and a fifth entry is left out.
  aptitudes_.show(int(std::min(names.size(), after.DictStremgthen.size())), [&](SolSynWarSuceedGrowAttItem& bar, int index) {
    const auto& [id, value] = *(after.DictStremgthen.begin() + index);
    const auto* row = ConfigUtil::mConfigWarriorStrengthenData[id];
    // The old value is looked up by id, so it doesn't depend on the order in `before`. An aptitude
    // without a table row gets the limit 0.
    bar.SetInitSolSynWarSuceGrowAttItem(int(before.DictStremgthen.get(id)), int(value), row ? row->Limit : 0,
                                        names[std::size_t(index)]);
  });
}

void Com_SynWarSucceed::showIncreases(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after) {
  const CombatPropertyData was(before.CombatProperty), is(after.CombatProperty);
  const std::pair<const char*, float> gains[]{
      {"攻击", is.Atk - was.Atk},
      {"防御", is.Def - was.Def},
      {"兵力", float(is.Hp - was.Hp)},
      {"Attribute_103", is.Inte - was.Inte},
      {"Attribute_104", is.Break - was.Break},
      {"攻速", is.Asp - was.Asp},
      {"移速", float(is.Msp - was.Msp)},
      {"攻击距离", float(is.Range - was.Range)},
      {"攻速百分比", float(is.Aspper - was.Aspper)},
      {"移速百分比", float(is.Mspper - was.Mspper)},
      {"攻距百分比", float(is.Rangeper - was.Rangeper)},
      {"命中", float(is.Hit - was.Hit)},
      {"闪避", float(is.Dodge - was.Dodge)},
      {"暴击", float(is.Crit - was.Crit)},
      {"韧性", float(is.UnCrit - was.UnCrit)},
      {"格挡", float(is.Block - was.Block)},
      {"破击", float(is.UnBlock - was.UnBlock)},
      {"暴击伤害", float(is.CritDamage - was.CritDamage)},
      {"格挡免伤", float(is.BlockRemit - was.BlockRemit)},
  };
  std::vector<std::pair<const char*, float>> grown;
  // Rounds to two decimals before comparing, so that tiny float remainders don't appear as gains:
  // 1.256 is listed as 1.26, while 0.004 becomes 0 and is dropped. Losses are dropped too.
  for (const auto& [name, gain] : gains)
    if (const float rounded = std::round(gain * 100) / 100; rounded > 0) grown.emplace_back(name, rounded);
  solIncAttItemList.show(grown,
                         [&](SolIncreaseAttItem& row, const auto& entry) { row.SetIncreaAttItem(entry.first, entry.second); });
}

class Page_WarClearing : public UIRefreshed<WarClearing> {
  Widget<Com_SynWarSucceed> result{this, "Com_SynWarSucceed"};

  // closer() becomes the callback that the view runs once it has hidden itself.
  void refresh(const WarClearing& data) override { result->SetSynWarSucceedShow(data, closer()); }
};

static const Screen<Page_WarClearing> screen{EUIOderType::SupUI};
