/*
 * Stores each player's mails and answers the requests to list, read, claim, save, delete and send
 * them. New mails enter through post(), which numbers and dates them and puts them at the front of
 * the mailbox. The handlers then mostly change the flags of a stored mail, and these flags decide
 * whether its gifts can be claimed and whether a cleanup may delete it. The mailbox is reached
 * through mailboxOf(), so the welcome mail comes before any other mail.
 */
#include "mails.h"

#include <fmt/format.h>

#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "crowd.h"
#include "protocol/core/player_flags.h"
#include "simulated_players.h"

namespace {

struct Mailbox {
  std::vector<CLS_MailInfoDetails> Mails;  // newest first; the client receives them oldest first
  // Only grows, even when mails are deleted, so an id never returns in the same mailbox.
  std::int64_t LastId{};
  bool Welcomed{};
};

// Returns the player's mailbox. A new player gets a welcome mail with gifts.
Mailbox& mailboxOf(Player& player) {
  auto& mailbox = player.of<Mailbox>();
  // Sets `Welcomed` before calling post(), because post() calls this method again. Otherwise the
  // nested call would post another welcome mail, without end.
  if (mailbox.LastId == 0 && !std::exchange(mailbox.Welcomed, true))
    post(player, {.MailInfo = {.Title = "欢迎主公", .SenderName = "荀彧"},  // title: welcome, my lord
                  .Body = "乱世之中，主公初立基业。赵云慕名来投，另备薄礼，助主公早日统一天下。",
                  .listAward = goods("1_0_50000|15_0_8000|11_0_8000|13_0_8000|21_65000001_10|22_3104_1|21_64000001_"
                                     "3|23_21101_1|23_23101_1")});
  return mailbox;
}

// The reference is valid until a mail is added to or removed from this mailbox.
CLS_MailInfoDetails& mailOf(Player& player, std::int64_t id) {
  auto& all = mailboxOf(player).Mails;
  const auto at = std::ranges::find(all, id, &CLS_MailInfoDetails::Id);
  if (at == all.end()) refuse(EProtocolResult::没有这封邮件);
  return *at;
}

// A mail can be posted with `Got` already set, as the reports in marches.cpp are. It then shows
// goods that nobody can claim.
bool holdsSomething(const CLS_MailInfoDetails& mail) { return mail.MailInfo.HasAttachments && !mail.MailInfo.Got; }

// Doesn't check whether the gifts were already claimed, so callers must do this first. Claiming
// also counts as reading.
std::vector<CLS_AwardItem> take(Player& player, CLS_MailInfoDetails& mail) {
  mail.MailInfo.Got = mail.MailInfo.Readed = true;
  return player.give(existing(mail.listAward));
}

const EverySecond counting([](Player& player) {
  // Counts anew each time, so the handlers needn't update the number. The player's copies of
  // letters he sent don't count as unread.
  const auto unread = std::ranges::count_if(
      mailboxOf(player).Mails, [](const CLS_MailInfoDetails& mail) { return !mail.MailInfo.Readed && !mail.MailInfo.Sended; });
  player.misc.set(EFlagInt::未读邮件数目, std::int32_t(unread));
});

const Crowd letters("letters", 50, [](Player& player, int count) {
  post(player, {.MailInfo = {.Title = fmt::format("战报{}", count)}, .Body = "有敌来犯。"});  // news about an attack
});

const Answers mails{
    answer([](Player& player, const C2G_Mail_List&) {
      G2C_Mail_List reply;
      // Inserting at the front reverses the stored order. The list only contains `MailInfo`; the
      // client gets the body when it reads the mail.
      for (const auto& mail : mailboxOf(player).Mails) reply.ListMail.insert(reply.ListMail.begin(), mail.MailInfo);
      return reply;
    }),
    answer([](Player& player, const C2G_Mail_Read& request) {
      auto& mail = mailOf(player, request.Id);
      mail.MailInfo.Readed = true;
      return G2C_Mail_Read{request.Id, mail};
    }),

    answer([](Player& player, const C2G_Mail_Get& request) {
      auto& mail = mailOf(player, request.Id);
      if (!mail.MailInfo.HasAttachments) refuse(EProtocolResult::没有附件);
      if (mail.MailInfo.Got) refuse(EProtocolResult::附件已领取过);
      return G2C_Mail_Get{request.Id, take(player, mail)};
    }),
    answer([](Player& player, const C2G_Mail_GetAll&) {
      G2C_Mail_GetAll reply;
      // Checks before the loop, so a player with nothing to claim gets a refusal instead of an
      // empty reply.
      if (std::ranges::none_of(mailboxOf(player).Mails, holdsSomething)) refuse(EProtocolResult::没有附件);
      for (auto& mail : mailboxOf(player).Mails)
        if (holdsSomething(mail)) addAwards(reply.listAward, take(player, mail));
      return reply;
    }),

    answer([](Player& player, const C2G_Mail_Save& request) {
      auto& saved = mailOf(player, request.Id).MailInfo.Saved;
      // The same request saves a mail and undoes this, so sending it twice restores the first
      // state.
      saved = !saved;
      return G2C_Mail_Save{request.Id};
    }),
    answer([](Player& player, const C2G_Mail_Delete& request) {
      // Called only for its refusal of an unknown id; erase_if() would silently delete nothing.
      mailOf(player, request.Id);
      std::erase_if(mailboxOf(player).Mails, [&](const auto& mail) { return mail.Id == request.Id; });
      return G2C_Mail_Delete{request.Id};
    }),
    // Deletes read mails. Saved mails and mails with unclaimed gifts stay.
    answer([](Player& player, const C2G_Mail_DeleteReaded&) {
      G2C_Mail_DeleteReaded reply;
      auto& all = mailboxOf(player).Mails;
      std::erase_if(all, [](const CLS_MailInfoDetails& mail) {
        return mail.MailInfo.Readed && !mail.MailInfo.Saved && !holdsSomething(mail);
      });
      for (const auto& mail : all) reply.ListMail.insert(reply.ListMail.begin(), mail.MailInfo);
      return reply;
    }),

    answer([](Player& player, const C2G_Mail_Send& request) {
      const auto& letter = request.MailInfoSend;
      if (letter.ReceiveName == player.base.Name) refuse(EProtocolResult::不能给自己发邮件);
      for (const auto& [id, other] : player.world.players) {
        if (other->base.Name != letter.ReceiveName) continue;
        CLS_MailInfoDetails mail{.MailInfo = {.MailType = EMailType::普通邮件,
                                              .Title = letter.Title,
                                              .ReceiveName = letter.ReceiveName,
                                              .SenderName = player.base.Name},
                                 .Body = letter.Body};
        // post() takes a copy, so `mail` itself still has no id. Each of the two mailboxes assigns
        // its own.
        post(*other, mail);
        // Set between the two calls, so that only the sender's copy is marked as sent.
        mail.MailInfo.Sended = true;
        post(player, mail);
        // post() has just put the sender's copy at the front.
        return G2C_Mail_Send{mailboxOf(player).Mails.front().MailInfo};
      }
      refuse(EProtocolResult::玩家不存在);
    }),
};

}  // namespace

