#pragma once

class ManagerName {};  // empty: scripts of updates store shared names in it
