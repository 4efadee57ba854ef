-- The game runs this script when it starts and after each update of the scripts. Updates can replace functions of the game with
-- hotfix("Class.Function", f).
require "bundles"
require "events"
require "fields"
require "messages"
require "types"
require "util"
