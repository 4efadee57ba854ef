/*
 * Finds the name of a result code with a switch that the preprocessor builds from
 * result_codes.def.
 */
#include "protocol/EProtocolResult.h"

std::string_view nameOf(EProtocolResult result) {
  switch (result) {
#define RESULT(member, code) \
  case EProtocolResult::member: return #member;
#include "protocol/result_codes.def"
#undef RESULT
  }
  return "";
}
