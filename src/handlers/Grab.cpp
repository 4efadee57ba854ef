/*
 * Keeps TrivaldCollectPro in step with the server's answers about resource points. The handlers
 * write the player's own points, the remaining fights and the shown region and resource type
 * there. GetCollectList reads that region and type back for its next request, and SendGrabBattle
 * takes its target from the same store.
 */
#include "handlers/Grab.h"

#include <algorithm>

#include "net/Handlers.h"
#include "stores/TrivaldCollectPro.h"

namespace {

void keepOwn(const Received<G2C_Grab_Mine>& answer) {
  auto& own = TrivaldCollectPro::Instance().myCollectList = answer.body.ListItem;
  // Sorts the stored list, not the answer, which is const: Ids 7, 3, 5 become 3, 5, 7.
  std::ranges::stable_sort(own, {}, &CLS_Grab_ArmyInfo::Id);
}

// Stores the requested region of the map and the requested resource, because the screen now shows the matching resource points.
void choose(const Received<G2C_Grab_List>& answer) {
  auto& points = TrivaldCollectPro::Instance();
  points.fightsLeft = answer.body.Total;
  // Without a request to read, the previous choice stays, though the count above has already
  // changed.
  if (const auto wanted = currentRequest<C2G_Grab_List>())
    std::tie(points.ChooseState, points.ChooseType) = std::tie(wanted->StateId, wanted->Type);
}

void bought(const Received<G2C_Grab_Buy>& answer) { TrivaldCollectPro::Instance().fightsLeft = answer.body.Total; }

const Handlers handlers{
    on<G2C_Grab_List>("ReciveGrabList", choose).reads().announce("UI_G2C_Grab_List"),
    on<G2C_Grab_Info>("ReciveGrabInfo").reads().announce("UI_G2C_Grab_Info"),
    on<G2C_Grab_Mine>("ReciveGrabMine", keepOwn).reads().announce("UI_G2C_Grab_Mine"),
    acts<G2C_Grab_Buy>("ReciveGrabBuy", bought).announce("UI_G2C_Grab_Buy"),
    acts<G2C_Grab_GiveUp>("ReciveGrabGiveup").announce("UI_G2C_Grab_GiveUp"),
};

}  // namespace

void GameMsgHandler::GetCollectList() {
  const auto& chosen = TrivaldCollectPro::Instance();
  send(C2G_Grab_List{.StateId = chosen.ChooseState, .Type = chosen.ChooseType});
}

// CollectId must hold the target before this call, because there is no parameter for it.
void GameMsgHandler::SendGrabBattle() { send(C2G_Grab_Battle{.Id = TrivaldCollectPro::Instance().CollectId}); }
