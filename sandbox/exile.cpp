// The exile maps: so far the defence of the player's fort.
#include "exile.h"

#include "answers.h"
#include "data/building_types.h"
#include "data/tables/buildings.h"
#include "fief.h"
#include "protocol/world/Exile.h"

namespace {

struct Exile {
  std::int32_t Bu{}, Qi{}, Gong{};
  OrderedMap<std::int32_t, std::int64_t> Generals;
};

const Answers answersOfTheFort{
    answer([](Player& player, const C2G_Exile_DefenseSoldiers& request) {
      auto& exile = player.of<Exile>();
      const auto limit = fief::configOf({.Type = int(EBuildingType::要塞), .Level = fief::levelOf(player, EBuildingType::要塞)}).DefendArmy;
      const std::int64_t more = std::int64_t(request.ExileSoldiersBu) + request.ExileSoldiersQi + request.ExileSoldiersGong;
      if (std::min({request.ExileSoldiersBu, request.ExileSoldiersQi, request.ExileSoldiersGong}) < 0) refuse(EProtocolResult::数量不合法);
      if (exile.Bu + exile.Qi + exile.Gong + more > limit) refuse(EProtocolResult::流亡军防守兵力超过上限);
      player.pay({{.Type = EAwardType::步兵兵力, .Count = request.ExileSoldiersBu},
                  {.Type = EAwardType::骑兵兵力, .Count = request.ExileSoldiersQi},
                  {.Type = EAwardType::弓兵兵力, .Count = request.ExileSoldiersGong}});
      exile.Bu += request.ExileSoldiersBu;
      exile.Qi += request.ExileSoldiersQi;
      exile.Gong += request.ExileSoldiersGong;
      tellExile(player);
      return G2C_Exile_DefenseSoldiers{};
    }),

    answer([](Player& player, const C2G_Exile_DefenseArmy& request) {
      player.of<Exile>().Generals = request.DictWarriorUid;
      tellExile(player);
      return G2C_Exile_DefenseArmy{};
    }),
};

}  // namespace

void tellExile(Player& player) {
  const auto& exile = player.of<Exile>();
  player.tell(G2C_Exile_PushExileInfoMy{{.ArmyDef = {exile.Bu, exile.Qi, exile.Gong, exile.Generals}}});
}
