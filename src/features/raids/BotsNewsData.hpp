#pragma once

#include "engine/reflection/Describe.hpp"
#include "features/raids/BotsAttackType.hpp"
#include "features/raids/FakePlayer.hpp"
#include "foundation/values/Moment.hpp"

#include <cstdint>

namespace Features::Raids {

// One attack, as the news tell it.
struct BotsNewsData {
    Raids::FakePlayer FakePlayer;
    Foundation::Moment DateTime;
    BotsAttackType AttackType{};
    std::int64_t MoneyStolen = 0;
    bool WasShownInNews = false;
};
BOOST_DESCRIBE_STRUCT(BotsNewsData, (), (FakePlayer, DateTime, AttackType, MoneyStolen, WasShownInNews))

}
