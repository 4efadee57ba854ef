#include "handlers/Friend.h"

#include "net/Handlers.h"
#include "protocol/social/Friend.h"
#include "ui/UIManager.h"

static const Handlers handlers{
    on<G2C_Friend_List>("_receiveFriendList").announce("UI_G2C_Friend_List"),
    on<G2C_Friend_ListApply>("_receiveApplyList").announce("UI_G2C_Friend_ListApply"),
    on<G2C_Friend_ListRecommend>("_receiveRecommendList").announce("UI_G2C_Friend_ListRecommend"),
    on<G2C_Friend_Apply>("_receiveFriendApply",
                         [](const Received<G2C_Friend_Apply>& answer) {
                           if (!answer.body.bFriend) MainManager::UI().setHurryPrompt("LangIns_0225_153");
                         })
        .announce("UI_G2C_Friend_Apply"),
    on<G2C_Friend_Add>("_receiveFriendAdd").announce("UI_G2C_Friend_Add"),
    on<G2C_Friend_Remove>("_receiveFriendRemove").announce("UI_G2C_Friend_Remove"),
    on<G2C_Friend_Give>("_receiveFriendGive").announce("UI_G2C_Friend_Give"),
    on<G2C_Friend_Receive>("_receiveFriendReceive").announce("UI_G2C_Friend_Receive"),
    on<G2C_Friend_Screen>("_receiveScreenReceive").announce("UI_G2C_Friend_Screen"),
    on<G2C_Friend_Open>("_receiveFriendOpen"),
    on<G2C_Info_PlayerData>("_receiveFindReceive").announce("UI_G2C_Friend_FindInfo"),
};
