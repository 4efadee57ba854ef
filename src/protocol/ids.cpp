/*
 * Finds the names of message ids and result codes with one switch for each type.
 */
#include "protocol/ids.h"

std::string_view nameOf(EProtocolId id) {
  switch (id) {
    case EProtocolId::UNKNOWN_TYPE: return "UNKNOWN_TYPE";
#define MESSAGE(member, id) \
  case EProtocolId::member: return #member;
#include "protocol/message_ids.def"
#undef MESSAGE
  }
  // An id without a case ends up here.
  return "";
}

std::string_view nameOf(EProtocolResult result) {
  switch (result) {
#define RESULT(member, code) \
  case EProtocolResult::member: return #member;
#include "protocol/result_codes.def"
#undef RESULT
  }
  return "";
}
