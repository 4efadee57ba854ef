/*
 * Turns a request to a publisher service into a URL and an HTTP call, and sorts the answer into
 * success or a KestoErrorType. send() passes requests to sendOnce(), which adds the current token,
 * and exchange() waits for the answer and reads it. When the session has expired, send() fetches a
 * new token with login, and requests refused meanwhile wait in waiting_ for that one login. A
 * repeat goes straight to sendOnce(), so it can't start another login.
 */
#include "sdk/KestoServices.h"

#include <fmt/format.h>

#include <cctype>

#include "engine/device.h"
#include "engine/http.h"
#include "sdk/record_json.h"

namespace {

// Escapes one part of a URL's path, so that a special character in an id, such as "/", doesn't change the address.
std::string escaped(std::string_view piece) {
  // Dots are allowed characters, so these two names need their own test: ".." becomes "%2E%2E",
  // while "v1.2" stays as it is.
  const bool climbs = piece == "." || piece == "..";
  std::string safe;
  for (const unsigned char letter : piece) {
    const bool allowed =
        letter < 128 && (std::isalnum(letter) || std::string_view("-._~!$&'()*+,;=:@").find(char(letter)) != piece.npos);
    safe += allowed && !climbs ? std::string(1, char(letter)) : fmt::format("%{:02X}", letter);
  }
  return safe;
}

struct AnswerHead {
  int status = 0;
};
struct Session {
  std::string accessToken;
};

}  // namespace

// Returns the URL of a request. The setting PublisherStandIn can contain the URL of a simulated server that replaces
// all services.
std::string KestoServices::address(const Request& request) const {
  const auto standIn = device().call("PublisherStandIn"), domain = device().call("PublisherDomain");
  if (standIn.empty() && domain.empty()) return {};
  auto url = fmt::format("{}{}{}{}:{}/games/{}", standIn.empty() ? "https://" : standIn,
                         device().call(IsTestMode ? "PublisherTestPrefix" : "PublisherPrefix"), request.service.name, domain,
                         request.service.port, m_GameID);
  for (const auto& piece : request.path) url += "/" + escaped(piece);
  return url;
}

// Maps the status inside the JSON body, not the HTTP status. After a ReceiptError,
// KestoSDK::sendReceipt() confirms the payment to the store, so only a final refusal may be mapped
// to it.
KestoErrorType KestoServices::GetErrorTypeByStatus(int status) {
  using enum KestoErrorType;
  switch (status) {
    case 610: return SessionExpire;
    case 711: return UnregisteringUser;
    case 713: return AlreadyActiveUser;
    case 722:
    case 724: return ReceiptError;
    case 723: return NoProduct;
    default: return Critical;
  }
}

void KestoServices::send(const Request& request, OnResult success, OnFailDetailCallback fail, OnResult seen) {
  const auto renewing = [=, this, expired = m_AccessToken](KestoErrorType type, int code, const std::string& message) {
    const auto renewal = type == KestoErrorType::SessionExpire && login ? login() : std::nullopt;
    if (!renewal) return callIfSet(fail, type, code, message);
    const auto repeat = [=, this] { sendOnce(request, success, fail, seen); };
    // Example: two requests leave with token "a". The first refusal brings token "b". When the
    // second refusal arrives, "a" is no longer current, so that request is repeated without a
    // login.
    if (m_AccessToken != expired) return repeat();  // a new session has begun already
    waiting_.push_back(repeat);
    if (waiting_.size() > 1) return;
    const auto repeatAll = [this](const auto&...) {
      // The list is emptied first, so that a request queued during the repeats starts a login of
      // its own.
      for (const auto& waiting : std::exchange(waiting_, {})) waiting();
    };
    const auto renewed = [=, this](const recordJson::Json& session) {
      const auto current = login();  // the player may have changed the account
      if (current && current->body == renewal->body) m_AccessToken = recordJson::read<Session>(session).accessToken;
      repeatAll();
    };
    // A failed login also repeats the requests, so that their callers still get an answer.
    sendOnce(*renewal, renewed, repeatAll, {});
  };
  sendOnce(request, success, request.traits & WithToken ? renewing : fail, seen);
}

void KestoServices::sendOnce(const Request& request, OnResult success, OnFailDetailCallback fail, OnResult seen) {
  // A GET request ignores the body.
  HttpRequest wire{.url = address(request), .method = request.method, .body = request.body, .timeout = request.timeout};
  if (request.traits & WithToken)
    wire.headers.push_back("accesstoken: " + m_AccessToken.substr(0, m_AccessToken.find_first_of("\r\n")));
  exchange(std::move(wire), request.traits, std::move(success), std::move(fail), std::move(seen));
}

void KestoServices::sendPlain(const Request& request, OnSuccessVoid success, OnFailDetailCallback fail) {
  send(request, [success](const auto&) { callIfSet(success); }, std::move(fail));
}

Task<> KestoServices::exchange(HttpRequest request, int traits, OnResult success, OnFailDetailCallback fail, OnResult seen) {
  HttpAnswer answer{.transportError = "content/build.json names no PublisherDomain"};
  // Without a URL, the error prepared above is reported one frame later, so that `fail` isn't
  // called before send() has returned.
  if (request.url.empty()) co_await nextFrame();
  else answer = co_await http().send(std::move(request));
  if (!answer.ok()) {
    kestoLog(answer.error());
    co_return callIfSet(fail, KestoErrorType::NetworkError, answer.status, answer.error());
  }
  if (!(traits & SecretAnswer)) kestoLog(answer.body.substr(0, 500));
  // The status in the body isn't checked here, and `seen` isn't called.
  if (traits & AnswerUnread) co_return callIfSet(success, recordJson::Json());

  const auto body = recordJson::Json::parse(answer.body, nullptr, false);
  // Such an answer isn't from the publisher. It may be the login page of a hotel's Wi-Fi.
  if (!body.is_object()) co_return callIfSet(fail, KestoErrorType::NetworkError, answer.status, "the answer can't be read");
  const auto result = body.value("result", recordJson::Json());
  callIfSet(seen, result);
  // `fail` gets the HTTP status as its code: body status 722 in an answer with HTTP status 200
  // gives ReceiptError, 200 and an empty message.
  if (const int status = recordJson::read<AnswerHead>(body).status; status == 200) callIfSet(success, result);
  else callIfSet(fail, GetErrorTypeByStatus(status), answer.status, "");
}
