// Data for the assistant, a panel that lists the player's work in progress: construction, recruiting, research, gathering of
// resources, and fights against bandits.
#include "answers.h"
#include "bandits.h"
#include "fief.h"
#include "protocol/economy/Help.h"
#include "resource_points.h"
#include "sciences.h"

static const Answers assistant{
    answer([](Player& player, const C2G_Help_Fast&) {
      G2C_Help_Fast reply;
      for (const auto& building : fief::buildingsOf(player)) {
        if (building.Growth.Running) reply.ListBuilding.push_back(fief::describe(player, building));
        if (building.Type == int(EBuildingType::步兵营)) reply.RecruitInfoBu = fief::recruitsOf(building);
        if (building.Type == int(EBuildingType::骑兵营)) reply.RecruitInfoQi = fief::recruitsOf(building);
        if (building.Type == int(EBuildingType::弓兵营)) reply.RecruitInfoGong = fief::recruitsOf(building);
      }
      reply.ListScience = sciences::underWay(player);
      reply.ListResource = gatheringsOf(player);
      reply.ListMapEnemy = bandits::fightsOf(player);
      return reply;
    }),
};
