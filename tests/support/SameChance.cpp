#include "engine/random/Random.hpp"

#include <gtest/gtest.h>

namespace {

// Lets each test draw the same chance on every machine, whatever ran before it.
class SameChance final : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override { engine::Random::Shared().Seed(1); }
};

[[maybe_unused]] const bool isListening = [] {
    testing::UnitTest::GetInstance()->listeners().Append(new SameChance);
    return true;
}();

}
