/*
 * Keeps three lists of players in FriendLists: friends, applicants and recommendations. Each list
 * answer replaces its list and notifies observers. Actions such as adding or removing a friend
 * change nothing locally, but request the affected lists again.
 */
#include "handlers/Friend.h"

#include "app/prompt.h"
#include "net/Handlers.h"
#include "net/send.h"
#include "protocol/social/Friend.h"
#include "stores/friend_lists.h"

namespace {

// The template parameter is a pointer to a member of FriendLists, so one definition yields a
// separate handler for each list. The list is stored before the notification, so observers read
// the new one.
template <auto List>
constexpr auto storeList = [](const auto& answer) {
  FriendLists::Instance().*List = answer.body.ListItem;
  notifyChanged<FriendsChanged>();
};

// Handlers that request the friend lists again after a change, because the answers don't contain the new lists.
constexpr auto askForFriends = [](const auto&) { send(C2G_Friend_List{}); };
// Used after adding a friend, which can affect more than the friend list. Removing, giving and
// receiving reload only the friends.
constexpr auto askForAll = [](const auto&) { GameMsgHandler::AskForFriendLists(); };

// Shows the prompt only if the answer says that the two aren't friends yet; the lists are
// requested in both cases.
void applied(const Received<G2C_Friend_Apply>& answer) {
  if (!answer.body.bFriend) prompt("LangIns_0225_153");
  GameMsgHandler::AskForFriendLists();
}

const Handlers handlers{
    on<G2C_Friend_List>("_receiveFriendList", storeList<&FriendLists::friends>).reads().announce("UI_G2C_Friend_List"),
    on<G2C_Friend_ListApply>("_receiveApplyList", storeList<&FriendLists::asking>).reads().announce("UI_G2C_Friend_ListApply"),
    on<G2C_Friend_ListRecommend>("_receiveRecommendList", storeList<&FriendLists::recommended>)
        .reads()
        .announce("UI_G2C_Friend_ListRecommend"),
    acts<G2C_Friend_Apply>("_receiveFriendApply", applied).marks().announce("UI_G2C_Friend_Apply"),
    acts<G2C_Friend_Add>("_receiveFriendAdd", askForAll).marks().announce("UI_G2C_Friend_Add"),
    acts<G2C_Friend_Remove>("_receiveFriendRemove", askForFriends).announce("UI_G2C_Friend_Remove"),
    acts<G2C_Friend_Give>("_receiveFriendGive", askForFriends).announce("UI_G2C_Friend_Give"),
    acts<G2C_Friend_Receive>("_receiveFriendReceive", askForFriends).announce("UI_G2C_Friend_Receive"),
    acts<G2C_Friend_Screen>("_receiveScreenReceive").announce("UI_G2C_Friend_Screen"),
    on<G2C_Friend_Open>("_receiveFriendOpen").readsWithoutRefresh(),
    on<G2C_Info_PlayerData>("_receiveFindReceive").readsWithoutRefresh().announce("UI_G2C_Friend_FindInfo"),
};

}  // namespace

// Sends three independent requests, so each list is updated when its own answer arrives.
void GameMsgHandler::AskForFriendLists() {
  send(C2G_Friend_List{});
  send(C2G_Friend_ListApply{});
  send(C2G_Friend_ListRecommend{});
}
