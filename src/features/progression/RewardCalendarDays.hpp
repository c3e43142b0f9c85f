#pragma once

#include <map>
#include <memory>

namespace Features::Progression {

struct RewardCalendarInGameData;

using RewardCalendarDays = std::map<int, std::shared_ptr<RewardCalendarInGameData>>;

}
