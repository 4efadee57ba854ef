/*
 * Answers account and payment requests in JSON over HTTP. The constructor loads the stored data,
 * connects each path to a rule of State and starts listening last. by() wraps a rule: it takes the
 * lock, parses the body, calls the rule, saves after requests other than GET, and turns exceptions
 * into a status. Rules therefore run one at a time and can share accounts, preOrders and tokens
 * without locks of their own. An announced purchase moves from preOrder() through paid() to
 * finish(), or is finished by order().
 */
#include "PublisherServer.h"

#include <mutex>
#include <nlohmann/json.hpp>

#include "LocalHttp.h"
#include "data/tables/offers.h"
#include "engine/digest.h"
#include "engine/log.h"
#include "keep.h"
#include "tables.h"

namespace {

using Json = nlohmann::json;

// Rules throw these values to refuse a request. They go into the "status" field of the JSON
// answer; by() leaves the HTTP status alone.
enum Status {
  Success = 200,
  SessionExpired = 610,
  Unregistering = 711,
  Unknown = 712,
  AlreadyActive = 713,
  BadReceipt = 722,
  NoProduct = 723
};

// products() and checkSale() must build the same text, so both use this function: the offer with
// Id 7 is "offer_7".
std::string productOf(const ConfigRecharge& offer) { return "offer_" + std::to_string(offer.Id); }

struct Call {
  const httplib::Request& http;
  Json body;

  // Index 0 is the whole path, so the first group in a route's pattern has index 1.
  std::string part(std::size_t index) const { return http.matches[index]; }
  // A missing field gives an empty string. A field that isn't a string throws, and by() answers
  // with Unknown.
  std::string field(const char* name) const { return body.value(name, ""); }
};

}  // namespace

struct PublisherServer::State {
  using Rule = Json (State::*)(const Call& call);  // returns the result, or throws a Status

  std::filesystem::path file;
  std::mutex mutex;
  Json accounts = Json::object();             // keyed by the user's id on the account platform
  Json preOrders = Json::object();            // purchases that a client has announced; keyed by developerPayload
  // Not saved to the file, so clients must log in again after a restart.
  std::map<std::string, std::string> tokens;  // access tokens, keyed by the account's uid
  LocalHttp http;

  // Checks the access token. An empty uid is accepted, because players can also buy in builds without the account platform.
  void admit(const Call& call, const std::string& uid) const {
    const auto token = tokens.find(uid);
    if (!uid.empty() && (token == tokens.end() || token->second != call.http.get_header_value("accesstoken")))
      throw SessionExpired;
  }
  Json& accountOf(const Call& call) {
    // Checked first, because operator[] would add an empty account for an unknown id.
    if (!accounts.contains(call.part(1))) throw Unknown;
    return accounts[call.part(1)];
  }

  // --- accounts
  Json login(const Call& call) {
    // Adds a null entry for a new id, so the size below already includes it: the first account
    // gets the uid "u1". Accounts are never erased here, so uids don't repeat.
    auto& account = accounts[call.field("id")];
    if (account.is_null()) account = {{"uid", "u" + std::to_string(accounts.size())}, {"leaving", false}};
    if (account["leaving"]) throw Unregistering;
    // Each login replaces the account's token, which ends the previous session.
    return {{"uid", account["uid"]}, {"accessToken", tokens[account["uid"]] = digest::uniqueId()}};
  }
  Json unregister(const Call& call) {
    auto& account = accountOf(call);
    admit(call, account["uid"]);
    account["leaving"] = true;
    return {};
  }
  Json stay(const Call& call) {
    auto& account = accountOf(call);
    if (!account["leaving"]) throw AlreadyActive;
    account["leaving"] = false;
    return {};
  }
  // For requests that only need a success answer; the result is null.
  Json noted(const Call&) { return {}; }
  Json terms(const Call&) { return {{"policy", "https://example.com/terms"}, {"privacy", "https://example.com/privacy"}}; }

