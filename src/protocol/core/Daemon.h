/*
 * Defines two pairs of request and answer: one for the server list, one to open or close the
 * server with a given ConfigId. Both answers carry the same map type, so a receiver can process
 * them alike.
 */
#pragma once
// Messages between the login server and the daemon that monitors the game servers.
#include "protocol/core/Login.h"

struct CLS_DaemonServerInfo {
  std::int32_t ConfigId{};
  std::string ServerIp;
  std::int32_t ServerPort{};
  // EServerState comes in through Login.h, the only header included here.
  EServerState ServerState{};
  std::int32_t CountOnline{};
  std::int32_t ProcessId{};
  float Cpu{};
  std::int64_t Memory{};
  std::int32_t Threads{};
};

struct D2L_Daemon_ServerList : EmptyMessage<20100> {};

struct L2D_Daemon_ServerList {
  static constexpr EProtocolId ProtocolId{20101};
  OrderedMap<std::int32_t, CLS_DaemonServerInfo> DictServer;
};

struct D2L_Daemon_ServerOpenClose {
  static constexpr EProtocolId ProtocolId{20102};
  std::int32_t ConfigId{};
  bool Open{};
};

struct L2D_Daemon_ServerOpenClose {
  static constexpr EProtocolId ProtocolId{20103};
  OrderedMap<std::int32_t, CLS_DaemonServerInfo> DictServer;
};
