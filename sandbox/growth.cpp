// Answers requests that concern generals, such as improving, renaming and selling them.
#include <algorithm>

#include "answers.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "generals.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/Shop.h"
#include "protocol/economy/Warrior.h"
#include "rules/generals.h"
#include "tables.h"

namespace {

// Finds the row for exactly this level at the general's stars, where 0 stars count as 1.
// experienceRow() may return a row of another level, hence the comparison. A null result for one
// level above means that the general has reached the limit of his stars; learn() and teach() rely
// on this.
const ConfigWarriorExp* levelOf(const CLS_WarriorInfo& general, int levelsAbove = 0) {
  const auto level = general.Level + levelsAbove;
  const auto* found = rules::experienceRow(table<ConfigWarriorExp>(), std::max(general.Satr, 1), level);
  return found && found->Level == level ? found : nullptr;
}

// Refuses at the level limit, whereas teach() would return silently and the player would pay for
// nothing.
void learn(Player& player, CLS_WarriorInfo& general, std::int64_t experience) {
  if (!levelOf(general, 1)) refuse(EProtocolResult::武将等级达到当前星级的等级上限);
  generals::teach(player, general, experience);
}

// Tells how much experience a general is worth when he is used up. Generals listed in
// ConfigMaterialExp have a fixed value for each level. The value of others follows from their own
// progress, and is 0 if their level has no row.
int experienceOf(const CLS_WarriorInfo& material) {
  if (const auto* made = row<ConfigMaterialExp>(material.ConfigId)) return rules::valueAt(made->exp, material.Level);
  const auto* level = rules::experienceRow(table<ConfigWarriorExp>(), std::max(material.Satr, 1), material.Level);
  return level ? rules::experienceFrom(material, *level, levelOf(material, 1)) : 0;
}

// Checks the whole list before it removes anyone. References to generals taken earlier must not be
// used afterwards, so callers look the general up again by his id.
void removeGenerals(Player& player, const std::vector<std::int64_t>& ids) {
  generals::checkFree(player, ids);
  for (const auto id : ids) {
    // Refuses the request if `ids` contains a general twice: the first pass of the loop has already removed him.
    generals::of(player, id);
    std::erase_if(player.warriors, [id](const CLS_WarriorInfo& each) { return each.Id == id; });
  }
}

// Returns the effect of the whole stack: an item with an argument of 500 and a count of 3 gives
// 1500. A count below 1 is refused, as it would turn the payment into a gain. This function takes
// nothing from the player; the caller must still charge the items.
std::int32_t effectOf(const CLS_ItemInfo& item, std::int32_t effect) {
  const auto* config = row<ConfigItem>(item.Id);
  if (!config || config->UseEffect != effect || item.Count < 1) refuse(EProtocolResult::不可使用);
  return config->UseEffectArgs * item.Count;
}

const Answers growthOfGenerals{
    answer([](Player& player, const C2G_Warrior_Lock& request) {
      auto& general = generals::of(player, request.Id);
      // The request carries no wanted state, so each one reverses the lock.
      general.Lock = !general.Lock;
      return G2C_Warrior_Lock{.Id = general.Id};
    }),
    answer([](Player& player, const C2G_Warrior_Rename& request) {
      generals::of(player, request.Id).MarkName = request.MarkName;
      return G2C_Warrior_Rename{};
    }),
    answer([](Player& player, const C2G_Warrior_Sell& request) {
      CLS_AwardItem price{.Type = EAwardType::银两};
      // The price is summed while the generals still exist. One without a row in ConfigWarrior
      // adds nothing.
      for (const auto id : request.ListIds)
        if (const auto* config = row<ConfigWarrior>(generals::of(player, id).ConfigId)) price.Count += config->SellPrice;
      removeGenerals(player, request.ListIds);
      G2C_Warrior_Sell reply{.ListAward = {price}};
      player.gain(reply.ListAward[0]);
      return reply;
    }),

    answer([](Player& player, const C2G_Warrior_UpLevelNew& request) {
      // The `UseEffect` that an item must have here; effectOf() refuses others.
      constexpr int experience = 21;
      std::int64_t gained = 0;
      std::vector<CLS_AwardItem> price;
      for (const auto& item : request.ListItem) {
        gained += effectOf(item, experience);
        price.push_back({.Type = EAwardType::道具, .ConfigId = item.Id, .Count = item.Count});
      }
      auto& general = generals::of(player, request.Id);
      // The copy learns first. This lets learn() refuse before any item is paid, and keeps the old
      // level for the comparison below.
      auto taught = general;
      learn(player, taught, gained);
      player.pay(price);
      if (taught.Level > general.Level) player.tell(G2C_Warrior_NotifyLevelUp{});
      general = taught;
      return G2C_Warrior_UpLevelNew{.Id = general.Id, .Level = general.Level, .Exp = general.Exp};
    }),
    answer([](Player& player, const C2G_Warrior_UpLevel& request) {
      // A copy, because removeGenerals() changes the list that holds the original. The copy is
      // written back by id at the end.
      auto general = generals::of(player, request.Id);
      const auto* costs = levelRow<ConfigWarriorLvupCost>(general.Satr);
      std::int64_t gained = 0, silver = 0;
      for (const auto id : request.ListWarrior) {
        const auto& material = generals::of(player, id);
        gained += experienceOf(material);
        // The general's stars choose the row, the material's stars choose the entry in it. Without
        // a row, no silver is charged.
        if (costs) silver += rules::valueAt(costs->Cost, material.Satr);
      }
      learn(player, general, gained);
      player.pay({{.Type = EAwardType::银两, .Count = silver}});
      removeGenerals(player, request.ListWarrior);
      // If the general was among his own materials, he is gone by now and the lookup refuses the
      // request.
      generals::of(player, request.Id) = general;
      return G2C_Warrior_UpLevel{.Id = general.Id, .Level = general.Level, .Exp = general.Exp};
    }),

    answer([](Player& player, const C2G_Warrior_Star& request) {
      const auto& general = generals::of(player, request.Id);
      // A general with 0 stars uses the row for 1 star, as in levelOf().
      const auto* cost = row<ConfigWarriorStarCost>(std::max(general.Satr, 1));
      if (!cost || general.Satr >= 6) refuse(EProtocolResult::星级已满);
      // The general must have reached the level of the row found for `levelLimit` before he can
      // gain a star.
      const auto* last = rules::experienceRow(table<ConfigWarriorExp>(), cost->Id, cost->levelLimit);
      if (last && general.Level < last->Level) refuse(EProtocolResult::武将等级不足);
      if (int(request.MateriaWarriorID.size()) < cost->MaterialNum) refuse(EProtocolResult::材料不足);
      player.pay({{.Type = EAwardType::银两, .Count = cost->Cost}});
      removeGenerals(player, request.MateriaWarriorID);
      // Looked up again, because the removal may have moved him in the list. `general` must not be
      // used from here on.
      auto& grown = generals::of(player, request.Id);
      // The threshold of the level below is where the current level begins, as in teach(). If a
      // level 10 general has 3500 experience and level 9 now ends at 4000, he is raised to 4000.
      // If the level below has no row, his experience stays as it is.
      ++grown.Satr;
      // With more stars, each level requires more experience. Raises the general's experience to the minimum for his level.
      if (const auto* last = levelOf(grown, -1)) grown.Exp = std::max(grown.Exp, last->TotalExp);
      generals::refresh(player, grown);
      return G2C_Warrior_Star{};
    }),
    answer([](Player& player, const C2G_Warrior_Advance& request) {
      const auto& general = generals::of(player, request.Id);
      const auto* config = row<ConfigWarriorAdvance>(general.ConfigId);
      if (!config || !config->canAdvance(general.AdvanceLv)) refuse(EProtocolResult::武将无法进化);
      // Calculated from the stage before the increase, so it is the price of leaving the current
      // stage.
      const auto cost = config->costAfter(general.AdvanceLv);
      if (int(request.MateriaWarriorID.size()) < cost.generals) refuse(EProtocolResult::材料不足);
      player.pay({{.Type = EAwardType::银两, .Count = cost.silver}});
      removeGenerals(player, request.MateriaWarriorID);
      // Looked up again for the same reason as when a star is added.
      auto& grown = generals::of(player, request.Id);
      ++grown.AdvanceLv;
      generals::refresh(player, grown);
      return G2C_Warrior_Advance{.WarriorInfo = grown};
    }),
    answer([](Player& player, const C2G_Warrior_Skill& request) {
      auto& general = generals::of(player, request.Id);
      const auto skill = std::ranges::find(general.ListSkill, request.Skill, &CLS_SkillInfo::SkillId);
      if (skill == general.ListSkill.end()) refuse(EProtocolResult::错误的技能ID);
      const auto* advances = row<ConfigWarriorAdvance>(general.ConfigId);
      // Row ids join skill and level: skill 12 at level 3 is 12003. The upgrade needs row 12004 to
      // exist but costs what row 12003 says. The general's advancement also limits the level.
      const auto level = skill->SkillId * 1000 + skill->Level;
      if (!advances || skill->Level >= advances->skillLevels(general.AdvanceLv) || !row<ConfigSkillData>(level + 1))
        refuse(EProtocolResult::技能升级已满级);
      player.pay({{.Type = EAwardType::银两, .Count = known<ConfigSkillData>(level).Cost}});
      ++skill->Level;
      return G2C_Warrior_Skill{};
    }),

    answer([](Player& player, const C2G_Warrior_ImproveInfo&) {
      G2C_Warrior_ImproveInfo reply;
      for (const auto& pill : table<ConfigItem>()) {
        // These four effects belong to rows 1 to 4 of ConfigWarriorStrengthen, as the subtraction
        // of 22 in the next handler shows. Items that the player does not own are listed too, with
        // a count of 0.
        if (pill.UseEffect < 23 || pill.UseEffect > 26) continue;
        reply.ListItem.push_back(
            {.Id = pill.Id, .Count = std::int32_t(player.owned({.Type = EAwardType::道具, .ConfigId = pill.Id}))});
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Warrior_Improve& request) {
      const auto* config = row<ConfigItem>(request.ItemInfo.Id);
      // An effect of 23 gives row 1. An unknown item leaves `limit` null, so passing the next
      // check also proves that `config` is set.
      const auto* limit = config ? row<ConfigWarriorStrengthen>(config->UseEffect - 22) : nullptr;
      if (!limit) refuse(EProtocolResult::不可使用);
      // A reference to the stored value, which starts at 0 when the general has never been
      // strengthened in this way.
      auto& progress = generals::of(player, request.Id).DictStremgthen[limit->Id];
      if (progress >= float(limit->Limit)) refuse(EProtocolResult::武将强化达到上限);
      // The expected effect comes from the item itself, so here effectOf() can refuse only the
      // count.
      const auto gained = effectOf(request.ItemInfo, config->UseEffect);
      player.pay({{.Type = EAwardType::道具, .ConfigId = request.ItemInfo.Id, .Count = request.ItemInfo.Count}});
      // What exceeds the limit is lost, although the whole stack is paid: 90 plus 25 with a limit
      // of 100 gives 100.
      progress = std::min(progress + float(gained), float(limit->Limit));
      generals::refresh(player, generals::of(player, request.Id));
      return G2C_Warrior_Improve{};
    }),
    answer([](Player& player, const C2G_Warrior_Intensify& request) {
      auto& general = generals::of(player, request.Id);
      // An id of 0 means that the general is still at step 1. The row holds the price and the
      // level needed to move on to `NextId`, so a step whose successor has no row is the last.
      const auto* step = row<ConfigWarriorIntensify>(std::max(general.IntensifyId, 1));
      if (!step || !row<ConfigWarriorIntensify>(step->NextId)) refuse(EProtocolResult::武将强化达到上限);
      if (general.Level < step->LevelLimit) refuse(EProtocolResult::武将等级不足);
      player.pay(goods(step->ItemCost));
      general.IntensifyId = step->NextId;
      generals::refresh(player, general);
      return G2C_Warrior_Intensify{};
    }),

    answer([](Player& player, const C2G_Shop_BuyWarriorBag& request) {
      const auto& step = known<ConfigWarriorBag>(request.Id);
      // `WarriorBag` is the new total, not an addition. With room for 60, a step of 60 is refused
      // and a step of 80 sets the limit to 80.
      if (player.misc[EFlagInt::武将背包上限] >= step.WarriorBag) refuse(EProtocolResult::你已经拥有当前武将栏位数量);
      player.pay({{.Type = EAwardType::银两, .Count = step.SugarCost}});
      player.misc.set(EFlagInt::武将背包当前已买ID, step.id);
      player.misc.set(EFlagInt::武将背包上限, step.WarriorBag);
      return G2C_Shop_BuyWarriorBag{.Id = request.Id};
    }),
    answer([](Player& player, const C2G_Buy_Gold& request) {
      // A negative number would reverse the payment and the gain.
      if (request.times < 1) refuse(EProtocolResult::数量不合法);
      // Widened before the multiplication, so that a large number of purchases cannot overflow.
      // Three purchases cost 30 and bring 300.
      player.pay({{.Type = EAwardType::元宝, .Count = 10 * std::int64_t(request.times)}});
      player.gain({.Type = EAwardType::金币, .Count = 100 * std::int64_t(request.times)});
      player.base.BuyGoldTimes += request.times;
      return G2C_Buy_Gold{.addGold = std::int32_t(100 * std::int64_t(request.times)), .useGem = 10 * request.times};
    }),
};

}  // namespace

void generals::checkFree(Player& player, const std::vector<std::int64_t>& ids) {
  // A general counts as staying if he is not in the list and is not mere material. At least one
  // must stay, so the player cannot give up his last real general.
  const auto stays = [&ids](const CLS_WarriorInfo& each) {
    const auto* config = row<ConfigWarrior>(each.ConfigId);
    return std::ranges::count(ids, each.Id) == 0 && config && config->IsMaterial == 0;
  };
  if (std::ranges::none_of(player.warriors, stays)) refuse(EProtocolResult::武将上阵中);
  for (const auto id : ids) {
    const auto& general = of(player, id);
    // Passes the general's name along with the reason, so that the refusal concerns one general
    // out of the list.
    if (const auto reason = rules::reasonToKeep(general); reason != EProtocolResult::成功) refuse(reason, general.MarkName);
  }
}

// Does nothing at the level limit, so the experience is not stored either. Otherwise the general's
// current level must have a row, because the loop reads its threshold.
void generals::teach(Player& lord, CLS_WarriorInfo& general, std::int64_t experience) {
  if (!levelOf(general, 1)) return;
  // `TotalExp` is cumulative, so nothing is subtracted on a rise. If level 1 ends at 100 and level
  // 2 at 300, a total of 350 lifts a general from level 1 to level 3. The loop also stops when the
  // next level has no row.
  general.Exp += std::int32_t(experience);
  while (levelOf(general, 1) && general.Exp >= levelOf(general)->TotalExp) ++general.Level;
  refresh(lord, general);
}