// `awards` uses the same text format as the gifts of the welcome mail, for example
// "1_0_50000|15_0_8000".
void payRank(Player& to, std::string_view contest, int rank, std::string_view awards) {
  post(to, {.MailInfo = {.Title = fmt::format("{}排名奖励", contest)},  // title: awards for ranks
            .Body = fmt::format("主公在{}中位列第{}名，特此犒赏。", contest, rank),
            .listAward = goods(awards)});
}

void postEarned(Player& to, const std::string& title, const std::vector<CLS_AwardItem>& awards) {
  if (awards.empty()) return;
  post(to, {.MailInfo = {.Title = title}, .Body = "主公应得的" + title + "尚未领取，特此送上。", .listAward = awards});
}

void post(Player& to, CLS_MailInfoDetails mail) {
  if (isSimulated(to)) return;
  // If this is the first use of the mailbox, the welcome mail gets id 1 and this mail id 2.
  auto& mailbox = mailboxOf(to);
  // The id is stored twice: mailOf() searches by the outer one, and lists send the one in
  // `MailInfo`.
  mail.Id = mail.MailInfo.Id = ++mailbox.LastId;
  if (mail.MailInfo.SenderName.empty()) mail.MailInfo.SenderName = "系统";  // sender: the system
  mail.MailInfo.CreateTime = DateTime::Now();
  // Derived from the awards, so a value set by the caller has no effect.
  mail.MailInfo.HasAttachments = !mail.listAward.empty();
  mailbox.Mails.insert(mailbox.Mails.begin(), std::move(mail));
}

// The winner is reported to keep four fifths of his soldiers, the loser none: of 1000 soldiers,
// 800 or 0. This only fills the report and takes no soldiers from anyone.
CLS_MailInfoBattleRole roleOf(const Player& lord, std::int32_t power, std::int32_t soldiers, bool won) {
  const auto& base = lord.base;
  return {base.Puid,      base.Name, base.StateId, base.StateIdPersonal,       base.HeadIndex, base.Level,
          base.GuildName, won,       soldiers,     won ? soldiers * 4 / 5 : 0, power};
}
