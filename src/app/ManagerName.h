#pragma once

class ManagerName {};  // for updates: scripts keep names in it that they share