  // --- payments
  Json products(const Call& call) {
    // An explicit array, so that an empty table gives [] and not null.
    Json all = Json::array();
    for (const auto& offer : table<ConfigRecharge>())
      all.push_back({{"_id", productOf(offer)},
                     {"uniqueID", std::to_string(offer.Id)},
                     {"gameID", 100},
                     {"name", offer.Name},
                     {"price", offer.RmbCost},
                     {"productID", productOf(offer)},
                     {"store", call.part(1)}});
    return all;
  }
  void checkSale(const Call& call) const {
    admit(call, call.field("uid"));
    if (std::ranges::count(table<ConfigRecharge>(), call.field("productID"), productOf) == 0) throw NoProduct;
  }
  Json order(const Call& call) {
    checkSale(call);
    // The receipt is JSON text inside a string field. With `false`, invalid text gives a discarded
    // value instead of an exception, and is_object() then refuses it.
    const auto receipt = Json::parse(call.field("receipt"), nullptr, false);
    if (!receipt.is_object() || receipt.value("productId", "") != call.field("productID")) throw BadReceipt;
    // A payload that nobody announced is no error; the order is accepted without it.
    if (const auto announced = preOrders.find(receipt.value("developerPayload", "")); announced != preOrders.end())
      (*announced)["preOrderStatus"] = "finished";
    return "accepted";
  }
  Json preOrder(const Call& call) {
    checkSale(call);
    // Announcing the same payload again replaces the entry and starts at "nonpaid".
    preOrders[call.field("payload")] = {
        {"preOrderStatus", "nonpaid"}, {"productID", call.field("productID")}, {"uniqueID", call.field("uniqueID")}};
    return {};
  }
  Json& preOrderOf(const std::string& payload) {
    if (!preOrders.contains(payload)) throw NoProduct;
    return preOrders[payload];
  }
  Json paid(const Call& call) {  // the app store calls this operation after a payment
    // Merges the new keys into the entry, so productID and uniqueID from preOrder() remain.
    preOrderOf(call.field("developerPayload"))
        .update({{"preOrderStatus", "paid"}, {"purchaseID", call.field("purchaseId")}, {"receipt", call.http.body}});
    return {};
  }
  Json preOrderState(const Call& call) {
    admit(call, call.part(1));
    return preOrderOf(call.part(2));
  }
  Json finish(const Call& call) {
    // preOrderState() also checks the token and that the purchase exists. Only "paid" may pass, so
    // finishing twice is refused.
    if (preOrderState(call)["preOrderStatus"] != "paid") throw BadReceipt;
    preOrderOf(call.part(2))["preOrderStatus"] = "finished";
    return preOrderOf(call.part(2));
  }

  httplib::Server::Handler by(Rule rule) {
    return [this, rule](const httplib::Request& http, httplib::Response& response) {
      Json answer{{"status", Success}, {"message", ""}};
      // The server has several threads. The lock also covers saving, so the file gets a consistent
      // state.
      const std::lock_guard lock(mutex);
      try {
        // An empty body becomes an empty object, because field() needs one. Invalid JSON throws
        // and ends in Unknown.
        answer["result"] = (this->*rule)({http, http.body.empty() ? Json::object() : Json::parse(http.body)});
        if (http.method != "GET")
          guarded("saving accounts", [&] { keep(file, Json{{"accounts", accounts}, {"preOrders", preOrders}}.dump(2)); });
      } catch (const Status refusal) {
        answer["status"] = refusal;
      } catch (const std::exception& error) {
        logs::error("publisher, {}: {}", http.path, error.what());
        answer["status"] = Unknown;
      }
      response.set_content(answer.dump(), "application/json");
    };
  }
};

PublisherServer::PublisherServer(std::filesystem::path file) : state_(std::make_unique<State>()) {
  auto& state = *state_;
  state.file = std::move(file);
  const auto stored = readKept<Json>(state.file);
  state.accounts = stored.value("accounts", state.accounts);
  state.preOrders = stored.value("preOrders", state.preOrders);

  // The prefix has no groups of its own, so that part(1) stays the first group of `path`. The
  // game's number may be any digits.
  const auto at = [](int port, const char* path) { return fmt::format(R"(/[^/]*:{}/games/\d+{})", port, path); };
  const auto account = at(6100, "/accounts/([^/]+)"), preOrder = at(6200, "/[a-z]+/preOrders/([^/]*)/([^/]+)");
  auto& server = state.http.server;
  server.new_task_queue = [] { return new httplib::ThreadPool(4); };
  server.Post(at(6100, "/accounts"), state.by(&State::login));
  server.Delete(account, state.by(&State::unregister));
  server.Put(account, state.by(&State::stay));
  server.Delete(at(6300, "/accounts/[^/]+"), state.by(&State::noted));
  server.Get(at(6700, ""), state.by(&State::terms));
  server.Post(at(7100, "/tokens"), state.by(&State::noted));
  server.Delete(at(7100, "/tokens/[^/]+"), state.by(&State::noted));
  server.Get(at(6200, "/([a-z]+)/products"), state.by(&State::products));
  server.Post(at(6200, "/[a-z]+/orders"), state.by(&State::order));
  server.Post(at(6200, "/[a-z]+/preOrders"), state.by(&State::preOrder));
  server.Get(preOrder, state.by(&State::preOrderState));
  server.Put(preOrder, state.by(&State::finish));
  server.Post("/paid", state.by(&State::paid));
  state.http.listen();
}

// Defined here because unique_ptr needs the complete State to delete it.
PublisherServer::~PublisherServer() = default;

std::string PublisherServer::url() const { return state_->http.url(); }
