/*
 * Lets a request report its outcome through a success callback without arguments or a failure
 * callback with an error type, code and message, either of which may be left unset.
 */
#pragma once
// Types for requests to the publisher's services: stores, accounts, errors and callbacks.
#include <functional>
#include <string>
#include <string_view>

enum class StoreType { Google = 0, OneStore = 1, Apple = 2 };
enum class AuthType { Guest = 0, Google = 1, Apple = 2, Passport = 3 };
enum class LoginPassportMode { Guest = 0, Passport = 1 };

// The values count up from Critical = 0, so inserting an entry shifts all those after it.
enum class KestoErrorType {
  Critical,
  SessionExpire,
  NetworkError,
  NeedToHandle,
  UnregisteringUser,
  AlreadyActiveUser,
  NoProduct,
  InitIAPError,
  ReceiptError,
  PurchaseError,
  PassportError,
  PassportNetworkError,
  PassportNotAllowedUserOnCBT,
  PassportUserCancel,
  PassportAlreadyUsedAccount,
  PassportUserRejectGetMessage,
  PassportUserMessageCountDailyOver,
  PassportUserMessageCountMonthlyOver,
};
std::string_view nameOf(KestoErrorType type);

using OnSuccessVoid = std::function<void()>;
using OnFailDetailCallback = std::function<void(KestoErrorType type, int code, const std::string& message)>;

template <class Callback, class... Args>
void callIfSet(const Callback& callback, const Args&... args) {
  // Calling an empty std::function throws std::bad_function_call, so an unset callback is skipped.
  if (callback) callback(args...);
}

void kestoLog(std::string_view line);  // `line` must not contain login tokens
