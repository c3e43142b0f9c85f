#pragma once

#include <map>
#include <memory>

namespace Features::Progression {

struct RewardCalendarInGameData;

// The calendar's entries by their days.
using RewardCalendarDays = std::map<int, std::shared_ptr<RewardCalendarInGameData>>;

}
