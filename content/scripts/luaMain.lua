-- Runs at the start and after each update. Updates can replace functions of the game with hotfix("Class.Function", f).
require "bundles"
require "events"
require "fields"
require "messages"
require "types"
require "util"
