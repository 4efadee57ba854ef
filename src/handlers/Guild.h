#pragma once
// Requests to join, leave and manage a clan.
#include <functional>

#include "net/Sender.h"
#include "protocol/social/Guild.h"

namespace DispatcherName {
inline constexpr char UI_C2G_Guild_ImpeachInfo[] = "UI_C2G_Guild_ImpeachInfo";
inline constexpr char UI_C2G_Guild_ImpeachStart[] = "UI_C2G_Guild_ImpeachStart";
inline constexpr char UI_C2G_Guild_ImpeachEchoes[] = "UI_C2G_Guild_ImpeachEchoes";
}  // namespace DispatcherName

namespace GameMsgHandler {

// Requests the details of a clan. If `isShowPageClan` is true and ClanDataManager::GetClanDetails() returns ThisClanOpen, also
// opens the clan screen. `act` runs when the screen opens. It doesn't run if the screen was already open or is still locked.
void SendRequestClanDetails(std::int64_t _id, std::function<void()> act, bool isShowPageClan);
void SendRequestClanList(std::function<void()> act);

// --- for players without a clan
inline const Sender<C2G_Guild_SearchName> SendRequsetSearchClan{"SendRequsetSearchClan"};
inline const Sender<C2G_Guild_Create> SendRequestCreateClan{"SendRequestCreateClan"};
inline const Sender<C2G_Guild_TryJoin> SendRequestApplyClan{"SendRequestApplyClan"};
inline const Sender<C2G_Guild_ListInvite> Send_C2G_Guild_ListInvite{"Send_C2G_Guild_ListInvite"};
inline const Sender<C2G_Guild_InviteAccept> Send_C2G_Guild_InviteAccept{"Send_C2G_Guild_InviteAccept"};
inline const Sender<C2G_Guild_InviteReject> Send_C2G_Guild_InviteReject{"Send_C2G_Guild_InviteReject"};

// --- settings and logs
inline const Sender<C2G_Guild_JoinMode> SendRequestJoinMode{"SendRequestJoinMode"};
inline const Sender<C2G_Guild_Rename> SendRequestChangeClanName{"SendRequestChangeClanName"};
inline const Sender<C2G_Guild_Manifesto> SendRequestModifyManifesto{"SendRequestModifyManifesto"};
inline const Sender<C2G_Guild_Notice> SendRequestModifyNotice{"SendRequestModifyNotice"};
inline const Sender<C2G_Guild_ListLogRecord> SendRequestClanEvent{"SendRequestClanEvent"};
inline const Sender<C2G_Guild_ListLogSituation> SendRequestSituation{"SendRequestSituation"};

// --- members
inline const Sender<C2G_Guild_ListMbs> SendRequestClanMemeber{"SendRequestClanMemeber"};
inline const Sender<C2G_Guild_TryKick> SendRequestTryKick{"SendRequestTryKick"};
inline const Sender<C2G_Guild_Abdicate> SendRequestAbdicate{"SendRequestAbdicate"};
inline const Sender<C2G_Guild_TryLeave> SendRequestTryLeave{"SendRequestTryLeave"};
inline const Sender<C2G_Guild_ListApply> SendRequestClanMemeberApplyList{"SendRequestClanMemeberApplyList"};
inline const Sender<C2G_Guild_ApplyAction> SendRequestApplyAction{"SendRequestApplyAction"};
inline const Sender<C2G_Guild_ListRecruit> Send_C2G_Guild_ListRecruit{"Send_C2G_Guild_ListRecruit"};
inline const Sender<C2G_Guild_Recruit> Send_C2G_Guild_Recruit{"Send_C2G_Guild_Recruit"};
inline const Sender<C2G_Guild_ListRecruitChange> Send_C2G_Guild_ListRecruitChange{"Send_C2G_Guild_ListRecruitChange"};

// --- impeaching the leader
inline const Sender<C2G_Guild_ImpeachInfo> SendAccuseInfo{"SendAccuseInfo"};
inline const Sender<C2G_Guild_ImpeachStart> SendApplyAccuse{"SendApplyAccuse"};
inline const Sender<C2G_Guild_ImpeachEchoes> SendAnswerAccuse{"SendAnswerAccuse"};

}  // namespace GameMsgHandler
