#pragma once
// Rules that answer the clients' requests. A source file registers its rules in a table:
//
//   const Answers friends{
//       answer([](Player& player, const C2G_Friend_Apply& request) {
//         Player* other = player.world.find(request.Uid);
//         if (!other) refuse(EProtocolResult::玩家不存在);
//         other->tell(G2C_Friend_ListApply{...});
//         return G2C_Friend_Apply{};
//       }),
//   };
//
// If a rule refuses a request, its changes to the player's data are undone.
//
// A rule that takes a Client& instead of a Player& also answers clients that haven't entered the game. A request without a rule
// gets an automatic answer, so that the client needn't wait: empty data if the request only reads, else a failure.
#include <functional>
#include <initializer_list>
#include <span>

#include "Player.h"
#include "World.h"
#include "engine/log.h"
#include "protocol/EProtocolResult.h"

struct Refusal : std::runtime_error {
  Refusal(EProtocolResult why, std::string detail)
      : runtime_error(std::string(nameOf(why))), why(why), detail(std::move(detail)) {}
  EProtocolResult why;
  std::string detail;  // replaces {0} in the error message that the player reads
};
[[noreturn]] inline void refuse(EProtocolResult why, std::string detail = {}) { throw Refusal(why, std::move(detail)); }

struct RequestRule {
  EProtocolId request;
  std::function<void(Client& client, std::span<const std::byte> body)> give;
};

namespace answers {

template <class Function>
struct Signature;
template <class Reply_, class Lambda, class Who_, class Request_>
struct Signature<Reply_ (Lambda::*)(Who_&, const Request_&) const> {
  using Reply = Reply_;
  using Who = Who_;
  using Request = Request_;
};

void tell(Client& client, std::span<const std::byte> request, NetBitStream answer);

template <class Who>
Who& as(Client& client) {
  if constexpr (std::same_as<Who, Client>) return client;
  else {
    if (!client.player) refuse(EProtocolResult::验证错误请重新登陆);
    return *client.player;
  }
}

}  // namespace answers

template <class Rule>
RequestRule answer(Rule rule) {
  using Form = answers::Signature<decltype(&Rule::operator())>;
  return {Form::Request::ProtocolId, [rule](Client& client, std::span<const std::byte> body) {
            const auto request = Codec<typename Form::Request>::decode(body);
            typename Form::Reply reply;
            MessageHeader header{.Pin = client.player ? client.player->runId : 0};
            const auto undo = client.player ? client.player->undo() : nullptr;
            try {
              reply = rule(answers::as<typename Form::Who>(client), request.body);
            } catch (const Refusal& refusal) {
              header.Result = refusal.why;
              header.Shuttle = refusal.detail;
            } catch (const std::exception& error) {
              logs::error("answering {}: {}", nameOf(Form::Request::ProtocolId), error.what());
              header.Result = EProtocolResult::服务器异常;
            }
            if (undo && header.Result != EProtocolResult::成功) undo();
            if (client.player) client.player->tellChanges();
            answers::tell(client, body, Codec<typename Form::Reply>::encode(reply, header));
          }};
}

// Runs a rule every second for each online player, for example to complete buildings.
struct EverySecond {
  using Call = void (*)(Player& player);
  explicit EverySecond(Call call) { all().push_back(call); }
  static std::vector<Call>& all();
};

// Runs a rule when a player logs in, but not when his client only reconnects. The rule ends activities that a restarted client
// doesn't know about, such as a search for an opponent.
struct NewSession {
  using Call = void (*)(Player& player);
  explicit NewSession(Call call) { all().push_back(call); }
  static std::vector<Call>& all();
};

class Answers {
public:
  Answers(std::initializer_list<RequestRule> rules);
  static void give(Client& client, std::span<const std::byte> request);
};
